/** Reads most of what stands on the buttons, and takes what is worth something home. */

import { tables } from "../../../src/rules/data";
import type { GridBag } from "../../../src/rules/grid/GridBag";
import { chance } from "../../../src/rules/run/now";
import type { Player } from "../Player";
import { careful } from "./careful";
import { random } from "./random";

/** Of all questions, those that he reads to the end. */
const ATTENTION = 0.75;

const pay = (id: string) => tables().item.GetByKey(id)?.Price ?? 0;
const isForNow = (id: string) => {
  const row = tables().item.GetByKey(id);
  return !row || row.Water + row.Food + row.Treat > 0;
};
/** The best that lies there, in place of what is worth less. */
function keepSafe(from: GridBag, safeBox: GridBag) {
  const best = from
    .GetAllItemIndexList()
    .map((at) => ({ at, item: from.GetItemInfo(at) }))
    .filter(({ item }) => item && !isForNow(item.id))
    .sort((a, b) => pay(b.item?.id ?? "") - pay(a.item?.id ?? ""));
  for (const { at, item } of best)
    if (item && safeBox.AutoAddItem(item.id, item.width, item.height)) from.TakeItem(at);
}

export const average: Player = {
  ...careful,
  choose: (choice) => (chance() < ATTENTION ? careful : random).choose(choice),
  use: (pick) => (chance() < ATTENTION ? careful : random).use(pick),
  putAway(harvest) {
    keepSafe(harvest.bag, harvest.safeBox);
    careful.putAway(harvest);
  },
};
