/** What was counted in this run: `StatInGame([e1,e2],Kill>=2)`. */

import { ConditionMgr } from "../language/ConditionMgr";
import { compare, unequalFirst } from "../language/compare";
import { splitAtFirst } from "../language/text";
import { RunHelper } from "../RunHelper";
import { nowGame } from "../state/nowWorld";
import { Call } from "../words";
import { readStatistic, statisticIn, sumOverTag } from "./statistics";

export class RunStatCondition {
  static readonly Name = Call.StatInGame;

  /** `K=0` is false as long as nobody has counted K; `K==0` is true. */
  static Matching(_name: string, argument: string) {
    const parts = nowGame() && splitAtFirst(argument, unequalFirst);
    if (!parts) return false;
    const { sign, key, value } = parts;
    if (sign === "=" && !(key in (RunHelper.GetMainCom()?.statInGame ?? {}))) return false;
    return compare(sign, RunStatCondition.GetStatInGame(key), ConditionMgr.GetDynamicValue(value));
  }

  static GetStatInGame(text: string) {
    const all = RunHelper.GetMainCom()?.statInGame;
    if (!all) return 0;
    const { name, events } = statisticIn(text);
    const read = (each: string) => readStatistic(all, each, events);
    return sumOverTag(name, read) ?? read(name);
  }
}
