/** Effects that go on have a turn at each day's end; those that are done are let go. */
import { GameLog } from "../../core/log/GameLog";
import { TimeMgr } from "../../core/time/TimeMgr";
import { FunctionMgr } from "../language/FunctionMgr";
import type { Run } from "./Run";

export function endLastingEffects({ calls }: Run) {
  if (!calls.triggerDayDeal) return;
  GameLog.Log("【每日效果】");
  // Calls that are added meanwhile have their turn too, as the walk finds them at the end.
  for (const call of calls.funList) FunctionMgr.FunctionDayDeal(null, call, TimeMgr.FixedTimeDelta);
  calls.funList = calls.funList.filter(({ isOK }) => !isOK);
  calls.triggerDayDeal = false;
}
