/**
 * How buffs change a survivor's fields. The change is applied when he gets the buff and undone when he loses it. `F1` and
 * `F2` are columns of the buff table.
 */
import type { BuffRow } from "../../data/tables/rows";
import { tables } from "../data";
import { Buff, ManKey } from "../words";
import type { UnitComponent } from "./UnitComponent";

/**
 * `direction` is 1 to apply the buff, and -1 to undo it. Only bad buffs are ever undone, when a video takes them back: a field
 * that a good one has multiplied by 0 couldn't be restored.
 */
type ApplyBuff = (unit: UnitComponent, row: BuffRow, direction: 1 | -1) => void;
type NumericField =
  | "MaxFullLevel"
  | "MaxWaterLevel"
  | "MaxMood"
  | "Hp"
  | "FullLevelCost"
  | "AdvFullLevelCost"
  | "WaterLevelCost"
  | "AdvWaterLevelCost"
  | "RecoveryEnergyDay";

/** Multiplies fields by a ratio that depends on the buff's row. */
const multiply =
  (ratio: (row: BuffRow) => number) =>
  (...fields: NumericField[]): ApplyBuff =>
  (unit, row, direction) => {
    for (const field of fields) unit[field] *= ratio(row) ** direction;
  };
const increaseByF1 = multiply(({ F1 }) => (100 + F1) / 100);
const decreaseByF1 = multiply(({ F1 }) => (100 - F1) / 100);
const decreaseByF2 = multiply(({ F2 }) => (100 - F2) / 100);

const addF1 =
  (field: NumericField, sign: 1 | -1 = 1): ApplyBuff =>
  (unit, { F1 }, direction) => {
    unit[field] += direction * sign * F1;
  };
/** Moves one end of a range by F1. */
const shiftRange =
  (range: "OutsideDayRange" | "OutSideEventRange", end: 0 | 1, sign: 1 | -1): ApplyBuff =>
  (unit, { F1 }, direction) => {
    unit[range][end] += direction * sign * F1;
  };
const combine =
  (...changes: ApplyBuff[]): ApplyBuff =>
  (unit, row, direction) => {
    for (const change of changes) change(unit, row, direction);
  };

const buffChanges = new Map<string, ApplyBuff>([
  [Buff.Homesick, shiftRange("OutsideDayRange", 1, -1)],
  [Buff.Wanderlust, shiftRange("OutsideDayRange", 0, 1)],
  [Buff.Curious, shiftRange("OutSideEventRange", 0, 1)],
  [Buff.Absent, shiftRange("OutSideEventRange", 1, -1)],
  [Buff.BigStomach, addF1("MaxFullLevel")],
  [Buff.BirdStomach, addF1("MaxFullLevel", -1)],
  [Buff.Camel, addF1("MaxWaterLevel")],
  [Buff.DryThroat, addF1("MaxWaterLevel", -1)],
  [Buff.LightEater, decreaseByF1("FullLevelCost", "AdvFullLevelCost")],
  [Buff.WaterConservation, decreaseByF1("WaterLevelCost", "AdvWaterLevelCost")],
  [
    Buff.SlowDigestion,
    combine(decreaseByF1("FullLevelCost", "AdvFullLevelCost"), decreaseByF2("RecoveryEnergyDay")),
  ],
  [
    Buff.SlowSipper,
    combine(decreaseByF1("WaterLevelCost", "AdvWaterLevelCost"), decreaseByF2("RecoveryEnergyDay")),
  ],
  [Buff.ColdImpervious, increaseByF1("FullLevelCost", "AdvFullLevelCost")],
  [Buff.SickImpervious, increaseByF1("FullLevelCost", "AdvFullLevelCost")],
  [Buff.FrequentUrination, increaseByF1("WaterLevelCost", "AdvWaterLevelCost")],
  [Buff.Energetic, increaseByF1("RecoveryEnergyDay")],
  [Buff.Listless, decreaseByF1("RecoveryEnergyDay")],
  [Buff.Sturdy, addF1("Hp")],
  [Buff.Frail, addF1("Hp", -1)],
  [Buff.Optimist, increaseByF1("MaxMood")],
  [Buff.Pessimist, decreaseByF1("MaxMood")],
]);

/** `key` is a key of `ManSp`: "Buff_" and the buff's id. */
export function applyBuffAttr(unit: UnitComponent, key: string, direction: 1 | -1 = 1) {
  const id = key.slice(key.indexOf(ManKey.Buff_) + ManKey.Buff_.length);
  const change = buffChanges.get(id);
  if (!change) return;
  const row = tables().buff.GetByKey(id);
  if (row) change(unit, row, direction);
}
