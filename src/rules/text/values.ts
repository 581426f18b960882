/** Values of the rules in texts: `${Sp(Day)}`. One that nobody knows stays as it is written. */
import { ConditionMgr } from "../language/ConditionMgr";
import { Value } from "../words";
import type { Form } from "./forms";

export const ruleValues: Form = {
  open: Value.open,
  close: Value.close,
  read(key) {
    const form = Value.open + key + Value.close;
    const value = String(ConditionMgr.GetDynamicValue(form));
    return value === form ? null : value;
  },
};
