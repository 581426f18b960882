/**
 * `CheckAchieve(DayStart)`: unlocks the achievements of this trigger whose conditions hold. Their rewards are claimed
 * elsewhere.
 */
import { TimeMgr } from "../../core/time/TimeMgr";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import type { TriggerTime } from "../../data/tables/rows";
import { player, tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { runEffect } from "../language/effectClasses";
import { nowRun } from "../run/now";
import { Call, StatKey } from "../words";
import { effect } from "./effect";

function unlock(achieveID: string, degreeCompletion: number) {
  const unlockTime = TimeMgr.SystemTime;
  player().UnlockAchieve({ achieveID, unlockTime, degreeCompletion, isRevice: false });
  runEffect(Call.StatGlobal, `${StatKey.Unlock_Achieve_}${achieveID}=1`);
  const run = nowRun();
  if (run?.isPlayed)
    for (const list of [run.main.unlockAchievementIDList, player().GetData().unsavedDay.achievements])
      list.push(achieveID);
  GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_AchievementGet, achieveID);
}

export const AchievementCheckFunction = effect(
  Call.CheckAchieve,
  ({ funStr, target }) => {
    const known = new Set(
      player()
        .GetData()
        .unlockAchieveList.map(({ achieveID }) => achieveID),
    );
    for (const { ID, Conditions, Threshold } of tables().achieve.GetAchieveByTriggerTime(
      funStr as TriggerTime,
    ))
      if (
        !known.has(ID) &&
        ConditionMgr.IsOK(Conditions.replaceAll("[Threshold]", String(Threshold)), target)
      )
        unlock(ID, Threshold);
    player().Save();
  },
  { debug: false },
);
