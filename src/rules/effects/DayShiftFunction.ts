/** `DayShift(3)`, `DayShift(-2)`: moves the run some days forward or back. */
import { GameLog } from "../../core/log/GameLog";
import { ConditionMgr } from "../language/ConditionMgr";
import { runEffect } from "../language/effectClasses";
import { theRun } from "../run/now";
import { AllKeys, Call, RunKey } from "../words";
import { effect } from "./effect";

export const DayShiftFunction = effect(Call.DayShift, ({ funStr, eventuuId }) => {
  const days = Number(ConditionMgr.GetDynamicValue(funStr));
  GameLog.Log("日期变化", days);
  const [day, remain] = days > 0 ? ["+", "-"] : ["-", "+"];
  const { main, watcher, outside } = theRun();
  const today = main.dayEvents[main.day] ?? [];
  delete main.dayEvents[main.day];
  runEffect(Call.Sp, RunKey.Day + day + Math.abs(days));
  main.dayEvents[main.day] = today; // so that the next diary tells today's events
  runEffect(Call.Sp, RunKey.ForceEndRemainDay + remain + Math.abs(days));
  watcher.onDayShift(main.day);
  if (days <= 0) return;
  // The days pass outside, too: people come home on the evening that was promised.
  for (const unit of outside) unit.OutsideDay = Math.max(0, unit.OutsideDay - days);
  runEffect(Call.CD, `${AllKeys}-${days}`);
  runEffect(Call.CD, "=1", { eventuuId }); // so that this event doesn't come again at once
});
