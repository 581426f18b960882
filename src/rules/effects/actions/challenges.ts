/** Actions of the days' tasks, of outings that are over, and of the daily challenges. */
import { RandomPick } from "../../../core/random/RandomPick";
import { DailyChallengeKind } from "../../../data/tables/DailyChallengeDataHandler";
import type { TaskRow } from "../../../data/tables/rows";
import { GameCore } from "../../../ecs/GameCore";
import { player, tables } from "../../data";
import { ConditionMgr } from "../../language/ConditionMgr";
import { FunctionMgr } from "../../language/FunctionMgr";
import { RunHelper } from "../../RunHelper";
import { Call, CustomEvent, RunKey } from "../../words";
import { type Action, run, sp, textIn } from "./action";

/** How much of an area an outing searches, in hundredths. */
const SEARCHED = 50;
const memo = {
  survey: `${Call.Memo}(MainThread=TP_MainThread_RegionalSurvey_1_SOS_1)`,
  rescue: `${Call.Memo}(MainThread=TP_MainThread_SearchRescue_1_SOS_1)`,
};

/** Takes one out by its weight; the first one when none has any. */
function takeTask(tasks: TaskRow[]) {
  let left = tasks.reduce((sum, { Weight }) => sum + Weight, 0) * GameCore.Random();
  const at = tasks.findIndex(({ Weight }) => {
    left -= Weight;
    return left <= 0;
  });
  return tasks.splice(at, at < 0 ? 0 : 1);
}

/** Who is back has told all; what it leads to happens now, except to who didn't live to see it. */
const settleOutings: Action = (_call, world) => {
  for (const unit of RunHelper.GetUnits()) {
    if (unit.isAdventure) continue;
    const { advEvent, isDead } = unit;
    unit.advEvent = [];
    for (const { id, choose, target, uuid } of isDead ? [] : advEvent) {
      const card = tables().event.GetEventCard(id);
      for (const row of [card?.GetChooseByID(choose), card?.eventData])
        if (row) FunctionMgr.BatchDoFuns(world, row.DayEndFun, target, uuid);
    }
  }
};

const isChallenge = (kind: DailyChallengeKind) => sp(RunKey.DailyChallengeType) === kind;

export const challenges: Record<string, Action> = {
  [CustomEvent.SettleOutings]: settleOutings,
  [CustomEvent.PickTasks](call, world) {
    const main = RunHelper.GetMainCom();
    const open = tables()
      .task.GetDatas()
      .filter(
        ({ Enable, Type, ShowConditions }) => Enable && Type === "Daily" && ConditionMgr.IsOK(ShowConditions),
      );
    if (main) main.challengeTask = [...takeTask(open), ...takeTask(open)].map(({ ID }) => ID);
    settleOutings(call, world);
  },

  /** What the outing has measured goes onto the map. */
  [CustomEvent.RegionalSurvey]() {
    const main = RunHelper.GetMainCom();
    const area = textIn(RunKey.ManAdvArea);
    if (!main || !area || !isChallenge(DailyChallengeKind.RegionalSurvey)) return;
    const survey = RunKey.RegionalSurvey_ + area;
    const progress = Number(sp(RunKey.RegionalSurvey_Progress));
    if (Number(sp(survey)) + progress > 100) main.isMemoChange = true;
    run(`${Call.Sp}(${survey}+${progress})`);
    run(`${Call.Sp}(${RunKey.RegionalSurvey_Progress}=0)`);
    const isDone = ConditionMgr.IsOK(`${Call.Sp}(${RunKey.DailyChallengeFinish}=1)`);
    if (isDone && !ConditionMgr.IsOK(memo.survey)) run(memo.survey);
  },

  /** Somebody whom the player knows is missing, somewhere. */
  [CustomEvent.SearchRescue]() {
    const main = RunHelper.GetMainCom();
    if (!main) return;
    const known = player().GetData().unlockHeroList;
    const heroes = tables()
      .hero.GetDatas()
      .filter(({ ID }) => known.includes(ID) && !main.teamIds.includes(ID));
    const hero = RandomPick.RandomGet(heroes);
    const area = RandomPick.RandomGet(tables().map.GetMapsOfChapter(main.chapterID));
    if (!hero || !area) return;
    run(`${Call.Sp}(${RunKey.SearchRescue_Area}=${area.AreaID})`);
    run(`${Call.Sp}(${RunKey.SearchRescue_Man}=${hero.ID})`);
  },

  /** An outing is over: who was missing comes along when all of the right area is searched. */
  [CustomEvent.SearchRescueManBack]() {
    const main = RunHelper.GetMainCom();
    const [area, hero] = [textIn(RunKey.ManAdvArea), textIn(RunKey.SearchRescue_Man)];
    if (!main || !area || !isChallenge(DailyChallengeKind.SearchRescue)) return;
    if (Number(sp(RunKey.SearchRescue_Finish1)) !== 0) return;
    const search = RunKey.SearchRescue_ + area;
    run(`${Call.Sp}(${search}+${SEARCHED})`);
    if (!hero || area !== textIn(RunKey.SearchRescue_Area) || Number(sp(search)) < 100) return;
    run(`${Call.Sp}(${RunKey.SearchRescue_Finish1}=1)`);
    run(memo.rescue);
    run(`${Call.AddStartMan}(${hero})`);
    RunHelper.AddMan(main.teamIds.indexOf(hero));
  },
};
