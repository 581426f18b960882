/** Actions for daily tasks, finished outings and daily challenges. */
import { takeWeighted } from "../../../core/random/drawWeighted";
import { RandomPick } from "../../../core/random/RandomPick";
import { DailyChallengeKind } from "../../../data/tables/DailyChallengeDataHandler";
import type { TaskRow } from "../../../data/tables/rows";
import { isChallengeOfKind } from "../../conditions/SpCondition";
import { player, tables } from "../../data";
import { ConditionMgr } from "../../language/ConditionMgr";
import { FunctionMgr } from "../../language/FunctionMgr";
import { nextRandom, theRun } from "../../run/now";
import { Call, CustomEvent, RunKey } from "../../words";
import { type Action, runEffects, spText, spValue } from "./action";

/** Share of an area that one outing searches, in percent. */
const SEARCH_PERCENT_PER_OUTING = 50;
const memoEffects = {
  survey: `${Call.Memo}(MainThread=TP_MainThread_RegionalSurvey_1_SOS_1)`,
  rescue: `${Call.Memo}(MainThread=TP_MainThread_SearchRescue_1_SOS_1)`,
};

const takeTask = (tasks: TaskRow[]) => takeWeighted(tasks, ({ Weight }) => Weight, nextRandom) ?? [];

/**
 * Runs the day-end effects of an outing's events once the survivor is back, and clears the list. Dead survivors are
 * skipped.
 */
const settleOutings: Action = (_call, world) => {
  for (const unit of theRun().people) {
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

export const challenges: Record<string, Action> = {
  [CustomEvent.SettleOutings]: settleOutings,
  [CustomEvent.EndDay]() {
    const { deal } = theRun();
    deal.dailyEvents = [];
    deal.events = deal.events.slice(0, deal.nowIndex + 1);
  },
  [CustomEvent.PickTasks](call, world) {
    const { main } = theRun();
    const open = tables()
      .task.GetDatas()
      .filter(
        ({ Enable, Type, ShowConditions }) => Enable && Type === "Daily" && ConditionMgr.IsOK(ShowConditions),
      );
    main.challengeTask = [takeTask(open), takeTask(open)].flat().map(({ ID }) => ID);
    settleOutings(call, world);
  },

  /** Adds the result of the outing's survey to the area's progress. */
  [CustomEvent.RegionalSurvey]() {
    const { main } = theRun();
    const area = spText(RunKey.ManAdvArea);
    if (!area || !isChallengeOfKind(DailyChallengeKind.RegionalSurvey)) return;
    const survey = RunKey.RegionalSurvey_ + area;
    const progress = Number(spValue(RunKey.RegionalSurvey_Progress));
    if (Number(spValue(survey)) + progress > 100) main.isMemoChange = true;
    runEffects(`${Call.Sp}(${survey}+${progress})`);
    runEffects(`${Call.Sp}(${RunKey.RegionalSurvey_Progress}=0)`);
    const isDone = Number(spValue(RunKey.DailyChallengeFinish)) === 1;
    if (isDone && !ConditionMgr.IsOK(memoEffects.survey)) runEffects(memoEffects.survey);
  },

  /** Chooses a missing hero from those that the player has unlocked, and the area where he is. */
  [CustomEvent.SearchRescue]() {
    const { main, unseededRandom } = theRun();
    const known = player().GetData().unlockHeroList;
    const heroes = tables()
      .hero.GetDatas()
      .filter(({ ID }) => known.includes(ID) && !main.teamIds.includes(ID));
    // a new attempt at the same challenge has another person and place
    const hero = RandomPick.RandomGet(heroes, unseededRandom);
    const area = RandomPick.RandomGet(tables().map.GetMapsOfChapter(main.chapterID), unseededRandom);
    if (!hero || !area) return;
    runEffects(`${Call.Sp}(${RunKey.SearchRescue_Area}=${area.AreaID})`);
    runEffects(`${Call.Sp}(${RunKey.SearchRescue_Man}=${hero.ID})`);
  },

  /** Adds the outing's search to the area's progress. If the missing person's area is complete, he joins the group. */
  [CustomEvent.SearchRescueManBack]() {
    const [area, hero] = [spText(RunKey.ManAdvArea), spText(RunKey.SearchRescue_Man)];
    if (!area || !isChallengeOfKind(DailyChallengeKind.SearchRescue)) return;
    if (Number(spValue(RunKey.SearchRescue_Finish1)) !== 0) return;
    const search = RunKey.SearchRescue_ + area;
    runEffects(`${Call.Sp}(${search}+${SEARCH_PERCENT_PER_OUTING})`);
    if (!hero || area !== spText(RunKey.SearchRescue_Area) || Number(spValue(search)) < 100) return;
    runEffects(`${Call.Sp}(${RunKey.SearchRescue_Finish1}=1)`);
    runEffects(memoEffects.rescue);
    runEffects(`${Call.AddStartMan}(${hero})`);
    theRun().addSurvivor(hero);
  },
};
