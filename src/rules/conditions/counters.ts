/** Conditions on what is kept under a key, in the player's save or in the run, and counts as 0 when it isn't there. */

import type { GridItemRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { orderFirst, unequalFirst } from "../language/compare";
import { nowRun } from "../run/now";
import { Call, Count } from "../words";
import { comparing, comparingInGame } from "./comparing";

type SavedCounters = "research" | "task" | "formula" | "blackMarket" | "entrust";
const saved = (counters: SavedCounters) => (key: string) => player().GetData()[counters][key] || 0;
const amountOf = (id: string, items: readonly GridItemRecord[] = []) =>
  items.reduce((sum, item) => (item.id === id ? sum + item.count : sum), 0);

/** The level of a facility, and what has to do with raising it. */
const GetResearch = saved("research");
export const ResearchCondition = { ...comparing(Call.Research, orderFirst, GetResearch), GetResearch };

const GetTask = saved("task");
export const TaskCondition = { ...comparing(Call.Task, orderFirst, GetTask), GetTask };

const GetFormula = saved("formula");
export const FormulaCondition = { ...comparing(Call.Formula, orderFirst, GetFormula), GetFormula };

const GetBlackMarket = saved("blackMarket");
export const BlackMarketCondition = {
  ...comparing(Call.BlackMarket, orderFirst, GetBlackMarket),
  GetBlackMarket,
};

const GetEntrust = saved("entrust");
export const EntrustCondition = { ...comparing(Call.Entrust, orderFirst, GetEntrust), GetEntrust };

/** How many of an item the player keeps at home; how many lie in the safe box of the run. */
const GetSpoils = (id: string) => amountOf(id, player().GetData().spoils);
export const SpoilsCondition = { ...comparing(Call.Spoils, orderFirst, GetSpoils), GetSpoils };

const GetSafeBox = (id: string) => amountOf(id, nowRun()?.main.safeBox);
export const SafeBoxCondition = { ...comparingInGame(Call.SafeBox, orderFirst, GetSafeBox), GetSafeBox };

/** Which areas the run has opened. */
const GetMap = (key: string) => nowRun()?.main.map[key] || 0;
export const MapCondition = { ...comparingInGame(Call.Map, orderFirst, GetMap), GetMap };

/** Whether the run has a pet, or how many. */
const GetPet = (id: string) => {
  const pets = nowRun()?.main.petList ?? [];
  return id === Count ? pets.length : Number(pets.includes(id));
};
export const PetCondition = { ...comparingInGame(Call.Pet, unequalFirst, GetPet), GetPet };

/** Days until something may happen again. */
const GetCD = (key: string) => nowRun()?.main.cd[key] || 0;
export const CdCondition = { ...comparing(Call.CD, unequalFirst, GetCD), GetCD };
