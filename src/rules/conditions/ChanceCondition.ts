/** Holds so many times in a hundred: `Chance(30)` or `Chance(30%)`. */
import { GameCore } from "../../ecs/GameCore";
import { ConditionMgr } from "../language/ConditionMgr";
import { Call } from "../words";

export class ChanceCondition {
  static readonly Name = Call.Chance;

  static Matching(_name: string, argument: string) {
    return GameCore.Random() <= Number(ConditionMgr.GetDynamicValue(argument.replace("%", ""))) * 0.01;
  }
}
