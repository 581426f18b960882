/** How much a thing is needed: that decides what is put away first, and what can go where there is no room. */
import type { GridItemRecord } from "../../core/vocabulary/records";
import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../data";
import { ItemTag } from "../words";
import type { GridBag } from "./GridBag";

/** What keeps people going, and how long one of each lasts: who has three meals needs the first medicine, not the second. */
const urgent: readonly (readonly [tag: string, days: number])[] = [
  [ItemTag.Drink, 1],
  [ItemTag.Medicine, 3],
  [ItemTag.Food, 1],
];
/** Then comes the first of what somebody will ask for, then what nobody has yet, then one more of what is there. */
const [ASKED_FOR, NEW, MORE] = [1000, 2000, 3000];

type Thing = Pick<GridItemRecord, "id" | "width" | "height">;

/** The less, the more a thing is needed beside what is there. What is asked for comes by its size, so that more of it has room. */
export function needs({ id, width, height }: Thing, there: readonly string[]) {
  const row = tables().item.Get(id);
  const place = urgent.findIndex(([tag]) => row?.Tags.includes(tag));
  if (place < 0) return there.includes(id) ? MORE : row && isAskedFor(row) ? ASKED_FOR + width * height : NEW;
  const [tag, days] = urgent[place];
  const stock = there.filter((other) => tables().item.Get(other)?.Tags.includes(tag));
  return stock.length * days + place / urgent.length;
}
/** A story begins with it, or has an answer that needs it; or it is given once, and never found. */
const isAskedFor = ({ ID, DropWeight }: ItemRow) => DropWeight === 0 || tables().event.asksFor.has(ID);

export const isMissed = (thing: Thing, there: readonly string[]) => needs(thing, there) < NEW;
export const isAwaited = (thing: Thing, there: readonly string[]) =>
  isMissed(thing, there) && needs(thing, there) >= ASKED_FOR;
/** What can be done without; null where everything is needed. */
export function unneeded(place: GridBag) {
  const things = place.items.filter((item) => item !== null);
  const ranks = things.map((thing) => {
    const others = things.filter((other) => other !== thing);
    return needs(
      thing,
      others.map(({ id }) => id),
    );
  });
  const most = Math.max(...ranks);
  return most < NEW ? null : (things[ranks.indexOf(most)] ?? null);
}
