/** Nobody is alive any more: `AllDead()`. */
import { RunHelper } from "../RunHelper";
import { Call } from "../words";

export class AllMenFlagCondition {
  static readonly Name = Call.AllDead;

  static Matching() {
    return RunHelper.GetAliveMans().length === 0;
  }
}
