/** What can be used lies on a tray: each kind of thing has one cell, in the order in which they are offered. */
import type { OfferedItem } from "../../rules/choices/ItemPick";
import { emptyGrid } from "../../rules/grid/bags";

export function trayOf(items: readonly OfferedItem[]) {
  const tray = emptyGrid(4, 3);
  for (const { row, count } of items) tray.AutoAddItem(row.ID, 1, 1, 1, count);
  return tray;
}
