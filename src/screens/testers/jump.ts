/**
 * Takes testers straight to a place, by its names: an island ("Map3"), a day ("12"), an event ("Qiyu_Radio"), a screen
 * ("LotteryUI"), in any order and with commas between them. Whatever needs a run begins one, with guests who are chosen
 * already.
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
import { islandNow } from "../../world/scenes/hours";
import { SceneFlow } from "../../world/scenes/SceneFlow";

interface Place {
  chapter?: string;
  day?: number;
  event?: string;
  screen?: ScreenName;
}

/** They belong to a day, and stay when everything on it is closed. */
const ofDay: string[] = ["DayStatusHud", "CharStateLayerUI", "InGameEventsUI", "TopBarUI", "GmEntryUI"];

export function jump(words: string) {
  const { chapter, day, event, screen } = placeFor(words);
  const needsRun = chapter !== undefined || day !== undefined || event !== undefined;
  const steps: (() => void)[] = [];
  if (chapter || (needsRun && !nowRun())) steps.push(() => setOut(chapter ?? Chapter.first));
  // Each stay begins with its first one.
  if (day && !(chapter && day === 1)) steps.push(() => goToDay(day));
  if (event) steps.push(() => bring(event));
  if (screen) steps.push(() => ModuleCenter.UIModule.ShowUI(screen));
  walk(steps);
}

function placeFor(words: string) {
  const place: Place = {};
  for (const word of words.split(",").filter(Boolean)) {
    if (/^\d+$/.test(word)) place.day = Math.max(1, Number(word));
    else if (/^Map\d+$/.test(word)) place.chapter = word;
    else if (ModuleCenter.UIModule.MasterUI().GetUI(word)) place.screen = word as ScreenName;
    else place.event = word; // at home nobody knows them yet
  }
  return place;
}

/** One after the other, each as soon as the one before it is seen. */
function walk([next, ...others]: (() => void)[]) {
  if (!next) return;
  next();
  engine.clock.cancel(jump);
  engine.clock.everyFrame(jump, () => {
    if (!isThere()) return;
    engine.clock.cancel(jump);
    walk(others);
  });
}
function isThere() {
  if (ModuleCenter.UIModule.GetUI("LoadingUI").isShown) return false;
  const run = nowRun();
  return !run || (run.main.day > 0 && run.isAwake && run.deal.startDeal);
}

function setOut(chapter: string) {
  const { UIModule } = ModuleCenter;
  const challenge = tables()
    .dailyChallenge.GetDatas()
    .find(({ MapScene }) => MapScene === chapter);
  RunHelper.chapterID = chapter;
  if (isChallenge(chapter)) RunHelper.dailyChallengeID = challenge?.ID ?? "";
  UIModule.HideAllUI();
  UIModule.ShowUI("TopBarUI"); // a day needs its messages
  MyGameConfig.skipChoose = true;
  SceneFlow.StartMainGame(false);
  const land = () => {
    if (!nowRun()?.main.day) return;
    MyGameConfig.skipChoose = false;
    layOut();
    engine.clock.cancel(land);
  };
  engine.clock.everyFrame(land, land);
}

/** Of the arrival only the questions are left out. */
function layOut() {
  for (const { eventData } of tables().event.GetStartChooseEventCards()) {
    const { ID, ChooseType: type, Fun } = eventData;
    if (type === ChooseType.Auto && EventQueue.IsEventReady(ID, OverallTarget.Main))
      FunctionMgr.BatchDoFuns(null, Fun, "");
  }
}

/** Everybody is as he was. */
function goToDay(day: number) {
  const run = nowRun();
  if (!run) return;
  closeAll();
  Object.assign(run.deal, {
    events: [],
    dailyEvents: [],
    nowIndex: 0,
    startDeal: false,
    state: DealState.start,
  });
  run.main.day = day - 1;
  run.watcher.darkens(day, true);
  run.days.ChangeStateByName(DayBeginAction.NodeName);
}
function closeAll() {
  for (const { uiName, isShown, canBeTop } of ModuleCenter.UIModule.MasterUI().uis)
    if (isShown && canBeTop && !ofDay.includes(uiName)) ModuleCenter.UIModule.HideUI(uiName as ScreenName);
}

/** At once, whatever its conditions say; or behind all others of the day. */
export function bring(
  event: string,
  how: typeof Call.ImmediateEvent | typeof Call.AddEvent = Call.ImmediateEvent,
) {
  const run = nowRun();
  const row = tables().event.GetEventCard(event)?.eventData;
  if (!row) GameLog.Warn(`没有这个地方：${event}`);
  if (!run || !row) return;
  const [somebody] = isOfOuting(row) ? [goOut(row)] : row.Target === EventTarget.People ? run.atHome : [];
  run.isOpenDeal = true;
  FunctionMgr.BatchDoFuns(null, `${how}(${somebody?.id ?? OverallTarget.Main},${event},1)`, "");
}

const isOfOuting = ({ ID }: EventRow) => ID.startsWith("OutSide_");
/** Who is out already, or somebody who goes now: to where such things happen. */
function goOut({ Conditions }: EventRow) {
  const run = theRun();
  const who = run.outside[0] ?? run.atHome[0];
  if (!who) return;
  if (!who.isOutside) runEffect(Call.GoAdventure, who.id);
  const areas = Object.keys(islandNow().outings);
  who.OutsideDest = areas.find((area) => Conditions.includes(`OutsideDest=${area}`)) ?? areas[0];
  runEffect(Call.RefreshManLook, "");
  return who;
}
