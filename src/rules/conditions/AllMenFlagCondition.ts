/** `AllDead()`: whether all survivors are dead. */
import { nowRun } from "../run/now";
import { Call } from "../words";

export class AllMenFlagCondition {
  static readonly Name = Call.AllDead;

  static Matching() {
    return nowRun()?.alive.length === 0;
  }
}
