/** Remove a number of items: `Spoils(Wood-3)` from the player's store at home, `SafeBox(Can-1)` from the run's safe box. */
import type { GridItemRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { splitAtFirst } from "../language/text";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

/** Removes items from the end of the list. If there are too few, all of them are removed. */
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

/** `Spoils(Wood-3,0)` doesn't save; the caller does. */
export const SpoilsRemoveFunction = effect(Call.Spoils, ({ funStr }) => {
  const [text, isSaved = "1"] = funStr.split(",");
  remove(player().GetData().spoils, text);
  if (Number.parseInt(isSaved, 10)) player().Save();
});

export const SafeBoxRemoveFunction = effect(Call.SafeBox, ({ funStr }) =>
  remove(theRun().main.safeBox, funStr),
);
