/** Things that are used up by their number: `Spoils(Wood-3)` of those at home, `SafeBox(Can-1)` of those in the run's safe box. */

import type { GridItemRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

/** The last ones first; what there is not enough of is gone. */
function remove(items: GridItemRecord[], text: string) {
  const parts = splitAtFirst(text, ["-"]);
  if (!parts) return;
  let left = Number(ConditionMgr.GetDynamicValue(parts.value));
  for (let i = items.length - 1; i >= 0 && left > 0; i--) {
    const item = items[i];
    if (item.id !== parts.key) continue;
    const taken = Math.min(item.count, left);
    left -= taken;
    item.count -= taken;
    if (item.count === 0) items.splice(i, 1);
  }
}

/** `Spoils(Wood-3,0)` leaves the saving to somebody else. */
export const SpoilsRemoveFunction = effect(Call.Spoils, ({ funStr }) => {
  const [text, isSaved = "1"] = funStr.split(",");
  remove(player().GetData().spoils, text);
  if (Number.parseInt(isSaved, 10)) player().Save();
});

export const SafeBoxRemoveFunction = effect(Call.SafeBox, ({ funStr }) =>
  remove(theRun().main.safeBox, funStr),
);
