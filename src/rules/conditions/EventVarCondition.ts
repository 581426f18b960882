/** `Event(Rand1<30%)`, `Event(Var_Tries>=3)`: values of the current event. */
import { ConditionMgr } from "../language/ConditionMgr";
import { compare, splitComparison } from "../language/compare";
import { nowRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { Call, EventKey } from "../words";

/** Fields with the random numbers that were drawn when the event was created. */
export const randomFields = new Map<string, "rand1" | "rand2" | "rand3" | "rand4">([
  [EventKey.Rand1, "rand1"],
  [EventKey.Rand2, "rand2"],
  [EventKey.Rand3, "rand3"],
  [EventKey.Rand4, "rand4"],
]);

export class EventVarCondition {
  static readonly Name = Call.Event;

  /** Compares numbers only: a word equals nothing. */
  static Matching(_name: string, argument: string) {
    const parts = splitComparison(argument.replaceAll("%", ""));
    if (!parts) return false;
    const right = Number(ConditionMgr.GetDynamicValue(parts.value)) * (argument.includes("%") ? 0.01 : 1);
    return compare(parts.sign, EventVarCondition.GetValue(parts.key), right);
  }

  static GetValue(key: string): unknown {
    const event = nowRun()?.event;
    if (!event) return undefined;
    const field = randomFields.get(key) ?? key;
    if (key.includes(EventKey.Var)) return event.var[key];
    return Object.hasOwn(event, field) ? event[field as keyof EventRecord] : undefined;
  }
}
