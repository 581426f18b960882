/** Creates grids for screens: from records, for arriving items, and for the safe box. */
import { GridBagRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { GridBag } from "./GridBag";
import { GridItem } from "./GridItem";
import { byNeed } from "./needRank";
import { safeBox } from "./stores";

const BAG_COLUMNS = 7;

/** Rows per page of a run's store. No item lies across two pages. */
export const STORE_PAGE_ROWS = 5;
/** Rows per page of the player's store at home. */
export const SPOILS_PAGE_ROWS = 4;

/** A grid with the contents of the record, divided into pages of `rows` rows, by default a single one. */
export function gridOf(record: GridBagRecord, rows = record.size[1]) {
  const grid = new GridBag();
  grid.SetPageSize(rows);
  grid.LoadJson(record);
  return grid;
}
/** An empty grid with all cells open. */
export const emptyGrid = (columns: number, rows: number) =>
  gridOf({ size: [columns, rows], cellMap: "1".repeat(columns * rows), items: [] });

/**
 * Record for items, given as ids or "Wood*2"; unknown ids are skipped. All items are at position 0, 0 and still have to
 * be arranged.
 */
export function StringListCreateContainerSaveData(entries: readonly string[], minRows = 4): GridBagRecord {
  const items = entries.flatMap((entry) => {
    const [id, count = "1"] = entry.split("*");
    const row = tables().item.Get(id);
    if (!row) return [];
    return Array.from({ length: Number(count) }, () => new GridItem(id, 0, 0, row.Width, row.Height, 1, 1));
  });
  const area = items.reduce((sum, { width, height }) => sum + width * height, 0);
  const rows = Math.max(minRows, Math.ceil(area / BAG_COLUMNS));
  const cellMap = "1".repeat(BAG_COLUMNS * rows);
  return Object.assign(new GridBagRecord(), { size: [BAG_COLUMNS, rows], cellMap, items });
}

/** A grid with one page that is just long enough for all items. Items wider than the grid are left out. */
export function createBag(entries: readonly string[], minRows?: number) {
  const record = StringListCreateContainerSaveData(entries, minRows);
  const items = record.items;
  record.items = [];
  const maxRows = record.size[1] + items.reduce((sum, { width, height }) => sum + Math.max(width, height), 0);
  const bag = new GridBag();
  for (let rows = record.size[1]; rows <= maxRows; rows++) {
    record.size[1] = rows;
    record.cellMap = "1".repeat(BAG_COLUMNS * rows);
    bag.SetPageSize(rows);
    bag.LoadJson(record);
    if (bag.AutoAddItemList(items).length === 0) break;
  }
  return bag;
}

/**
 * Moves items from the bag into the first grid with room; what lies there already stays in its place. If not all fit, the
 * most needed ones go. They are laid out largest first, and close together, so that little ones don't take the room of a
 * large one. Returns false if some are left.
 */
export function moveAll(bag: GridBag, places: readonly GridBag[]) {
  const stored = places.flatMap((place) => place.GetItemIDList());
  const waiting = bag.items.filter((item) => item !== null);
  let chosen: GridItem[] = [];
  while (waiting.length > 0) {
    const there = [...stored, ...chosen.map(({ id }) => id)];
    const [next] = byNeed(waiting, there);
    waiting.splice(waiting.indexOf(next), 1);
    const more = [...chosen, next].sort((a, b) => b.width * b.height - a.width * a.height);
    const copies = places.map((place) => gridOf(place.ToJson(), place.pageSize));
    if (putAll(more, copies)) chosen = more;
  }
  putAll(chosen, places);
  for (const item of chosen) bag.TakeItem(bag.items.indexOf(item) + 1);
  return bag.GetItemIDList().length === 0;
}
/** Puts each item into the first grid with room. Returns false as soon as one has none. */
const putAll = (items: readonly GridItem[], grids: readonly GridBag[]) =>
  items.every(({ id, width, height, state, count }) =>
    grids.some((grid) => {
      const place = grid.findTightPlace(width, height);
      return place && grid.PlaceItem(id, place.x, place.y, place.w, place.h, state, count, place.page);
    }),
  );

/** Record of the run's or the player's safe box, with all items unlocked. */
export function SafeBoxCreateContainerSaveData(inRun: boolean): GridBagRecord {
  const record = safeBox(inRun);
  record.items = record.items.map(
    ({ id, posX, posY, width, height, count }) => new GridItem(id, posX, posY, width, height, 1, count),
  );
  return record;
}

/** Opens `count` more cells of a page, column by column. Returns their positions. */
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
