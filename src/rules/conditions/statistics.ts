/** How statistics are read, those of a run and those of the player: by event, by item, by the tag of an item. */
import type { SavedMap } from "../../data/save/UserData";
import { tables } from "../data";
import { remembered } from "../language/text";
import type { StatMap } from "../state/records";
import { Tag } from "../words";

/** "[e1,e2],Kill" asks only for what these events have counted; a plain name for all of them. */
export const statisticIn = remembered((text): { events: readonly string[]; name: string } => {
  const end = text.indexOf("]");
  if (end < 0) return { events: [], name: text };
  const events = text.slice(0, end).split("[")[1]?.split(",") ?? [];
  return { events, name: text.slice(end + 1).split(",")[1] ?? "" };
});

/** "AddItem_Tag_Food" is the sum of "AddItem_" and each food; null for a name without a tag. */
export function sumOverTag(name: string, read: (name: string) => unknown) {
  const [prefix, tag] = name.split(Tag);
  if (tag === undefined) return null;
  const items = tables().item.GetIDListByTags([tag]);
  return items.reduce((sum, id) => sum + Number(read(prefix + id)), 0);
}

/** A text that is no count is given as it is. */
export function readStatistic(all: StatMap, name: string, events: readonly string[]) {
  const entry = all[name];
  if (!entry || typeof entry !== "object") return entry || 0;
  return sumOf(entry, events);
}

function sumOf(counts: SavedMap<number>, events: readonly string[]) {
  const asked = events.length > 0 ? events : Object.keys(counts);
  return asked.reduce((sum, event) => sum + (counts[event] ?? 0), 0);
}
