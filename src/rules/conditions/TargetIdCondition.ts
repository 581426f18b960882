/** `Target(ID=Limei)`: whether the text is about this survivor or item. */
import { compare } from "../language/compare";
import { Call, OtherId, SameId } from "../words";

export class TargetIdCondition {
  static readonly Name = Call.Target;

  static Matching(_name: string, argument: string, target: string) {
    if (argument.includes(SameId)) return compare("=", target, argument.replace(SameId, ""));
    return argument.includes(OtherId) && compare("!=", target, argument.replace(OtherId, ""));
  }
}
