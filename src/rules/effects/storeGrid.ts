/** The camp's store as a grid, to find room in it. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { GridBag } from "../grid/GridBag";

/** Rows that the store shows at once; nothing lies across them. */
const PAGE = 5;

export function storeGrid(ware: GridBagRecord) {
  const grid = new GridBag();
  grid.SetPageSize(PAGE);
  grid.LoadJson(ware);
  return grid;
}
