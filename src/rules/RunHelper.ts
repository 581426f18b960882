/** The running game, as screens and systems reach it: one short name for each thing. */
import { TimeMgr } from "../core/time/TimeMgr";
import type { GridItemRecord } from "../core/vocabulary/records";
import { PointComponent } from "../ecs/components/game";
import type { EntityWith } from "../ecs/EcsWorld";
import { Vector3 } from "../engine/space/Vector";
import { checkAchievements, countFind, countForGood, facilityLevel, finishedRuns } from "./career";
import { SpoilsCondition } from "./conditions/counters";
import { player, tables } from "./data";
import { drawItem } from "./effects/items";
import { safeBox, sizeOf, spoilsStore } from "./grid/stores";
import { runEffect } from "./language/effectClasses";
import { Chapter, isChallenge } from "./run/chapters";
import { nowRun } from "./run/now";
import type { Run } from "./run/Run";
import { nowWorld } from "./state/nowWorld";
import { UnitComponent } from "./state/UnitComponent";
import { Call } from "./words";

/** Also the pages that screens show for them. */
export const ResearchState = { idle: "idle", upgrade: "upgrade", ready: "ready" } as const;

/** What the player has chosen at home, until a run begins with it. */
const next = { chapter: Chapter.first as string, challenge: "", seed: -1 };

type Switch = "isOpenDeal" | "needDealEvent" | "showMiniDiary" | "keepDiaryOrder";
const isOn = (name: Switch) => nowRun()?.[name] ?? false;
const turn = (name: Switch, value: boolean) => {
  const run = nowRun();
  if (run) run[name] = value;
};

export class RunHelper {
  static readonly EndLessChapterID = Chapter.endless;
  static readonly SpaceChapterID = Chapter.space;

  /** The ground of the day, and what stays free at its sides. */
  static readonly mapSize = new Vector3(30, 0, 9);
  static readonly sideLimit = 6;
  /** How much higher a thing is drawn for each step into the depth. */
  static readonly mapscaleyByz = 0.8;

  // ---------- the run that is played, or begins next ----------

  static get chapterID() {
    return nowRun()?.main.chapterID ?? next.chapter;
  }
  static set chapterID(id) {
    next.chapter = id;
  }
  static get dailyChallengeID() {
    return nowRun()?.main.dailyChallengeID ?? next.challenge;
  }
  static set dailyChallengeID(id) {
    next.challenge = id;
  }
  /** What the next run's own chance begins with; -1 for none. */
  static get Seed() {
    return next.seed;
  }
  static set Seed(seed) {
    next.seed = seed;
  }
  /** For who begins it. */
  static get next(): Readonly<typeof next> {
    return next;
  }

  /** A run is played: effects belong to it. */
  static get isOnInGame() {
    return nowRun()?.isPlayed ?? false;
  }
  static get isOpenDeal() {
    return isOn("isOpenDeal");
  }
  static set isOpenDeal(value) {
    turn("isOpenDeal", value);
  }
  static get needDealEvent() {
    return isOn("needDealEvent");
  }
  static get showMiniDiary() {
    return isOn("showMiniDiary");
  }
  static get keepDiaryOrder() {
    return isOn("keepDiaryOrder");
  }
  static set keepDiaryOrder(value) {
    turn("keepDiaryOrder", value);
  }

  static readonly GetMainCom = () => nowRun()?.main ?? null;
  static readonly GetEventDealCom = () => nowRun()?.deal ?? null;
  static readonly GetNowEvent = () => nowRun()?.event ?? null;
  static readonly GetSpValue = (key: string) => nowRun()?.value(key) ?? 0;
  static readonly GetNowIsSpaceMode = () => RunHelper.chapterID === Chapter.space;
  static readonly GetNowIsDailyChallenge = () => isChallenge(RunHelper.chapterID);
  static readonly GetBagItemByID = (id: string) =>
    nowRun()?.main.ware.items.find((item) => item.id === id) ?? null;

  // ---------- people: what the rules know of them, and how they stand on the beach ----------

  static readonly GetUnits = () => nowRun()?.people ?? [];
  static readonly GetUnit = (id: string) => nowRun()?.unit(id) ?? null;

  static GetMans(): EntityWith<"UnitComponent">[] {
    return nowWorld()?.GetEntitys([UnitComponent.id]) ?? [];
  }
  static readonly GetMan = (id: string) =>
    RunHelper.GetMans().find((man) => man.GetComponent(UnitComponent).id === id) ?? null;
  static readonly GetAliveMans = () => bodies((run) => run.alive);
  static readonly GetAliveInDoorMans = () => bodies((run) => run.atHome);
  static readonly GetStayChar = RunHelper.GetAliveInDoorMans;
  static readonly GetOutsideMans = () => bodies((run) => run.outside);

  static GetPointByName(name: string) {
    const points = nowWorld()?.GetEntitys([PointComponent.id]) ?? [];
    return points.find((point) => point.GetComponent(PointComponent).spName === name) ?? null;
  }

  // ---------- things ----------

  static readonly GetSafeBoxData = safeBox;
  static readonly GetSafeBoxSize = () => sizeOf("SafeBox");
  static readonly GetSpoilsData = spoilsStore;
  static readonly GetSpoilsSize = () => sizeOf("SpoilsWare");
  static ResetItemState(items: readonly GridItemRecord[]) {
    for (const item of items) item.state = 1;
  }

  static readonly RandomWeightDropItem = (ids: readonly string[]) => drawItem(ids, "DropWeight");
  static readonly RandomWeightSellItem = (ids: readonly string[]) => drawItem(ids, "SellWeight");

  // ---------- single effects, at once ----------

  static readonly DealAchieve = checkAchievements;
  static readonly Fun_Sp = atOnce(Call.Sp);
  static readonly Fun_CD = atOnce(Call.CD);
  static readonly Fun_Today = atOnce(Call.Today);
  static readonly Fun_Man = atOnce(Call.Man);
  static readonly Fun_Map = atOnce(Call.Map);
  static readonly Fun_Burn = atOnce(Call.Burn);
  static readonly Fun_Spoils = atOnce(Call.Spoils);
  static readonly Fun_SafeBox = atOnce(Call.SafeBox);
  static readonly Fun_AddDailyStr = atOnce(Call.AddDailyStr);
  static readonly Fun_PriorAddDailyStr = atOnce(Call.PriorAddDailyStr);
  static readonly Fun_PriorAddEvent = atOnce(Call.PriorAddEvent);
  static readonly Fun_Task = withAchievements(Call.Task);
  static readonly Fun_Formula = withAchievements(Call.Formula);
  static readonly Fun_Research = withAchievements(Call.Research);
  static readonly Fun_BlackMarket = withAchievements(Call.BlackMarket);
  static readonly Fun_Entrust = withAchievements(Call.Entrust);
  static readonly StatGlobal = countForGood;
  static readonly Stat_AddItem = countFind;

  // ---------- what the player has reached ----------

  static CanGetAchieveReward() {
    return player()
      .GetData()
      .unlockAchieveList.some(({ achieveID, degreeCompletion, isRevice }) => {
        const row = tables().achieve.GetByKey(achieveID);
        return row !== null && !isRevice && degreeCompletion >= row.Threshold;
      });
  }
  static CanDiamondLottery() {
    return player().diamond >= tables().gameRule.LotteryCostDiamond;
  }
  /** The first day of the player's first run. */
  static IsFirstRunCheck() {
    return finishedRuns() === 0 && nowRun()?.main.day === 1;
  }

  /** 0 to 5, for the frame around it. */
  static GetAwardQuaility(kind: string, id: string) {
    const { hero, skin, item, formula } = tables();
    const made = () => formula.GetByKey(id)?.Reward.split("*")[0] ?? "";
    const qualities: Record<string, () => number | undefined> = {
      Hero: () => hero.GetByKey(id)?.Quality,
      Skin: () => skin.GetByKey(id)?.Quality,
      Item: () => item.GetByKey(id)?.Quality,
      Formula: () => item.GetByKey(made())?.Quality ?? 4,
      Coin: () => 1,
      Energy: () => 2,
      Diamond: () => 3,
      WareSlot: () => 3,
      Activation: () => 3,
      Map: () => 5,
    };
    return qualities[kind]?.() ?? 0;
  }

  /** Of a facility: whether it is being raised, or something could be given for that. */
  static GetResearchState(id: string) {
    const level = facilityLevel(id);
    const row = tables().research.Get(`${id}_${level}`);
    if (!row) return ResearchState.idle;
    if (facilityLevel(`${id}_Upgrade`)) return ResearchState.upgrade;
    const costs = row.Cost.map((cost) => {
      const [item, count] = cost.split("*");
      const isMet = facilityLevel(`${id}_${level}_Upload_${item}`) >= Number(count);
      return { isMet, isHeld: SpoilsCondition.GetSpoils(item) > 0 };
    });
    const isReady = costs.every(({ isMet }) => isMet) || costs.some(({ isMet, isHeld }) => !isMet && isHeld);
    return isReady ? ResearchState.ready : ResearchState.idle;
  }
  /** Seconds until it is raised. */
  static GetResearchLeftTime(id: string) {
    return (facilityLevel(`${id}_${facilityLevel(id)}_Time`) - TimeMgr.SystemTime) / 1000;
  }
}

/** `eventuuId` is the event that causes it, if there is one. */
function atOnce(name: string) {
  return (argument: string, eventuuId = -1) => runEffect(name, argument, { eventuuId });
}
function withAchievements(name: string) {
  return (argument: string) => {
    runEffect(name, argument);
    checkAchievements();
  };
}

function bodies(of: (run: Run) => UnitComponent[]) {
  const run = nowRun();
  const units = run ? of(run) : [];
  return RunHelper.GetMans().filter((man) => units.includes(man.GetComponent(UnitComponent)));
}
