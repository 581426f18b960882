/** What buffs do to the fields of a survivor when he gets them, and undo when he loses them; `F1` and `F2` stand in the buff table. */
import type { BuffRow } from "../../data/tables/rows";
import { tables } from "../data";
import { Buff, ManKey } from "../words";
import type { UnitComponent } from "./UnitComponent";

/** `way` is 1 when he gets the buff, -1 when he loses it. */
type Change = (unit: UnitComponent, row: BuffRow, way: 1 | -1) => void;
type Amount =
  | "MaxFullLevel"
  | "MaxWaterLevel"
  | "MaxMood"
  | "Hp"
  | "FullLevelCost"
  | "AdvFullLevelCost"
  | "WaterLevelCost"
  | "AdvWaterLevelCost"
  | "RecoveryEnergyDay";

/** Multiplies fields: by 1 + F1 %, by 1 - F1 %, by 1 - F2 %. */
const scaled =
  (ratio: (row: BuffRow) => number) =>
  (...fields: Amount[]): Change =>
  (unit, row, way) => {
    for (const field of fields) unit[field] *= ratio(row) ** way;
  };
const more = scaled(({ F1 }) => (100 + F1) / 100);
const less = scaled(({ F1 }) => (100 - F1) / 100);
const lessByF2 = scaled(({ F2 }) => (100 - F2) / 100);

const plus =
  (field: Amount, sign: 1 | -1 = 1): Change =>
  (unit, { F1 }, way) => {
    unit[field] += way * sign * F1;
  };
/** One end of a range. */
const shift =
  (range: "OutsideDayRange" | "OutSideEventRange", end: 0 | 1, sign: 1 | -1): Change =>
  (unit, { F1 }, way) => {
    unit[range][end] += way * sign * F1;
  };
const all =
  (...changes: Change[]): Change =>
  (unit, row, way) => {
    for (const change of changes) change(unit, row, way);
  };

const changes = new Map<string, Change>([
  [Buff.Homesick, shift("OutsideDayRange", 1, -1)],
  [Buff.Wanderlust, shift("OutsideDayRange", 0, 1)],
  [Buff.Curious, shift("OutSideEventRange", 0, 1)],
  [Buff.Absent, shift("OutSideEventRange", 1, -1)],
  [Buff.BigStomach, plus("MaxFullLevel")],
  [Buff.BirdStomach, plus("MaxFullLevel", -1)],
  [Buff.Camel, plus("MaxWaterLevel")],
  [Buff.DryThroat, plus("MaxWaterLevel", -1)],
  [Buff.LightEater, less("FullLevelCost", "AdvFullLevelCost")],
  [Buff.WaterConservation, less("WaterLevelCost", "AdvWaterLevelCost")],
  [Buff.SlowDigestion, all(less("FullLevelCost", "AdvFullLevelCost"), lessByF2("RecoveryEnergyDay"))],
  [Buff.SlowSipper, all(less("WaterLevelCost", "AdvWaterLevelCost"), lessByF2("RecoveryEnergyDay"))],
  [Buff.ColdImpervious, more("FullLevelCost", "AdvFullLevelCost")],
  [Buff.SickImpervious, more("FullLevelCost", "AdvFullLevelCost")],
  [Buff.FrequentUrination, more("WaterLevelCost", "AdvWaterLevelCost")],
  [Buff.Energetic, more("RecoveryEnergyDay")],
  [Buff.Listless, less("RecoveryEnergyDay")],
  [Buff.Sturdy, plus("Hp")],
  [Buff.Frail, plus("Hp", -1)],
  [Buff.Optimist, more("MaxMood")],
  [Buff.Pessimist, less("MaxMood")],
]);

/** `key` is that of `ManSp`: "Buff_" and the id of the buff. */
export function applyBuffAttr(unit: UnitComponent, key: string, way: 1 | -1 = 1) {
  const id = key.slice(key.indexOf(ManKey.Buff_) + ManKey.Buff_.length);
  const change = changes.get(id);
  if (!change) return;
  const row = tables().buff.GetByKey(id);
  if (row) change(unit, row, way);
}
