/** What the player keeps between runs, on the grids that his facilities have by now. */
import { GridBagRecord, type GridItemRecord } from "../../core/vocabulary/records";
import { facilityLevel } from "../career";
import { player, tables } from "../data";
import { openCells } from "../events/SaveRecordFactory";
import { nowRun } from "../run/now";

/** That of the run, or what comes along on the next one. */
export const safeBox = (inRun: boolean) =>
  grid((inRun ? nowRun()?.main.safeBox : player().GetData().safeBox) ?? [], [4, 2], sizeOf("SafeBox"));

export const spoilsStore = () => grid(player().GetData().spoils, [7, 4], sizeOf("SpoilsWare"));

/** Open cells. The rule of that name has a column for each level. */
export function sizeOf(facility: "SafeBox" | "SpoilsWare") {
  const row = tables().gameRule.Get(facility) as Record<string, number | string> | null;
  return Number(row?.[`F${facilityLevel(facility)}`] ?? 0);
}

function grid(items: GridItemRecord[], size: [columns: number, rows: number], open: number) {
  return Object.assign(new GridBagRecord(), { size, cellMap: openCells(size, open), items });
}
