/** Things that stay where they are but can't be used for a while: `Occupy(Battery-1)`; with "+" they can again. */

import { GameLog } from "../../core/log/GameLog";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtEach } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { times } from "./changing";
import { effect } from "./effect";
import { oneOf } from "./items";
import { storedItems } from "./WareFunctionHandler";

/** 0 occupied, 1 free. */
type State = 0 | 1;

/** The last one that isn't so yet. False when there is none. */
function mark(items: readonly GridItemRecord[], word: string, state: State) {
  const others = items.filter((item) => item.state !== state);
  const wanted = oneOf(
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

const OccupyItemInSafeBox = (word: string, state: State) => mark(theRun().main.safeBox, word, state);
/** In the store, else in the safe box. */
const OccupyItem = (word: string, state: State) =>
  mark(storedItems(), word, state) || OccupyItemInSafeBox(word, state);

export const OccupyFunction = {
  ...effect(Call.Occupy, ({ funStr }) => {
    for (const { sign, key, value } of splitAtEach(funStr, ["-", "+"]))
      times(ConditionMgr.GetDynamicValue(value), () => OccupyItem(key, sign === "+" ? 1 : 0));
  }),
  OccupyItem,
  OccupyItemInSafeBox,
};
