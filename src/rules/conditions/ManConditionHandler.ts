/** How a survivor is: `Man(Mood<3)`, `Man(Limei,isDead=0,isOutside=0)`; with an id alone, whether he is there at all. */

import { GameLog } from "../../core/log/GameLog";
import { tables } from "../data";
import { isIndoorRole, whoIs } from "../events/roles";
import { ConditionMgr } from "../language/ConditionMgr";
import { compare } from "../language/compare";
import { remembered } from "../language/text";
import { nowRun } from "../run/now";
import { fieldOf, UnitComponent } from "../state/UnitComponent";
import { Call, OtherId, SameId } from "../words";
import { contains, splitTest } from "./SpCondition";

/** "Limei,isDead=0,isOutside=0" */
const testsIn = remembered((text) => text.split(","));
/** What can be asked beside the fields. */
const workedOut = ["Defence", "ID", "MoodRatio", "FullRatio", "WaterRatio", "Attack", "DIG"];

export class ManConditionHandler {
  static readonly Name = Call.Man;

  static Matching(_name: string, argument: string, target: string) {
    const run = nowRun();
    if (!run) return false;
    const tests = testsIn(argument);
    const first = whoIs(tests[0], run.event) ?? tests[0];
    const isNamed = tables().hero.HasKey(first);
    if (isNamed ? run.unit(first) === null : !isSo(target, first)) return false;
    return tests.every((test, i) => i === 0 || isSo(isNamed ? first : target, test));
  }

  /** "Energy" of the target, or "Limei,Energy". */
  static Read(key: string, target: string) {
    const [who, own] = key.includes(",") ? key.split(",") : [target, key];
    return ManConditionHandler.GetValue(who, own);
  }

  /** Undefined for what he doesn't have. */
  static GetValue(target: string, key: string): unknown {
    const unit = nowRun()?.unit(target);
    return unit ? fieldOf(unit, key) : 0;
  }

  static Check(argument: string) {
    const [first, ...rest] = argument.split(",");
    if (splitTest(first)) return [first, ...rest].every(checkTest);
    const isKnown = isIndoorRole(first) || tables().hero.HasKey(first);
    if (!isKnown) GameLog.Warn(`Con_Man 没有这个幸存者 | ${argument}`);
    return isKnown && rest.every(checkTest);
  }

  static Check_Attr(name: string) {
    const isKnown = Object.hasOwn(new UnitComponent(), name) || workedOut.includes(name);
    if (!isKnown) GameLog.Warn(`Con_Man 存在未定义属性风险${name}`);
    return isKnown;
  }
}

function isSo(target: string, test: string) {
  const unit = nowRun()?.unit(target);
  if (!unit) return false;
  if (test.includes(SameId)) return compare("=", unit.id, test.replace(SameId, ""));
  if (test.includes(OtherId)) return compare("!=", unit.id, test.replace(OtherId, ""));
  const parts = splitTest(test);
  if (!parts) return false;
  const { sign, key, value } = parts;
  const left = fieldOf(unit, key);
  if (left === undefined || left === null) {
    GameLog.Log(`幸存者没有属性 ${key}`);
    return false;
  }
  const right = ConditionMgr.GetDynamicValue(value, target);
  return sign === "&" ? contains(left, right) : compare(sign, left, right);
}

function checkTest(test: string) {
  const parts = splitTest(test);
  if (!parts) GameLog.Warn(`Con_Man 缺少比较符号 | ${test}`);
  return (
    parts !== null && ManConditionHandler.Check_Attr(parts.key) && ConditionMgr.CheckDynamicValue(parts.value)
  );
}
