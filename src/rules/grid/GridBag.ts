/**
 * A grid of cells that holds items, divided into pages of equal height. It checks where items fit, and has no display of
 * its own.
 */
import { GridBagRecord, type GridItemRecord } from "../../core/vocabulary/records";
import { tables } from "../data";
import { GridItem } from "./GridItem";

const BLOCKED = -1;
const FREE = 0;

/** Where an item fits, with its size there. */
interface Place {
  x: number;
  y: number;
  w: number;
  h: number;
  page: number;
}

export class GridBag {
  width = 1;
  height = 1;
  /** Cells row by row: `BLOCKED`, `FREE`, or the index of the item that covers the cell. */
  cellMap: number[] = [FREE];
  /** Items by index, which starts at 1. Removing an item leaves null, and the next new item takes its index. */
  items: (GridItem | null)[] = [];
  /** Number of open cells when the grid was loaded. */
  cellCount = 1;
  /** Number of open cells that no item covers. */
  freeCellCount = 1;
  /** Rows per page. Page numbers start at 1. */
  pageSize = 9999;

  /** Loads a record without checking whether its items fit. Items that no longer exist in the game are skipped. */
  LoadJson({ size, cellMap, items }: GridBagRecord) {
    [this.width, this.height] = size;
    this.cellMap = Array.from(cellMap, (cell) => (cell === "0" ? BLOCKED : FREE));
    this.cellCount = this.freeCellCount = this.cellMap.filter((cell) => cell === FREE).length;
    this.items = [];
    for (const { id, posX, posY, width, height, state, count } of items)
      if (tables().item.HasKey(id)) this.PlaceItem(id, posX, posY, width, height, state, count);
  }

  /** Record of the grid. It refers to the same item objects, so later changes of the grid affect them. */
  ToJson(): GridBagRecord {
    const cells = this.cellMap.slice(0, this.width * this.height);
    return Object.assign(new GridBagRecord(), {
      size: [this.width, this.height],
      cellMap: cells.map((cell) => (cell === BLOCKED ? "0" : "1")).join(""),
      items: this.items.filter((item) => item !== null),
    });
  }

  SetPageSize(rows: number) {
    this.pageSize = rows;
  }
  GetPageSize() {
    return this.pageSize;
  }
  GetWidth() {
    return this.width;
  }
  GetHeight() {
    return this.height;
  }
  GetCellCount() {
    return this.cellCount;
  }
  GetFreeCellCount() {
    return this.freeCellCount;
  }
  /** Sets the size, and opens the blocked ones among the first `open` cells. */
  SetSize(width: number, height: number, open: number) {
    this.width = width;
    this.height = height;
    this.cellMap = this.cellMap.map((cell, i) => (i < open && cell === BLOCKED ? FREE : cell));
  }

  // ---------- items ----------

  /** All items by index, including null for removed ones. */
  GetItems() {
    return this.items;
  }
  GetItemIDList() {
    return this.items.flatMap((item) => (item ? [item.id] : []));
  }
  GetAllItemIndexList() {
    return this.items.flatMap((item, i) => (item ? [i + 1] : []));
  }
  GetItemInfo(index: number) {
    return this.items[index - 1] ?? null;
  }
  SetItemState(index: number, state: number) {
    const item = this.GetItemInfo(index);
    if (item) item.state = state;
    return item;
  }
  /** Value of the cell in `cellMap`; `BLOCKED` outside of the grid. */
  GetItemIndex(x: number, y: number, page = 1) {
    const row = this.rowOf(y, page);
    const isInside = x >= 0 && x < this.width && row >= 0 && row < this.height;
    return isInside ? (this.cellMap[row * this.width + x] ?? BLOCKED) : BLOCKED;
  }

  // ---------- placing and taking ----------

  /** Whether the cells are free. An item must lie on one page. */
  CanPut(x: number, y: number, width: number, height: number, page = 1) {
    const top = this.rowOf(y, page);
    const end = Math.min(this.pageSize * page, this.height);
    if (x < 0 || top < 0 || x + width > this.width || top + height > end) return false;
    return this.cellsUnder(x, top, width, height).every((cell) => this.cellMap[cell] === FREE);
  }

  /** Places an item without checking whether it fits. Returns its index. */
  PlaceItem(
    id: string,
    x: number,
    y: number,
    width: number,
    height: number,
    state: number,
    count: number,
    page = 1,
  ) {
    const item = new GridItem(id, x, this.rowOf(y, page), width, height, state, count);
    const hole = this.items.indexOf(null);
    const index = hole < 0 ? this.items.length + 1 : hole + 1;
    this.items[index - 1] = item;
    this.cover(item, index);
    return index;
  }

  TakeItem(index: number) {
    const item = this.GetItemInfo(index);
    if (!item) return null;
    this.items[index - 1] = null;
    this.cover(item, FREE);
    return item;
  }

  /** The places where an item fits, row by row; it may be rotated. */
  *placesFor(width: number, height: number) {
    for (let row = 0; row < this.height; row++) {
      const page = Math.floor(row / this.pageSize) + 1;
      const y = row % this.pageSize;
      for (let x = 0; x < this.width; x++)
        for (const [w, h] of [
          [width, height],
          [height, width],
        ])
          if (this.CanPut(x, y, w, h, page)) yield { x, y, w, h, page };
    }
  }
  /** The first place where an item fits; null if there is none. */
  FindPlace(width: number, height: number) {
    return this.placesFor(width, height).next().value ?? null;
  }
  /** The items that cover some of a place's cells. */
  itemsUnder({ x, y, w, h, page }: Place) {
    const cells = this.cellsUnder(x, this.rowOf(y, page), w, h).map((cell) => this.cellMap[cell]);
    return this.items
      .filter((item) => item !== null)
      .filter((item) => cells.includes(this.items.indexOf(item) + 1));
  }
  /** The place where an item has the fewest free cells beside it, so that the room that is left stays together. */
  findTightPlace(width: number, height: number) {
    const freeBeside = ({ x, y, w, h, page }: Place) => {
      const cells = Array.from({ length: w }, (_, i) => [x + i, y - 1, x + i, y + h]);
      cells.push(...Array.from({ length: h }, (_, i) => [x - 1, y + i, x + w, y + i]));
      const isFree = (cellX: number, cellY: number) => this.GetItemIndex(cellX, cellY, page) === FREE;
      return cells.reduce(
        (sum, [x1, y1, x2, y2]) => sum + Number(isFree(x1, y1)) + Number(isFree(x2, y2)),
        0,
      );
    };
    const places = [...this.placesFor(width, height)].map((place) => ({ place, free: freeBeside(place) }));
    return places.sort((one, other) => one.free - other.free)[0]?.place ?? null;
  }
  /** Adds an item at the first place where it fits. Null if there is no room. */
  AutoAddItem(id: string, width: number, height: number, state = 1, count = 1) {
    const place = tables().item.HasKey(id) ? this.FindPlace(width, height) : null;
    if (!place) return null;
    const { x, y, w, h, page } = place;
    return this.GetItemInfo(this.PlaceItem(id, x, y, w, h, state, count, page));
  }

  /** Adds the items, largest first, since that wastes the least room. Returns those that didn't fit. */
  AutoAddItemList<Item extends GridItemRecord>(items: Item[], sortBySize = true) {
    if (sortBySize) items.sort((a, b) => b.width * b.height - a.width * a.height);
    return items.filter(
      ({ id, width, height, state, count }) => !this.AutoAddItem(id, width, height, state, count),
    );
  }

  // ---------- pages ----------

  /** Returns a copy of the page's cells. */
  GetPageMapCell(page: number) {
    return this.cellMap.slice(...this.cellsOf(page));
  }
  SetPageMapCell(page: number, cells: number[]) {
    const [from, to] = this.cellsOf(page);
    for (let i = from; i < to; i++) this.cellMap[i] = cells[i - from];
    return cells;
  }
  GetPageItemIndexList(page: number) {
    return [...new Set(this.GetPageMapCell(page).filter((cell) => cell > FREE))];
  }

  private cellsOf(page: number): [from: number, to: number] {
    const end = Math.min(page * this.pageSize, this.height);
    return [this.rowOf(0, page) * this.width, end * this.width];
  }
  private rowOf(y: number, page: number) {
    return y + (page - 1) * this.pageSize;
  }
  private cellsUnder(x: number, y: number, width: number, height: number) {
    return Array.from(
      { length: width * height },
      (_, i) => (y + Math.floor(i / width)) * this.width + x + (i % width),
    );
  }
  private cover({ posX, posY, width, height }: GridItem, index: number) {
    const cells = this.cellsUnder(posX, posY, width, height);
    for (const cell of cells) this.cellMap[cell] = index;
    this.freeCellCount += index === FREE ? cells.length : -cells.length;
  }
}
