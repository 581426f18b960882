/** What the player has reached over all his runs, and what changes it. */

import { GameLog } from "../core/log/GameLog";
import type { TriggerTime } from "../data/tables/rows";
import { ResearchCondition } from "./conditions/counters";
import { StatGlobalCondition } from "./conditions/StatGlobalCondition";
import { player, tables } from "./data";
import { runEffect } from "./language/effectClasses";
import type { EventRecord } from "./state/records";
import { AchieveTrigger, Call, EventId, StatKey } from "./words";

/** Those that came to an end. */
export const finishedRuns = () => Number(StatGlobalCondition.GetStatGlobal(StatKey.GameOver));
/** Those whose result was shown, too: home grows by them, and guides wait for them. */
export const countedRuns = () => player().GetData().passGameTimes;

/** Of the safe box, the store of what came home and so on, and what is kept beside it; 0 as long as it is closed. */
export const facilityLevel = (id: string) => Number(ResearchCondition.GetResearch(id));

/** Looks whether achievements of a trigger were gained. */
export const checkAchievements = (trigger: TriggerTime = AchieveTrigger.Other) =>
  runEffect(Call.CheckAchieve, trigger);

/** "Unlock_Hero_Chuck=1", "Pass_Map1+1": for good, whatever becomes of the run. */
export function countForGood(change: string) {
  runEffect(Call.StatGlobal, change);
  player().Save();
  checkAchievements();
}

/** A thing that was gained, and each of its tags. What comes home was counted when it was found. */
export function countFind(itemId: string, { id, uuid: eventuuId }: EventRecord) {
  if (id === EventId.OutSideDeal) {
    GameLog.Warn(`${id} 带回的物品不再统计：${itemId}`);
    return;
  }
  const count = (key: string) => runEffect(Call.Stat, `${key}+1`, { eventuuId });
  count(StatKey.AddItem_ + itemId);
  for (const tag of tables().item.GetByKey(itemId)?.Tags ?? []) if (tag) count(StatKey.AddKind_ + tag);
}
