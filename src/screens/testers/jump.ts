/**
 * Takes testers straight to a part of the game, by names with commas between them, in any order: an island ("Map3"), a day
 * ("12"), an event ("Qiyu_Radio"), a screen ("LotteryUI"). If a run is needed and there is none, one begins, with survivors who
 * are chosen already.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ChooseType, EventTarget, OverallTarget } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { tables } from "../../rules/data";
import { DayBeginAction } from "../../rules/day/nodes/DayBeginAction";
import { EventQueue } from "../../rules/events/EventQueue";
import { runEffect } from "../../rules/language/effectClasses";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { Chapter, isChallenge } from "../../rules/run/chapters";
import { nowRun, theRun } from "../../rules/run/now";
import { DealState } from "../../rules/state/EventDealComponent";
import { Call } from "../../rules/words";
import type { ScreenName } from "../../start/screens";
import { islandNow } from "../../world/scenes/currentLook";
import { SceneFlow } from "../../world/scenes/SceneFlow";

interface Destination {
  chapter?: string;
  day?: number;
  event?: string;
  screen?: ScreenName;
}

/** Screens that belong to the day itself, and stay open when all others are closed. */
const dayScreens: string[] = ["DayStatusHud", "CharStateLayerUI", "InGameEventsUI", "TopBarUI", "GmEntryUI"];

export function jump(words: string) {
  const { chapter, day, event, screen } = parseDestination(words);
  const needsRun = chapter !== undefined || day !== undefined || event !== undefined;
  const steps: (() => void)[] = [];
  if (chapter || (needsRun && !nowRun())) steps.push(() => startRun(chapter ?? Chapter.first));
  // A new run begins with its first day.
  if (day && !(chapter && day === 1)) steps.push(() => goToDay(day));
  if (event) steps.push(() => triggerEvent(event));
  if (screen) steps.push(() => ModuleCenter.UIModule.ShowUI(screen));
  runSteps(steps);
}

function parseDestination(words: string) {
  const destination: Destination = {};
  for (const word of words.split(",").filter(Boolean)) {
    if (/^\d+$/.test(word)) destination.day = Math.max(1, Number(word));
    else if (/^Map\d+$/.test(word)) destination.chapter = word;
    else if (ModuleCenter.UIModule.MasterUI().GetUI(word)) destination.screen = word as ScreenName;
    else destination.event = word; // not checked here, as the table of events is only known in a run
  }
  return destination;
}

/** Runs the steps one after another, each as soon as the game is ready after the one before it. */
function runSteps([next, ...others]: (() => void)[]) {
  if (!next) return;
  next();
  engine.clock.cancel(jump);
  engine.clock.everyFrame(jump, () => {
    if (!isReady()) return;
    engine.clock.cancel(jump);
    runSteps(others);
  });
}
function isReady() {
  if (ModuleCenter.UIModule.GetUI("LoadingUI").isShown) return false;
  const run = nowRun();
  return !run || (run.main.day > 0 && run.arePeopleShown && run.deal.startDeal);
}

function startRun(chapter: string) {
  const { UIModule } = ModuleCenter;
  const challenge = tables()
    .dailyChallenge.GetDatas()
    .find(({ MapScene }) => MapScene === chapter);
  RunHelper.chapterID = chapter;
  if (isChallenge(chapter)) RunHelper.dailyChallengeID = challenge?.ID ?? "";
  UIModule.HideAllUI();
  UIModule.ShowUI("TopBarUI"); // a day shows its messages there
  MyGameConfig.skipChoose = true;
  SceneFlow.StartMainGame(false);
  const onFrame = () => {
    if (!nowRun()?.main.day) return;
    MyGameConfig.skipChoose = false;
    runStartEffects();
    engine.clock.cancel(onFrame);
  };
  engine.clock.everyFrame(onFrame, onFrame);
}

/** Applies the effects of the events with which a run starts, without their questions. */
function runStartEffects() {
  for (const { eventData } of tables().event.GetStartChooseEventCards()) {
    const { ID, ChooseType: type, Fun } = eventData;
    if (type === ChooseType.Auto && EventQueue.IsEventReady(ID, OverallTarget.Main))
      FunctionMgr.BatchDoFuns(null, Fun, "");
  }
}

/** Begins that day at once. The people's values don't change. */
function goToDay(day: number) {
  const run = nowRun();
  if (!run) return;
  closeScreens();
  Object.assign(run.deal, {
    events: [],
    dailyEvents: [],
    nowIndex: 0,
    startDeal: false,
    state: DealState.start,
  });
  run.main.day = day - 1;
  run.watcher.onDayEnd(day, true);
  run.dayMachine.ChangeStateByName(DayBeginAction.NodeName);
}
function closeScreens() {
  for (const { uiName, isShown, canBeTop } of ModuleCenter.UIModule.MasterUI().uis)
    if (isShown && canBeTop && !dayScreens.includes(uiName))
      ModuleCenter.UIModule.HideUI(uiName as ScreenName);
}

/** Triggers an event without checking its conditions: at once, or after all other events of the day. */
export function triggerEvent(
  event: string,
  how: typeof Call.ImmediateEvent | typeof Call.AddEvent = Call.ImmediateEvent,
) {
  const run = nowRun();
  const row = tables().event.GetEventCard(event)?.eventData;
  if (!row) GameLog.Warn(`没有这个地方：${event}`);
  if (!run || !row) return;
  const [target] = isOutingEvent(row)
    ? [findOutsider(row)]
    : row.Target === EventTarget.People
      ? run.atHome
      : [];
  run.isOpenDeal = true;
  FunctionMgr.BatchDoFuns(null, `${how}(${target?.id ?? OverallTarget.Main},${event},1)`, "");
}

const isOutingEvent = ({ ID }: EventRow) => ID.startsWith("OutSide_");
/** Returns a survivor who is out, and sends one out if there is none. He is moved to an area where the event can happen. */
function findOutsider({ Conditions }: EventRow) {
  const run = theRun();
  const survivor = run.outside[0] ?? run.atHome[0];
  if (!survivor) return;
  if (!survivor.isOutside) runEffect(Call.GoAdventure, survivor.id);
  const areas = Object.keys(islandNow().outings);
  survivor.OutsideDest = areas.find((area) => Conditions.includes(`OutsideDest=${area}`)) ?? areas[0];
  runEffect(Call.RefreshManLook, "");
  return survivor;
}
