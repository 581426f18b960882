/** The running game, as screens, systems and rules reach it: its people, its things, its switches. */
import { late } from "../core/late";
import { GameLog } from "../core/log/GameLog";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { TimeMgr } from "../core/time/TimeMgr";
import { GridBagRecord, type GridItemRecord } from "../core/vocabulary/records";
import type { ItemRow } from "../data/tables/rows";
import { PointComponent } from "../ecs/components/game";
import { TransformComponent } from "../ecs/components/general";
import type { EntityWith } from "../ecs/EcsWorld";
import { GameCore } from "../ecs/GameCore";
import { PrefabResHelper } from "../ecs/prefabs/PrefabResHelper";
import { Vector3 } from "../engine/space/Vector";
import { player, tables } from "./data";
import { openCells } from "./events/SaveRecordFactory";
import { ConditionMgr } from "./language/ConditionMgr";
import { runEffect } from "./language/effectClasses";
import { EventDealComponent } from "./state/EventDealComponent";
import { MainDataComponent } from "./state/MainDataComponent";
import { nowWorld } from "./state/nowWorld";
import type { EventRecord } from "./state/records";
import { restore } from "./state/restore";
import { UnitComponent } from "./state/UnitComponent";
import { AchieveTrigger, Call, EventId, StatKey } from "./words";

/** Begins the id of every chapter; a number follows. */
const CHAPTER = "Map";

/** Also the pages that screens show for them. */
export const ResearchState = { idle: "idle", upgrade: "upgrade", ready: "ready" } as const;

export class RunHelper {
  static readonly EndLessChapterID = "Map6";
  static readonly SpaceChapterID = "Map7";
  /** Of the run that is played, or begins next. */
  static chapterID = "Map1";
  static dailyChallengeID = "";
  /** What the next run's own chance begins with; -1 for none. */
  static Seed = -1;
  static bossLine = -1;

  /** The ground of the day, and what stays free at its sides. */
  static readonly mapSize = new Vector3(30, 0, 9);
  static readonly sideLimit = 6;
  /** How much higher a thing is drawn for each step into the depth. */
  static readonly mapscaleyByz = 0.8;

  /** A run is played: effects belong to it. */
  static isOnInGame = false;
  /** Events may be shown. */
  static isOpenDeal = false;
  static needDealEvent = false;
  static showMiniDiary = false;
  static hasShowDiary = false;
  /** The diary was read today, so nothing is put in front of what it has told. */
  static keepDiaryOrder = false;

  // Set when a saved run is continued; each is cleared by the one step that it concerns.
  /** The first day doesn't save what was just read. */
  static needReadSaved = false;
  /** The run takes its data from the save, */
  static needReadSavedData = false;
  /** begins with a day in place of the map, */
  static needBeginDay = false;
  /** and has its people and effects again. */
  static needReadSavedSetCharAndFun = false;

  // ---------- components and people ----------

  static GetMainCom() {
    return nowWorld()?.GetSingleComponent(MainDataComponent) ?? null;
  }
  static GetEventDealCom() {
    return nowWorld()?.GetSingleComponent(EventDealComponent) ?? null;
  }

  /** The survivors as entities; all these lists are in the order of the world. */
  static GetMans(): EntityWith<"UnitComponent">[] {
    return nowWorld()?.GetEntitys([UnitComponent.id]) ?? [];
  }
  static GetMan(id: string) {
    return RunHelper.GetMans().find((man) => man.GetComponent(UnitComponent).id === id) ?? null;
  }
  static GetAliveMans() {
    return RunHelper.GetMans().filter((man) => !man.GetComponent(UnitComponent).isDead);
  }
  static GetAliveInDoorMans() {
    return RunHelper.GetAliveMans().filter((man) => !man.GetComponent(UnitComponent).isOutside);
  }
  static GetStayChar() {
    return RunHelper.GetAliveInDoorMans();
  }
  static GetOutsideMans() {
    return RunHelper.GetMans().filter((man) => man.GetComponent(UnitComponent).isOutside === 1);
  }
  /** What the rules know of them. */
  static GetUnits() {
    return RunHelper.GetMans().map((man) => man.GetComponent(UnitComponent));
  }
  static GetUnit(id: string) {
    return RunHelper.GetMan(id)?.GetComponent(UnitComponent) ?? null;
  }

  static GetPointByName(name: string) {
    const points = nowWorld()?.GetEntitys([PointComponent.id]) ?? [];
    return points.find((point) => point.GetComponent(PointComponent).spName === name) ?? null;
  }

  /** Brings the survivor at that place of the team into the camp, as he was when the run was saved. */
  static AddMan(index: number) {
    const main = RunHelper.GetMainCom();
    const id = main?.teamIds[index];
    if (!main || id === undefined) return;
    const place = RunHelper.GetPointByName(`SitPoint${index + 1}`)?.GetComponent(TransformComponent);
    const facing = new Vector3(index < 2 ? -1 : 1, 1, 1);
    const man = PrefabResHelper.CreatPrefabEntityUsePos(`Unit_${id}`, place?.pos, null, facing);
    const unit = man.GetComponent(UnitComponent) ?? man.AddComponent(UnitComponent);
    if (!unit) return;
    unit.id = id;
    unit.Reset();
    const at = man.GetComponent(TransformComponent)?.pos;
    if (at) Vector3.add(at, unit.startOffset, at);
    const saved = RunHelper.needReadSavedSetCharAndFun ? main.manList[index] : null;
    if (saved) restore(unit, saved);
    main.manList[saved ? index : main.manList.length] = unit;
  }

  // ---------- values and things ----------

  static GetNowEvent(): EventRecord | null {
    const component = RunHelper.GetEventDealCom();
    return component?.events[component.nowIndex] ?? null;
  }
  static GetSpValue(key: string) {
    return RunHelper.GetMainCom()?.sp[key] || 0;
  }
  static GetNowIsSpaceMode() {
    return RunHelper.chapterID === RunHelper.SpaceChapterID;
  }
  static GetNowIsDailyChallenge() {
    const number = Number.parseInt(RunHelper.chapterID.slice(CHAPTER.length), 10);
    return number >= 100 && number < 200;
  }
  static GetBagItemByID(id: string) {
    return RunHelper.GetMainCom()?.ware.items.find((item) => item.id === id) ?? null;
  }

  /** That of the run, or what the player keeps for the next one. */
  static GetSafeBoxData(inRun: boolean) {
    const items = inRun ? RunHelper.GetMainCom()?.safeBox : player().GetData().safeBox;
    return gridAround(items ?? [], [4, 2], RunHelper.GetSafeBoxSize());
  }
  static GetSafeBoxSize() {
    return sizeByLevel("SafeBox");
  }
  static GetSpoilsData() {
    return gridAround(player().GetData().spoils, [7, 4], RunHelper.GetSpoilsSize());
  }
  static GetSpoilsSize() {
    return sizeByLevel("SpoilsWare");
  }
  static ResetItemState(items: readonly GridItemRecord[]) {
    for (const item of items) item.state = 1;
  }

  static RandomWeightDropItem(ids: readonly string[]) {
    return drawItem(ids, ({ DropWeight }) => DropWeight);
  }
  static RandomWeightSellItem(ids: readonly string[]) {
    return drawItem(ids, ({ SellWeight }) => SellWeight);
  }

  // ---------- single effects, at once ----------

  /** Looks whether achievements of a trigger were gained. */
  static readonly DealAchieve = atOnce(Call.CheckAchieve);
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

  static StatGlobal(change: string) {
    runEffect(Call.StatGlobal, change);
    player().Save();
    RunHelper.DealAchieve(AchieveTrigger.Other);
  }

  /** Counts a thing that was gained, and each of its tags. What comes home was counted when it was found. */
  static Stat_AddItem(itemId: string, event: EventRecord) {
    if (event.id === EventId.OutSideDeal) {
      GameLog.Warn(`${event.id} 带回的物品不再统计：${itemId}`);
      return;
    }
    const count = (key: string) => runEffect(Call.Stat, `${key}+1`, { eventuuId: event.uuid });
    count(StatKey.AddItem_ + itemId);
    for (const tag of tables().item.GetByKey(itemId)?.Tags ?? []) if (tag) count(StatKey.AddKind_ + tag);
  }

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
    return finishedRuns() === 0 && RunHelper.GetMainCom()?.day === 1;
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
    const value = (key: string) => Number(ConditionMgr.GetDynamicValue(`\${Research(${key})}`));
    const level = value(id);
    const row = tables().research.Get(`${id}_${level}`);
    if (!row) return ResearchState.idle;
    if (value(`${id}_Upgrade`)) return ResearchState.upgrade;
    const costs = row.Cost.map((cost) => {
      const [item, count] = cost.split("*");
      const isMet = value(`${id}_${level}_Upload_${item}`) >= Number(count);
      return { isMet, isHeld: Number(ConditionMgr.GetDynamicValue(`\${Spoils(${item})}`)) > 0 };
    });
    const isReady = costs.every(({ isMet }) => isMet) || costs.some(({ isMet, isHeld }) => !isMet && isHeld);
    return isReady ? ResearchState.ready : ResearchState.idle;
  }
  /** Seconds until it is raised. */
  static GetResearchLeftTime(id: string) {
    const end = ConditionMgr.GetDynamicValue(`\${Research(${id}_${levelOf(id)}_Time)}`);
    return (Number(end) - TimeMgr.SystemTime) / 1000;
  }

  // ---------- beginning ----------

  /** The same chapter once more. */
  static RestartGame() {
    const { chapterID } = RunHelper;
    late.SceneFlow.StartMainGame(!RunHelper.GetNowIsSpaceMode(), -1, () => {
      late.PublisherTracker.TrackBattleMap(finishedRuns() + 1, chapterID, 0, 0, "", ["", "", "", ""]);
      RunHelper.StatGlobal(`${StatKey.StartChapter_}${chapterID}+1`);
    });
  }

  static ContinueSavedGame() {
    const saved = player().GetGameSaved();
    if (!saved) return;
    const { chapterID, dailyChallengeID } = saved;
    late.PublisherTracker.TrackBattleMap(finishedRuns() + 1, chapterID, 2, 0, "", ["", "", "", ""]);
    RunHelper.chapterID = chapterID;
    RunHelper.dailyChallengeID = dailyChallengeID;
    RunHelper.needReadSaved = RunHelper.needReadSavedData = true;
    RunHelper.needBeginDay = RunHelper.needReadSavedSetCharAndFun = true;
    RunHelper.isOnInGame = true;
    ModuleCenter.ResetGame();
  }
}

/** `eventuuId` is the event that causes it, if there is one. */
function atOnce(name: string) {
  return (argument: string, eventuuId = -1) => runEffect(name, argument, { eventuuId });
}
function withAchievements(name: string) {
  return (argument: string) => {
    runEffect(name, argument);
    RunHelper.DealAchieve(AchieveTrigger.Other);
  };
}

const finishedRuns = () => Number(ConditionMgr.GetDynamicValue(`\${StatGlobal(${StatKey.GameOver})}`));
const levelOf = (facility: string) => Number(ConditionMgr.GetDynamicValue(`\${Research(${facility})}`));

/** The rule of that name has a column for each level. */
function sizeByLevel(facility: "SafeBox" | "SpoilsWare") {
  const row = tables().gameRule.Get(facility) as Record<string, number | string> | null;
  return Number(row?.[`F${levelOf(facility)}`] ?? 0);
}

function gridAround(items: GridItemRecord[], size: [columns: number, rows: number], open: number) {
  return Object.assign(new GridBagRecord(), { size, cellMap: openCells(size, open), items });
}

/** The first one when nothing has any weight. */
function drawItem(ids: readonly string[], weightOf: (row: ItemRow) => number) {
  const weights = ids.map((id) => {
    const row = tables().item.GetByKey(id);
    return row ? weightOf(row) : 0;
  });
  let left = weights.reduce((sum, weight) => sum + weight, 0) * GameCore.Random();
  const drawn = weights.findIndex((weight) => {
    left -= weight;
    return left < 0;
  });
  return ids[Math.max(0, drawn)];
}
