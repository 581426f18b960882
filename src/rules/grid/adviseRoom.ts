/** Finds out how the player can make room in a full store, with as few steps and as little loss as possible. */
import { gridOf } from "./bags";
import type { GridBag } from "./GridBag";
import type { GridItem } from "./GridItem";
import { byNeed, isNeeded, isSupply, needRank, spareIds } from "./needRank";

/** Two little things make room for a bottle. Only a supply is worth that many. */
const MAX_THROWN = 2;

export interface RoomAdvice {
  /** The item of the bag that has no room. */
  missed: GridItem;
  /** The item of the store that has to be put elsewhere, or else thrown away; null if all there is needed more. */
  item: GridItem | null;
  isMove: boolean;
}

/**
 * Advice for the most needed item in the bag for which something can go, or else for the most needed one; null if none is needed.
 * `there` are the ids of all stored items, and those to `keep` are never thrown away.
 */
export function adviseRoom(
  bag: GridBag,
  store: GridBag,
  there: readonly string[],
  keep: readonly string[],
): RoomAdvice | null {
  const left = bag.items.filter((item) => item !== null).filter((item) => isNeeded(item, there));
  const needed = byNeed(left, there);
  for (const missed of needed) {
    const inTheWay = itemInTheWay(missed, store);
    const rank = needRank(missed, there);
    const item =
      inTheWay ?? itemToThrow(missed, store, spareIds(store, rank, keep), isSupply(rank) ? MAX_THROWN : 1);
    if (item) return { missed, item, isMove: item === inTheWay };
  }
  return needed.length > 0 ? { missed: needed[0], item: null, isMove: false } : null;
}

/** The smallest item that only has to be put elsewhere to make room; null if that isn't enough. */
function itemInTheWay(missed: GridItem, store: GridBag) {
  const things = store.items.filter((item) => item !== null);
  things.sort((a, b) => a.width * a.height - b.width * b.height);
  const fits = (thing: GridItem) => without([thing], store).AutoAddItemList([missed, thing]).length === 0;
  return things.find(fits) ?? null;
}

/**
 * The item to throw away, so that the missed one fits where it lay. If no single one is large enough, the first of as few as
 * possible, but `most` at most. Null if the items that can be `spare`d, with the least needed first, aren't enough.
 */
function itemToThrow(missed: GridItem, store: GridBag, spare: readonly string[], most: number) {
  const things = store.items.filter((item) => item !== null && spare.includes(item.id));
  const places = [...without(things, store).placesFor(missed.width, missed.height)];
  const ways = places
    .map((place) => store.itemsUnder(place))
    .filter((items) => items.length <= most)
    .map((items) => ({ items, loss: lossOf(items, spare) }));
  const [best] = ways.sort((one, other) => one.loss - other.loss);
  return best?.loss < Number.POSITIVE_INFINITY ? best.items[0] : null;
}
/** Any item weighs more than the choice between two. Infinite if one of them can't be spared. */
function lossOf(items: readonly GridItem[], spare: readonly string[]) {
  const left: (string | null)[] = [...spare];
  return items.reduce((loss, { id }) => {
    const at = left.indexOf(id);
    left[at] = null;
    return at < 0 ? Number.POSITIVE_INFINITY : loss + spare.length + at;
  }, 0);
}

function without(things: readonly (GridItem | null)[], store: GridBag) {
  const { items, ...cells } = store.ToJson();
  return gridOf(
    { ...cells, items: items.filter((item) => !things.some((thing) => thing === item)) },
    store.pageSize,
  );
}
