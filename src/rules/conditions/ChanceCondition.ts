/** Holds so many times in a hundred: `Chance(30)` or `Chance(30%)`. */

import { ConditionMgr } from "../language/ConditionMgr";
import { chance } from "../run/now";
import { Call } from "../words";

export class ChanceCondition {
  static readonly Name = Call.Chance;

  static Matching(_name: string, argument: string) {
    return chance() <= Number(ConditionMgr.GetDynamicValue(argument.replace("%", ""))) * 0.01;
  }
}
