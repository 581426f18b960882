/** Grids that screens need beside those that are stored: for what arrives, and for the safe box. */
import { GridBagRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { GridBag } from "./GridBag";
import { GridItem } from "./GridItem";
import { needs } from "./needs";
import { safeBox } from "./stores";

const COLUMNS = 7;

/** Rows that the store of a run shows at once, and the one at home; nothing lies across them. */
export const STORE_PAGE = 5;
export const SPOILS_PAGE = 4;

/** What the record holds, on pages of so many rows; else on one. */
export function gridOf(record: GridBagRecord, rows = record.size[1]) {
  const grid = new GridBag();
  grid.SetPageSize(rows);
  grid.LoadJson(record);
  return grid;
}
/** All of its cells are open. */
export const emptyGrid = (columns: number, rows: number) =>
  gridOf({ size: [columns, rows], cellMap: "1".repeat(columns * rows), items: [] });

/** Of ids, or "Wood*2"; what the game doesn't know is left out. All things lie in the first corner, to be put in order. */
export function StringListCreateContainerSaveData(entries: readonly string[], minRows = 4): GridBagRecord {
  const items = entries.flatMap((entry) => {
    const [id, count = "1"] = entry.split("*");
    const row = tables().item.Get(id);
    if (!row) return [];
    return Array.from({ length: Number(count) }, () => new GridItem(id, 0, 0, row.Width, row.Height, 1, 1));
  });
  const area = items.reduce((sum, { width, height }) => sum + width * height, 0);
  const rows = Math.max(minRows, Math.ceil(area / COLUMNS));
  const cellMap = "1".repeat(COLUMNS * rows);
  return Object.assign(new GridBagRecord(), { size: [COLUMNS, rows], cellMap, items });
}

/** All of these things, in order, on one page that is as long as they need. What is wider than any page stays out. */
export function bagFor(entries: readonly string[], minRows?: number) {
  const record = StringListCreateContainerSaveData(entries, minRows);
  const items = record.items;
  record.items = [];
  const most = record.size[1] + items.reduce((sum, { width, height }) => sum + Math.max(width, height), 0);
  const bag = new GridBag();
  for (let rows = record.size[1]; rows <= most; rows++) {
    record.size[1] = rows;
    record.cellMap = "1".repeat(COLUMNS * rows);
    bag.SetPageSize(rows);
    bag.LoadJson(record);
    if (bag.AutoAddItemList(items).length === 0) break;
  }
  return bag;
}

/**
 * Each into the first place that has room, the largest first; where there isn't room for all, what is needed most. What lies
 * there stays. False when something is left.
 */
export function moveAll(bag: GridBag, places: readonly GridBag[]) {
  const things = bag.items.flatMap((item, i) => (item ? [{ item, index: i + 1 }] : []));
  const put = ({ id, width, height, state, count }: GridItem, grids: readonly GridBag[]) =>
    grids.some((grid) => grid.AutoAddItem(id, width, height, state, count));
  const trial = places.map((place) => gridOf(place.ToJson(), place.pageSize));
  const hasRoomForAll = things.every(({ item }) => put(item, trial));
  while (things.length > 0) {
    const there = places.flatMap((place) => place.GetItemIDList());
    const ranks = things.map(({ item }) => (hasRoomForAll ? 0 : needs(item, there)));
    const [{ item, index }] = things.splice(ranks.indexOf(Math.min(...ranks)), 1);
    if (put(item, places)) bag.TakeItem(index);
  }
  return bag.GetItemIDList().length === 0;
}

/** What the run, or the player, keeps in it; all of it can be taken. */
export function SafeBoxCreateContainerSaveData(inRun: boolean): GridBagRecord {
  const record = safeBox(inRun);
  record.items = record.items.map(
    ({ id, posX, posY, width, height, count }) => new GridItem(id, posX, posY, width, height, 1, count),
  );
  return record;
}

/** So many more cells of a page, column by column. Gives the places of those that were opened. */
export function openMoreCells(bag: GridBag, page: number, count: number) {
  const cells = bag.GetPageMapCell(page);
  const width = bag.GetWidth();
  const places = cells.map((_, i) => ({ x: i % width, y: Math.floor(i / width) }));
  const opened = places
    .filter(({ x, y }) => cells[y * width + x] === -1)
    .sort((a, b) => a.x - b.x || a.y - b.y)
    .slice(0, count);
  for (const { x, y } of opened) cells[y * width + x] = 0;
  bag.SetPageMapCell(page, cells);
  return opened;
}
