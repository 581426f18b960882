/** Cooldowns in days: `CD(=2)` for the event itself, `CD(Limei_Read=2)` for a key, `CD(All-1)` for all that are running. */
import { CdCondition } from "../conditions/counters";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { AllKeys, Call } from "../words";
import { applyChange, eventOf } from "./changing";
import { effect } from "./effect";

export const CdFunction = effect(Call.CD, (call) => {
  const cd = theRun().main.cd;
  if (!cd) return;
  for (const { sign, key, value } of splitAtEach(call.funStr, ["=", "-", "+"])) {
    const by = ConditionMgr.GetDynamicValue(value);
    const id = key || eventOf(call)?.id;
    if (!id) continue;
    for (const each of id === AllKeys ? Object.keys(cd) : [id]) {
      const days = Number(applyChange(sign, CdCondition.GetCD(each), by));
      cd[each] = sign === "=" ? days : Math.max(0, days);
    }
  }
});
