/** `Chance(30)` or `Chance(30%)`: true with this probability in percent. */
import { ConditionMgr } from "../language/ConditionMgr";
import { nextRandom } from "../run/now";
import { Call } from "../words";

export class ChanceCondition {
  static readonly Name = Call.Chance;

  static Matching(_name: string, argument: string) {
    return nextRandom() <= Number(ConditionMgr.GetDynamicValue(argument.replace("%", ""))) * 0.01;
  }
}
