/** Actions of the days' tasks, of outings that are over, and of the daily challenges. */
import { takeDrawn } from "../../../core/random/draw";
import { RandomPick } from "../../../core/random/RandomPick";
import { DailyChallengeKind } from "../../../data/tables/DailyChallengeDataHandler";
import type { TaskRow } from "../../../data/tables/rows";
import { player, tables } from "../../data";
import { ConditionMgr } from "../../language/ConditionMgr";
import { FunctionMgr } from "../../language/FunctionMgr";
import { chance, theRun } from "../../run/now";
import { Call, CustomEvent, RunKey } from "../../words";
import { type Action, run, sp, textIn } from "./action";

/** How much of an area an outing searches, in hundredths. */
const SEARCHED = 50;
const memo = {
  survey: `${Call.Memo}(MainThread=TP_MainThread_RegionalSurvey_1_SOS_1)`,
  rescue: `${Call.Memo}(MainThread=TP_MainThread_SearchRescue_1_SOS_1)`,
};

const takeTask = (tasks: TaskRow[]) => takeDrawn(tasks, ({ Weight }) => Weight, chance) ?? [];

/** Who is back has told all; what it leads to happens now, except to who didn't live to see it. */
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

const isChallenge = (kind: DailyChallengeKind) => sp(RunKey.DailyChallengeType) === kind;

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

  /** What the outing has measured goes onto the map. */
  [CustomEvent.RegionalSurvey]() {
    const { main } = theRun();
    const area = textIn(RunKey.ManAdvArea);
    if (!area || !isChallenge(DailyChallengeKind.RegionalSurvey)) return;
    const survey = RunKey.RegionalSurvey_ + area;
    const progress = Number(sp(RunKey.RegionalSurvey_Progress));
    if (Number(sp(survey)) + progress > 100) main.isMemoChange = true;
    run(`${Call.Sp}(${survey}+${progress})`);
    run(`${Call.Sp}(${RunKey.RegionalSurvey_Progress}=0)`);
    const isDone = Number(sp(RunKey.DailyChallengeFinish)) === 1;
    if (isDone && !ConditionMgr.IsOK(memo.survey)) run(memo.survey);
  },

  /** Somebody whom the player knows is missing, somewhere. */
  [CustomEvent.SearchRescue]() {
    const { main, luck } = theRun();
    const known = player().GetData().unlockHeroList;
    const heroes = tables()
      .hero.GetDatas()
      .filter(({ ID }) => known.includes(ID) && !main.teamIds.includes(ID));
    // Whoever begins anew looks for somebody else, somewhere else.
    const hero = RandomPick.RandomGet(heroes, luck);
    const area = RandomPick.RandomGet(tables().map.GetMapsOfChapter(main.chapterID), luck);
    if (!hero || !area) return;
    run(`${Call.Sp}(${RunKey.SearchRescue_Area}=${area.AreaID})`);
    run(`${Call.Sp}(${RunKey.SearchRescue_Man}=${hero.ID})`);
  },

  /** An outing is over: who was missing comes along when all of the right area is searched. */
  [CustomEvent.SearchRescueManBack]() {
    const [area, hero] = [textIn(RunKey.ManAdvArea), textIn(RunKey.SearchRescue_Man)];
    if (!area || !isChallenge(DailyChallengeKind.SearchRescue)) return;
    if (Number(sp(RunKey.SearchRescue_Finish1)) !== 0) return;
    const search = RunKey.SearchRescue_ + area;
    run(`${Call.Sp}(${search}+${SEARCHED})`);
    if (!hero || area !== textIn(RunKey.SearchRescue_Area) || Number(sp(search)) < 100) return;
    run(`${Call.Sp}(${RunKey.SearchRescue_Finish1}=1)`);
    run(memo.rescue);
    run(`${Call.AddStartMan}(${hero})`);
    theRun().join(hero);
  },
};
