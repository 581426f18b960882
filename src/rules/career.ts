/** The player's progress over all runs, and functions that change it. */
import { GameLog } from "../core/log/GameLog";
import type { TriggerTime } from "../data/tables/rows";
import { ResearchCondition } from "./conditions/counters";
import { StatGlobalCondition } from "./conditions/StatGlobalCondition";
import { player, tables } from "./data";
import { runEffect } from "./language/effectClasses";
import type { EventRecord } from "./state/records";
import { AchieveTrigger, Call, EventId, StatKey } from "./words";

export const finishedRuns = () => Number(StatGlobalCondition.GetStatGlobal(StatKey.GameOver));
/** Number of runs whose result was shown. Facilities at home and guides depend on it. */
export const countedRuns = () => player().GetData().passGameTimes;

/** Level of a facility such as "SafeBox", or a value stored beside it; 0 if it is locked. */
export const facilityLevel = (id: string) => Number(ResearchCondition.GetResearch(id));

/** Unlocks the achievements of this trigger whose conditions hold. */
export const checkAchievements = (trigger: TriggerTime = AchieveTrigger.Other) =>
  runEffect(Call.CheckAchieve, trigger);

/**
 * Changes a statistic of the player, such as "Unlock_Hero_Chuck=1" or "Pass_Map1+1". It stays, whatever happens to the
 * run.
 */
export function countForGood(change: string) {
  runEffect(Call.StatGlobal, change);
  player().Save();
  checkAchievements();
}

/** Counts a gained item and each of its tags. Items that a survivor brings home were counted when he found them. */
export function countFind(itemId: string, { id, uuid: eventuuId }: EventRecord) {
  if (id === EventId.OutSideDeal) {
    GameLog.Warn(`${id} 带回的物品不再统计：${itemId}`);
    return;
  }
  const count = (key: string) => runEffect(Call.Stat, `${key}+1`, { eventuuId });
  count(StatKey.AddItem_ + itemId);
  for (const tag of tables().item.GetByKey(itemId)?.Tags ?? []) if (tag) count(StatKey.AddKind_ + tag);
}
