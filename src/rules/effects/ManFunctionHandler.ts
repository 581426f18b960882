/**
 * Changes a survivor, or several: `Man(Mood+1)` whom the text is about, `Man(Limei,Energy-2)`, `Man(Alive_All,Mood=5)`.
 * `Man(Reset)`, `Man(AddOutsideEvent)` and `Man(ClearAdvEvent)` do something of their own.
 */

import { GameLog } from "../../core/log/GameLog";
import { SpStatKey } from "../../core/vocabulary/SpStatKey";
import { tables } from "../data";
import { isIndoorRole, whoIs } from "../events/roles";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtEach, splitAtFirst } from "../language/text";
import { anyOf, theRun } from "../run/now";
import { fieldOf, UnitComponent } from "../state/UnitComponent";
import { Call, ManDeed, Who } from "../words";
import { BuffEffects } from "./BuffEffects";
import { changed, eventOf, parted } from "./changing";
import { effect } from "./effect";

/** What a rise of these fields is weakened by. */
const resistance: Record<string, SpStatKey> = {
  coldLevel: SpStatKey.WeatherResistance,
  Cold: SpStatKey.WeatherResistance,
  isSick: SpStatKey.SickResistance,
};

const deeds: Record<string, (unit: UnitComponent) => void> = {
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

/** Tables write it with a cause, but nobody dies of it: that is `isDead`. */
const DEATH = "Death";

/** `about` is whom values speak of, such as `${Man(Mood)}`: nobody when it goes to a whole group. */
function aimOf(call: FunCallRecord, who: string) {
  if (Object.hasOwn(groups, who)) return { about: "", ids: groups[who]().map(({ id }) => id) };
  const id = whoIs(who, eventOf(call)) ?? String(ConditionMgr.GetDynamicValue(who));
  return { about: id, ids: [id] };
}

/** Values that are worked out from others can't be changed. */
const isField = (unit: UnitComponent, name: string) => Object.hasOwn(unit, name) || name === "Defence";

/** False when he has no such field; then nothing else of the text is done for him either. */
function change(unit: UnitComponent, deed: string, about: string) {
  for (const { sign, key, value } of splitAtEach(deed, ["-", "+", "="])) {
    const now = fieldOf(unit, key);
    if (!isField(unit, key) || now === undefined || now === null) {
      GameLog.Log(`幸存者没有属性 ${key}`);
      return false;
    }
    let by = ConditionMgr.GetDynamicValue(value, about);
    if (sign === "+" && Object.hasOwn(resistance, key))
      by = Number(by) * (1 - Number(theRun().value(resistance[key])));
    Object.assign(unit, { [key]: changed(sign, now, by) });
    unit.LimitValue();
    if (sign === "=" && deed.includes("OutsideDest")) unit.OutsideRoute = routeTo(String(by));
    if (ManFunctionHandler.debug)
      GameLog.Log(`${tables().hero.GetByKey(unit.id)?.Name}:${key}${sign}${value}`);
  }
  return true;
}

/** To an area, over one of those that lie beside it. */
function routeTo(area: string) {
  const { map } = tables();
  const row = map.HasKey(area) ? map.GetByKey(area) : map.GetArea(theRun().main.chapterID, area);
  const beside = anyOf(row?.Route ?? []);
  return beside === undefined ? [area] : [area, beside];
}

export const ManFunctionHandler = {
  ...effect(
    Call.Man,
    (call) => {
      const { who = call.target, deed } = parted(call.funStr);
      const { about, ids } = aimOf(call, who);
      for (const id of ids) {
        const unit = theRun().unit(id);
        if (!unit || !change(unit, deed, about)) continue;
        if (Object.hasOwn(deeds, deed)) deeds[deed](unit);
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
    const { deed } = parted(text);
    const parts = splitAtFirst(deed, ["-", "+", "="]);
    if (!parts) {
      if (!Object.hasOwn(deeds, deed)) GameLog.Warn(`Fun_Man 缺少符号 | ${text}`);
      return Object.hasOwn(deeds, deed);
    }
    const isKnown = isField(new UnitComponent(), parts.key) || parts.key === DEATH;
    if (!isKnown) GameLog.Warn(`Fun_Man 存在未定义属性风险${parts.key}`);
    return isKnown && ConditionMgr.CheckDynamicValue(parts.value);
  },
};
