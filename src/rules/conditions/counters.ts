/** Conditions on values that are stored by key in the player's save or in the run. Missing values are 0. */
import type { GridItemRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { orderFirst, unequalFirst } from "../language/compare";
import { nowRun } from "../run/now";
import { Call, Count } from "../words";
import { runValueCondition, valueCondition } from "./valueCondition";

type SavedCounters = "research" | "task" | "formula" | "blackMarket" | "entrust";
const savedCount = (counters: SavedCounters) => (key: string) => player().GetData()[counters][key] || 0;
const amountOf = (id: string, items: readonly GridItemRecord[] = []) =>
  items.reduce((sum, item) => (item.id === id ? sum + item.count : sum), 0);

/** The level of a facility, and the state of its upgrade. */
const GetResearch = savedCount("research");
export const ResearchCondition = { ...valueCondition(Call.Research, orderFirst, GetResearch), GetResearch };

const GetTask = savedCount("task");
export const TaskCondition = { ...valueCondition(Call.Task, orderFirst, GetTask), GetTask };

const GetFormula = savedCount("formula");
export const FormulaCondition = { ...valueCondition(Call.Formula, orderFirst, GetFormula), GetFormula };

const GetBlackMarket = savedCount("blackMarket");
export const BlackMarketCondition = {
  ...valueCondition(Call.BlackMarket, orderFirst, GetBlackMarket),
  GetBlackMarket,
};

const GetEntrust = savedCount("entrust");
export const EntrustCondition = { ...valueCondition(Call.Entrust, orderFirst, GetEntrust), GetEntrust };

/** Number of this item in the player's store at home. */
const GetSpoils = (id: string) => amountOf(id, player().GetData().spoils);
export const SpoilsCondition = { ...valueCondition(Call.Spoils, orderFirst, GetSpoils), GetSpoils };

/** Number of this item in the safe box of the run. */
const GetSafeBox = (id: string) => amountOf(id, nowRun()?.main.safeBox);
export const SafeBoxCondition = { ...runValueCondition(Call.SafeBox, orderFirst, GetSafeBox), GetSafeBox };

/** 1 for areas that the run has opened. */
const GetMap = (key: string) => nowRun()?.main.map[key] || 0;
export const MapCondition = { ...runValueCondition(Call.Map, orderFirst, GetMap), GetMap };

/** 1 if the run has this pet, or the number of its pets for `Count`. */
const GetPet = (id: string) => {
  const pets = nowRun()?.main.petList ?? [];
  return id === Count ? pets.length : Number(pets.includes(id));
};
export const PetCondition = { ...runValueCondition(Call.Pet, unequalFirst, GetPet), GetPet };

/** Cooldown in days, by event id or other key. */
const GetCD = (key: string) => nowRun()?.main.cd[key] || 0;
export const CdCondition = { ...valueCondition(Call.CD, unequalFirst, GetCD), GetCD };
