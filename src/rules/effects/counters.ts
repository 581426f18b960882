/**
 * What is kept under a key, in the player's save or in the run: `Research(SafeBox+1)`, `Task(Stay1=1)`. What each store
 * is for stands with the condition of the same name.
 */

import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { newMap } from "../../data/save/savedJson";
import type { SavedMap } from "../../data/save/UserData";
import { todayKey } from "../conditions/TodayCondition";
import { player, tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { type Halves, splitAtEach, splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { type Change, changed } from "./changing";
import { effect } from "./effect";

type Store = SavedMap<unknown>;

function keep(store: Store, { sign, key, value }: Halves<Change>) {
  store[key] = changed(sign, store[key] || 0, ConditionMgr.GetDynamicValue(value));
}

/** Sets or adds. `onChange` hears of the key. */
const counter = (name: string, storeOf: () => Store | undefined, onChange?: (key: string) => void) =>
  effect(name, ({ funStr }) => {
    const store = storeOf();
    const parts = splitAtFirst(funStr, ["=", "+"]);
    if (store && parts) keep(store, parts);
    player().Save();
    if (store && parts) onChange?.(parts.key);
  });

export const ResearchStateFunction = counter(Call.Research, () => player().GetData().research);
export const FormulaStateFunction = counter(Call.Formula, () => player().GetData().formula);
export const BlackMarketStateFunction = counter(Call.BlackMarket, () => player().GetData().blackMarket);
export const EntrustFunction = counter(Call.Entrust, () => player().GetData().entrust);

/** An area of the run is open now, which is an award. */
export const MapUnlockFunction = counter(
  Call.Map,
  () => theRun().main.map,
  (key) => {
    const { map } = tables();
    const row = map.HasKey(key) ? map.GetByKey(key) : null;
    if (!row?.Enable) return;
    theRun().watcher.opensArea(row.ID, row.Name);
  },
);

/** Only sets. Tasks that wait for it are there now. */
export const TaskStateFunction = effect(Call.Task, ({ funStr }) => {
  const parts = splitAtFirst(funStr, ["="]);
  if (!parts) return;
  keep(player().GetData().task, parts);
  player().Save();
  const waits = ["=", ">"].map((sign) => `${Call.Task}(${parts.key}${sign}`);
  for (const { ID, Enable, ShowConditions } of tables().task.GetDatas())
    if (Enable && waits.some((text) => ShowConditions.includes(text)))
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_TaskUnlock, ID);
});

/** Of this day of the calendar; the day before stays in the save. */
export const TodayCounterFunction = effect(Call.Today, ({ funStr }) => {
  const { today } = player().GetData();
  const day = todayKey();
  today[day] ??= newMap();
  for (const change of splitAtEach(funStr, ["+", "="])) keep(today[day], change);
  player().Save();
});
