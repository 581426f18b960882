/**
 * Changes fields of survivors: `Man(Mood+1)` for the text's target, `Man(Limei,Energy-2)`, `Man(Alive_All,Mood=5)`.
 * `Man(Reset)`, `Man(AddOutsideEvent)` and `Man(ClearAdvEvent)` call functions instead.
 */
import { GameLog } from "../../core/log/GameLog";
import { SpStatKey } from "../../core/vocabulary/SpStatKey";
import { tables } from "../data";
import { idOfRole, isIndoorRole } from "../events/roles";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach, splitAtFirst } from "../language/text";
import { pickRandom, theRun } from "../run/now";
import { fieldOf, UnitComponent } from "../state/UnitComponent";
import { Call, ManDeed, Who } from "../words";
import { BuffEffects } from "./BuffEffects";
import { applyChange, eventOf, splitTarget } from "./changing";
import { effect } from "./effect";

/** Values of the run that reduce an increase of these fields. */
const resistance: Record<string, SpStatKey> = {
  coldLevel: SpStatKey.WeatherResistance,
  Cold: SpStatKey.WeatherResistance,
  isSick: SpStatKey.SickResistance,
};

const specialActions: Record<string, (unit: UnitComponent) => void> = {
  [ManDeed.Reset]: (unit) => unit.Reset(),
  [ManDeed.AddOutsideEvent]: (unit) => unit.AddOutsideEvent(),
  [ManDeed.ClearAdvEvent]: (unit) => {
    unit.advEvent = [];
  },
};

const groups: Record<string, () => UnitComponent[]> = {
  [Who.Alive_All]: () => theRun().alive,
  [Who.InDoor_All]: () => theRun().atHome,
};

/** Tables write a cause of death to this name, which isn't a field and is ignored. `isDead` marks the dead. */
const IGNORED_FIELD = "Death";

/**
 * Ids of the survivors to change. `about` is the survivor whose values a text such as `${Man(Mood)}` reads; "" for a
 * group.
 */
function resolveTargets(call: FunCallRecord, who: string) {
  if (Object.hasOwn(groups, who)) return { about: "", ids: groups[who]().map(({ id }) => id) };
  const id = idOfRole(who, eventOf(call)) ?? String(ConditionMgr.GetDynamicValue(who));
  return { about: id, ids: [id] };
}

/** Whether the field can be changed; computed values can't. */
const isField = (unit: UnitComponent, name: string) => Object.hasOwn(unit, name) || name === "Defence";

/** Applies the changes to a survivor. Returns false at an unknown field, and skips the changes after it. */
function change(unit: UnitComponent, changes: string, about: string) {
  for (const { sign, key, value } of splitAtEach(changes, ["-", "+", "="])) {
    const now = fieldOf(unit, key);
    if (!isField(unit, key) || now === undefined || now === null) {
      GameLog.Log(`幸存者没有属性 ${key}`);
      return false;
    }
    let by = ConditionMgr.GetDynamicValue(value, about);
    if (sign === "+" && Object.hasOwn(resistance, key))
      by = Number(by) * (1 - Number(theRun().value(resistance[key])));
    Object.assign(unit, { [key]: applyChange(sign, now, by) });
    unit.LimitValue();
    if (sign === "=" && changes.includes("OutsideDest")) unit.OutsideRoute = routeTo(String(by));
    if (ManFunctionHandler.debug)
      GameLog.Log(`${tables().hero.GetByKey(unit.id)?.Name}:${key}${sign}${value}`);
  }
  return true;
}

/** Route to an area, through a random neighbour of it. */
function routeTo(area: string) {
  const { map } = tables();
  const row = map.HasKey(area) ? map.GetByKey(area) : map.GetArea(theRun().main.chapterID, area);
  const beside = pickRandom(row?.Route ?? []);
  return beside === undefined ? [area] : [area, beside];
}

export const ManFunctionHandler = {
  ...effect(
    Call.Man,
    (call) => {
      const { who = call.target, changes } = splitTarget(call.funStr);
      const { about, ids } = resolveTargets(call, who);
      for (const id of ids) {
        const unit = theRun().unit(id);
        if (!unit || !change(unit, changes, about)) continue;
        if (Object.hasOwn(specialActions, changes)) specialActions[changes](unit);
        BuffEffects.ContinueUpdateBuff(unit);
      }
    },
    { debug: false },
  ),

  Check(text: string) {
    const [first, second] = text.split(",");
    const isNamed = second !== undefined && !first.includes("(");
    if (isNamed && !isIndoorRole(first) && !Object.hasOwn(groups, first) && !tables().hero.HasKey(first)) {
      GameLog.Warn(`Fun_Man 没有这个幸存者 | ${text}`);
      return false;
    }
    const { changes } = splitTarget(text);
    const parts = splitAtFirst(changes, ["-", "+", "="]);
    if (!parts) {
      if (!Object.hasOwn(specialActions, changes)) GameLog.Warn(`Fun_Man 缺少符号 | ${text}`);
      return Object.hasOwn(specialActions, changes);
    }
    const isKnown = isField(new UnitComponent(), parts.key) || parts.key === IGNORED_FIELD;
    if (!isKnown) GameLog.Warn(`Fun_Man 存在未定义属性风险${parts.key}`);
    return isKnown && ConditionMgr.CheckDynamicValue(parts.value);
  },
};
