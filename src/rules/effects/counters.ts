/**
 * Change values that are stored by key in the player's save or in the run: `Research(SafeBox+1)`, `Task(Stay1=1)`. The
 * conditions of the same name describe them.
 */
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import { newMap } from "../../data/save/savedJson";
import type { SavedMap } from "../../data/save/UserData";
import { todayKey } from "../conditions/TodayCondition";
import { player, tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { type SplitText, splitAtEach, splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { applyChange, type Change } from "./changing";
import { effect } from "./effect";

type Store = SavedMap<unknown>;

function storeChange(store: Store, { sign, key, value }: SplitText<Change>) {
  store[key] = applyChange(sign, store[key] || 0, ConditionMgr.GetDynamicValue(value));
}

/** Creates an effect that sets a value or adds to it. `onChange` is called with the key. */
const counter = (name: string, storeOf: () => Store | undefined, onChange?: (key: string) => void) =>
  effect(name, ({ funStr }) => {
    const store = storeOf();
    const parts = splitAtFirst(funStr, ["=", "+"]);
    if (store && parts) storeChange(store, parts);
    player().Save();
    if (store && parts) onChange?.(parts.key);
  });

export const ResearchStateFunction = counter(Call.Research, () => player().GetData().research);
export const FormulaStateFunction = counter(Call.Formula, () => player().GetData().formula);
export const BlackMarketStateFunction = counter(Call.BlackMarket, () => player().GetData().blackMarket);
export const EntrustFunction = counter(Call.Entrust, () => player().GetData().entrust);

/** Opens an area of the run, and shows that as an award. */
export const MapUnlockFunction = counter(
  Call.Map,
  () => theRun().main.map,
  (key) => {
    const { map } = tables();
    const row = map.HasKey(key) ? map.GetByKey(key) : null;
    if (!row?.Enable) return;
    theRun().watcher.onAreaOpened(row.ID, row.Name);
  },
);

/** Sets the state of a task, and announces tasks that were waiting for it. */
export const TaskStateFunction = effect(Call.Task, ({ funStr }) => {
  const parts = splitAtFirst(funStr, ["="]);
  if (!parts) return;
  storeChange(player().GetData().task, parts);
  player().Save();
  const waits = ["=", ">"].map((sign) => `${Call.Task}(${parts.key}${sign}`);
  for (const { ID, Enable, ShowConditions } of tables().task.GetDatas())
    if (Enable && waits.some((text) => ShowConditions.includes(text)))
      GameUIEvents.GameUIEvents.Trigger(GameUIEvents.GameUIEvents_TaskUnlock, ID);
});

/** Changes counts of this calendar day. Those of earlier days stay in the save. */
export const TodayCounterFunction = effect(Call.Today, ({ funStr }) => {
  const { today } = player().GetData();
  const day = todayKey();
  today[day] ??= newMap();
  for (const change of splitAtEach(funStr, ["+", "="])) storeChange(today[day], change);
  player().Save();
});
