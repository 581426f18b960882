/** Runs the effects that last several days, once at each day's end, and removes those that are finished. */
import { GameLog } from "../../core/log/GameLog";
import { TimeMgr } from "../../core/time/TimeMgr";
import { FunctionMgr } from "../language/FunctionMgr";
import type { Run } from "./Run";

export function updateLastingEffects({ calls }: Run) {
  if (!calls.triggerDayDeal) return;
  GameLog.Log("【每日效果】");
  // Calls that are added during the loop are run as well.
  for (const call of calls.funList) FunctionMgr.FunctionDayDeal(null, call, TimeMgr.FixedTimeDelta);
  calls.funList = calls.funList.filter(({ isOK }) => !isOK);
  calls.triggerDayDeal = false;
}
