/** Items that the player keeps between runs, in grids whose size depends on his facilities. */
import { GridBagRecord, type GridItemRecord } from "../../core/vocabulary/records";
import { facilityLevel } from "../career";
import { player, tables } from "../data";
import { openCells } from "../events/SaveRecordFactory";
import { nowRun } from "../run/now";

/** The safe box of the run, or the one at home that is packed for the next run. */
export const safeBox = (inRun: boolean) =>
  grid((inRun ? nowRun()?.main.safeBox : player().GetData().safeBox) ?? [], [4, 2], openCellCount("SafeBox"));

export const spoilsStore = () => grid(player().GetData().spoils, [7, 4], openCellCount("SpoilsWare"));

/** Number of open cells at the facility's level. The game rule of the same name has a column for each level. */
export function openCellCount(facility: "SafeBox" | "SpoilsWare") {
  const row = tables().gameRule.Get(facility) as Record<string, number | string> | null;
  return Number(row?.[`F${facilityLevel(facility)}`] ?? 0);
}

function grid(items: GridItemRecord[], size: [columns: number, rows: number], open: number) {
  return Object.assign(new GridBagRecord(), { size, cellMap: openCells(size, open), items });
}
