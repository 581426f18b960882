/** `StatInGame([e1,e2],Kill>=2)`: checks the statistics of this run. */
import { ConditionMgr } from "../language/ConditionMgr";
import { compare, splitComparison } from "../language/compare";
import { nowRun } from "../run/now";
import { Call } from "../words";
import { parseStatistic, readStatistic, sumOverTag } from "./statistics";

export class RunStatCondition {
  static readonly Name = Call.StatInGame;

  /** If K was never counted, `K=0` is false and `K==0` is true. */
  static Matching(_name: string, argument: string) {
    const parts = nowRun() && splitComparison(argument);
    if (!parts) return false;
    const { sign, key, value } = parts;
    if (sign === "=" && !(key in (nowRun()?.main.statInGame ?? {}))) return false;
    return compare(sign, RunStatCondition.GetStatInGame(key), ConditionMgr.GetDynamicValue(value));
  }

  static GetStatInGame(text: string) {
    const all = nowRun()?.main.statInGame;
    if (!all) return 0;
    const { name, events } = parseStatistic(text);
    const read = (each: string) => readStatistic(all, each, events);
    return sumOverTag(name, read) ?? read(name);
  }
}
