/** A survivor's own values, his buffs among them: `ManSp(SadDays>=3)`, `ManSp(Limei,Buff_Heartless>0)`. */

import type { Entity } from "../../ecs/Entity";
import { ConditionMgr } from "../language/ConditionMgr";
import { compare, unequalFirst } from "../language/compare";
import { splitAtFirst } from "../language/text";
import { RunHelper } from "../RunHelper";
import { UnitComponent } from "../state/UnitComponent";
import { Call, ManKey } from "../words";

export class ManSpCondition {
  static readonly Name = Call.ManSp;

  static Matching(_name: string, argument: string, target: string) {
    const [who, test] = argument.includes(",") ? argument.split(",") : [target, argument];
    const man = RunHelper.GetMan(who);
    const parts = splitAtFirst(test, unequalFirst);
    if (!man || !parts) return false;
    ManSpCondition.DetectKeyNull(man, parts.key);
    return compare(
      parts.sign,
      ManSpCondition.GetValue(who, parts.key),
      ConditionMgr.GetDynamicValue(parts.value),
    );
  }

  static GetValue(id: string, key: string) {
    const sp = RunHelper.GetUnit(id)?.sp;
    if (!sp) return 0;
    if (key !== ManKey.BuffList) return sp[key];
    return Object.keys(sp)
      .filter((each) => each.includes(ManKey.Buff_) && Number(sp[each]) > 0)
      .map((each) => each.split(ManKey.Buff_)[1])
      .filter(Boolean);
  }

  /** A value that was never set is 0 from now on. */
  static DetectKeyNull(man: Entity, key: string) {
    const sp = man.GetComponent(UnitComponent)?.sp;
    if (sp) sp[key] ??= 0;
  }
}
