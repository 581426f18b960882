/** Short access to the current run, for screens and systems. */
import { TimeMgr } from "../core/time/TimeMgr";
import type { GridItemRecord } from "../core/vocabulary/records";
import { PointComponent } from "../ecs/components/game";
import type { EntityWith } from "../ecs/EcsWorld";
import { Vector3 } from "../engine/space/Vector";
import { ownedCount } from "./camp/costs";
import { checkAchievements, countFind, countForGood, facilityLevel, finishedRuns } from "./career";
import { player, tables } from "./data";
import { drawItem } from "./effects/items";
import { openCellCount, safeBox, spoilsStore } from "./grid/stores";
import { runEffect } from "./language/effectClasses";
import { Chapter, isChallenge } from "./run/chapters";
import { nowRun } from "./run/now";
import type { Run } from "./run/Run";
import { nowWorld } from "./state/nowWorld";
import { UnitComponent } from "./state/UnitComponent";
import { Call } from "./words";

/** State of a facility; also the names of the pages that screens show. */
export const ResearchState = { idle: "idle", upgrade: "upgrade", ready: "ready" } as const;

/** The player's choices at home for the next run. */
const nextRun = { chapter: Chapter.first as string, challenge: "", seed: -1 };

type RunFlag = "isOpenDeal" | "needDealEvent" | "showMiniDiary" | "keepDiaryOrder";
const getFlag = (name: RunFlag) => nowRun()?.[name] ?? false;
const setFlag = (name: RunFlag, value: boolean) => {
  const run = nowRun();
  if (run) run[name] = value;
};

export class RunHelper {
  static readonly EndLessChapterID = Chapter.endless;
  static readonly SpaceChapterID = Chapter.space;

  /** Size of the scene's ground. */
  static readonly mapSize = new Vector3(30, 0, 9);
  /** Width that stays free at each side of the ground. */
  static readonly sideLimit = 6;
  /** Vertical offset of a thing for each unit of depth. */
  static readonly mapscaleyByz = 0.8;

  // ---------- the current run, or the next one ----------

  static get chapterID() {
    return nowRun()?.main.chapterID ?? nextRun.chapter;
  }
  static set chapterID(id) {
    nextRun.chapter = id;
  }
  static get dailyChallengeID() {
    return nowRun()?.main.dailyChallengeID ?? nextRun.challenge;
  }
  static set dailyChallengeID(id) {
    nextRun.challenge = id;
  }
  /** Seed of the next run; -1 for none. */
  static get Seed() {
    return nextRun.seed;
  }
  static set Seed(seed) {
    nextRun.seed = seed;
  }
  /** Settings for starting the next run. */
  static get next(): Readonly<typeof nextRun> {
    return nextRun;
  }

  /** A run is being played, so effects change it. */
  static get isOnInGame() {
    return nowRun()?.isPlayed ?? false;
  }
  static get isOpenDeal() {
    return getFlag("isOpenDeal");
  }
  static set isOpenDeal(value) {
    setFlag("isOpenDeal", value);
  }
  static get needDealEvent() {
    return getFlag("needDealEvent");
  }
  static get showMiniDiary() {
    return getFlag("showMiniDiary");
  }
  static get keepDiaryOrder() {
    return getFlag("keepDiaryOrder");
  }
  static set keepDiaryOrder(value) {
    setFlag("keepDiaryOrder", value);
  }

  static readonly GetMainCom = () => nowRun()?.main ?? null;
  static readonly GetEventDealCom = () => nowRun()?.deal ?? null;
  static readonly GetNowEvent = () => nowRun()?.event ?? null;
  static readonly GetSpValue = (key: string) => nowRun()?.value(key) ?? 0;
  static readonly GetNowIsSpaceMode = () => RunHelper.chapterID === Chapter.space;
  static readonly GetNowIsDailyChallenge = () => isChallenge(RunHelper.chapterID);
  static readonly GetBagItemByID = (id: string) =>
    nowRun()?.main.ware.items.find((item) => item.id === id) ?? null;

  // ---------- survivors: `GetUnit…` returns their data, `GetMan…` their entities in the scene ----------

  static readonly GetUnits = () => nowRun()?.people ?? [];
  static readonly GetUnit = (id: string) => nowRun()?.unit(id) ?? null;

  static GetMans(): EntityWith<"UnitComponent">[] {
    return nowWorld()?.GetEntitys([UnitComponent.id]) ?? [];
  }
  static readonly GetMan = (id: string) =>
    RunHelper.GetMans().find((man) => man.GetComponent(UnitComponent).id === id) ?? null;
  static readonly GetAliveMans = () => entitiesOf((run) => run.alive);
  static readonly GetAliveInDoorMans = () => entitiesOf((run) => run.atHome);
  static readonly GetStayChar = RunHelper.GetAliveInDoorMans;
  static readonly GetOutsideMans = () => entitiesOf((run) => run.outside);

  static GetPointByName(name: string) {
    const points = nowWorld()?.GetEntitys([PointComponent.id]) ?? [];
    return points.find((point) => point.GetComponent(PointComponent).spName === name) ?? null;
  }

  // ---------- items ----------

  static readonly GetSafeBoxData = safeBox;
  static readonly GetSafeBoxSize = () => openCellCount("SafeBox");
  static readonly GetSpoilsData = spoilsStore;
  static readonly GetSpoilsSize = () => openCellCount("SpoilsWare");
  static ResetItemState(items: readonly GridItemRecord[]) {
    for (const item of items) item.state = 1;
  }

  static readonly RandomWeightDropItem = (ids: readonly string[]) => drawItem(ids, "DropWeight");
  static readonly RandomWeightSellItem = (ids: readonly string[]) => drawItem(ids, "SellWeight");

  // ---------- run a single effect at once ----------

  static readonly DealAchieve = checkAchievements;
  static readonly Fun_Sp = effectCaller(Call.Sp);
  static readonly Fun_CD = effectCaller(Call.CD);
  static readonly Fun_Today = effectCaller(Call.Today);
  static readonly Fun_Man = effectCaller(Call.Man);
  static readonly Fun_Map = effectCaller(Call.Map);
  static readonly Fun_Burn = effectCaller(Call.Burn);
  static readonly Fun_Spoils = effectCaller(Call.Spoils);
  static readonly Fun_SafeBox = effectCaller(Call.SafeBox);
  static readonly Fun_AddDailyStr = effectCaller(Call.AddDailyStr);
  static readonly Fun_PriorAddDailyStr = effectCaller(Call.PriorAddDailyStr);
  static readonly Fun_PriorAddEvent = effectCaller(Call.PriorAddEvent);
  static readonly Fun_Task = effectCallerWithAchievements(Call.Task);
  static readonly Fun_Formula = effectCallerWithAchievements(Call.Formula);
  static readonly Fun_Research = effectCallerWithAchievements(Call.Research);
  static readonly Fun_BlackMarket = effectCallerWithAchievements(Call.BlackMarket);
  static readonly Fun_Entrust = effectCallerWithAchievements(Call.Entrust);
  static readonly StatGlobal = countForGood;
  static readonly Stat_AddItem = countFind;

  // ---------- the player's progress ----------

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
  /** Whether this is the first day of the player's first run. */
  static IsFirstRunCheck() {
    return finishedRuns() === 0 && nowRun()?.main.day === 1;
  }

  /** Quality of an award from 0 to 5, for its frame. */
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

  /**
   * State of a facility: `upgrade` while it is being upgraded, and `ready` if the player could hand over an item or start
   * the upgrade.
   */
  static GetResearchState(id: string) {
    const level = facilityLevel(id);
    const row = tables().research.Get(`${id}_${level}`);
    if (!row) return ResearchState.idle;
    if (facilityLevel(`${id}_Upgrade`)) return ResearchState.upgrade;
    const costs = row.Cost.map((cost) => {
      const [item, count] = cost.split("*");
      const isMet = facilityLevel(`${id}_${level}_Upload_${item}`) >= Number(count);
      return { isMet, isHeld: ownedCount(item) > 0 };
    });
    const isReady = costs.every(({ isMet }) => isMet) || costs.some(({ isMet, isHeld }) => !isMet && isHeld);
    return isReady ? ResearchState.ready : ResearchState.idle;
  }
  /** Seconds until the upgrade is finished. */
  static GetResearchLeftTime(id: string) {
    return (facilityLevel(`${id}_${facilityLevel(id)}_Time`) - TimeMgr.SystemTime) / 1000;
  }
}

/** `eventuuId` is the event that causes the effect; -1 for none. */
function effectCaller(name: string) {
  return (argument: string, eventuuId = -1) => runEffect(name, argument, { eventuuId });
}
function effectCallerWithAchievements(name: string) {
  return (argument: string) => {
    runEffect(name, argument);
    checkAchievements();
  };
}

function entitiesOf(of: (run: Run) => UnitComponent[]) {
  const run = nowRun();
  const units = run ? of(run) : [];
  return RunHelper.GetMans().filter((man) => units.includes(man.GetComponent(UnitComponent)));
}
