/** `Event(Var_Tries+1)`, `Event(Rand1=0.5)`: changes values of the current event. */
import { EventVarCondition, randomFields } from "../conditions/EventVarCondition";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { Call, EventKey } from "../words";
import { applyChange } from "./changing";
import { effect } from "./effect";

function SetEventValue(key: string, value: unknown) {
  const event = theRun().event;
  if (!event) return;
  const field = randomFields.get(key);
  if (field) event[field] = Number(value);
  else if (key.includes(EventKey.Var)) event.var[key] = value;
}

export const EventVarFunction = {
  ...effect(Call.Event, ({ funStr }) => {
    for (const { sign, key, value } of splitAtEach(funStr, ["=", "+", "-"])) {
      const now = EventVarCondition.GetValue(key) || 0;
      SetEventValue(key, applyChange(sign, now, ConditionMgr.GetDynamicValue(value)));
    }
  }),
  SetEventValue,
};
