/** Grid of items that the player can choose from: each kind of item takes one cell, in the order of the offer. */
import type { OfferedItem } from "../../rules/choices/ItemPick";
import { emptyGrid } from "../../rules/grid/bags";

export function trayOf(items: readonly OfferedItem[]) {
  const tray = emptyGrid(4, 3);
  for (const { row, count } of items) tray.AutoAddItem(row.ID, 1, 1, 1, count);
  return tray;
}
