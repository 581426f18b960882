/** `Occupy(Battery-1)`: blocks items, which stay in place but can't be used; "+" releases them. */
import { GameLog } from "../../core/log/GameLog";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { repeat } from "./changing";
import { effect } from "./effect";
import { pickMatching } from "./items";
import { storedItems } from "./WareFunctionHandler";

/** State of an item: 0 for occupied, 1 for free. */
type State = 0 | 1;

/** Sets the state of the last matching item that has another one. Returns false if there is none. */
function setLastState(items: readonly GridItemRecord[], word: string, state: State) {
  const others = items.filter((item) => item.state !== state);
  const wanted = pickMatching(
    others.map(({ id }) => id),
    word,
  );
  if (wanted === undefined || !tables().item.HasKey(wanted)) {
    GameLog.Warn(`没有这个物品：${word}`);
    return false;
  }
  const item = others.findLast(({ id }) => id === wanted);
  if (item) item.state = state;
  return item !== undefined;
}

const OccupyItemInSafeBox = (word: string, state: State) => setLastState(theRun().main.safeBox, word, state);
/** Sets the state of an item in the store, or else in the safe box. */
const OccupyItem = (word: string, state: State) =>
  setLastState(storedItems(), word, state) || OccupyItemInSafeBox(word, state);

export const OccupyFunction = {
  ...effect(Call.Occupy, ({ funStr }) => {
    for (const { sign, key, value } of splitAtEach(funStr, ["-", "+"]))
      repeat(ConditionMgr.GetDynamicValue(value), () => OccupyItem(key, sign === "+" ? 1 : 0));
  }),
  OccupyItem,
  OccupyItemInSafeBox,
};
