/** Grids that screens need beside those that are stored: for what arrives, and for the safe box. */
import { GridBagRecord, type GridItemRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { ItemTag } from "../words";
import { GridBag } from "./GridBag";
import { GridItem } from "./GridItem";
import { safeBox } from "./stores";

const COLUMNS = 7;

/** Rows that the store of a run shows at once, and the one at home; nothing lies across them. */
export const STORE_PAGE = 5;
export const SPOILS_PAGE = 4;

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
 * Puts the things of a bag where there is room, into the first place that has some: drink first, then medicine and food, then
 * what nobody has yet. False when something is left.
 */
export function moveAll(bag: GridBag, places: readonly GridBag[]) {
  const things = bag.GetAllItemIndexList().map((index) => ({ index, item: bag.GetItemInfo(index) }));
  const known = new Set(places.flatMap((place) => place.GetItemIDList()));
  const need = ({ item }: (typeof things)[number]) => needs(item?.id ?? "", known);
  for (const { index, item } of things.sort((a, b) => need(a) - need(b))) {
    if (!item) continue;
    const { id, width, height, state, count } = item;
    const isAway =
      places.some((place) => place.AutoAddItem(id, width, height, state, count)) ||
      places.some((place) => tidyIn(place, item));
    if (isAway) bag.TakeItem(index);
  }
  return bag.GetItemIDList().length === 0;
}
const urgent: string[] = [ItemTag.Drink, ItemTag.Medicine, ItemTag.Food];
/** What can be done without first; null for an empty grid. */
export function leastNeeded(place: GridBag) {
  const things = place.items.filter((item) => item !== null);
  return things.reduce<(typeof things)[number] | null>(
    (least, item) => (least && needs(least.id, new Set()) >= needs(item.id, new Set()) ? least : item),
    null,
  );
}
function needs(id: string, known: Set<string>) {
  const tags = tables().item.Get(id)?.Tags ?? [];
  const place = urgent.findIndex((tag) => tags.includes(tag));
  return place < 0 ? urgent.length + Number(known.has(id)) : place;
}

/** There may be room for it, only not in one place: then everything there is put in order. */
function tidyIn(place: GridBag, item: GridItemRecord) {
  const tidy = tidied(place, item);
  if (tidy) place.LoadJson(tidy.ToJson());
  return tidy !== null;
}
/** Null when there is no room for it even so. */
export function tidied(place: GridBag, item: GridItemRecord) {
  if (place.GetFreeCellCount() < item.width * item.height) return null;
  const record = place.ToJson();
  const tidy = new GridBag();
  tidy.SetPageSize(place.GetPageSize());
  tidy.LoadJson({ ...record, items: [] });
  return tidy.AutoAddItemList([...record.items, item]).length > 0 ? null : tidy;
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
