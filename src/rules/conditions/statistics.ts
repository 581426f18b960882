/** Reads statistics of a run or of the player: by event, by item, or by the tag of an item. */
import type { SavedMap } from "../../data/save/UserData";
import { tables } from "../data";
import { memoize } from "../language/text";
import type { StatMap } from "../state/records";
import { Tag } from "../words";

/** Parses "[e1,e2],Kill", which asks only for the counts from these events; a plain name asks for all. */
export const parseStatistic = memoize((text): { events: readonly string[]; name: string } => {
  const end = text.indexOf("]");
  if (end < 0) return { events: [], name: text };
  const events = text.slice(0, end).split("[")[1]?.split(",") ?? [];
  return { events, name: text.slice(end + 1).split(",")[1] ?? "" };
});

/** The value of "AddItem_Tag_Food" is the sum of "AddItem_" for each food. Null for a name without a tag. */
export function sumOverTag(name: string, read: (name: string) => unknown) {
  const [prefix, tag] = name.split(Tag);
  if (tag === undefined) return null;
  const items = tables().item.GetIDListByTags([tag]);
  return items.reduce((sum, id) => sum + Number(read(prefix + id)), 0);
}

/** The count of a statistic, or its plain value if it isn't a count. */
export function readStatistic(all: StatMap, name: string, events: readonly string[]) {
  const entry = all[name];
  if (!entry || typeof entry !== "object") return entry || 0;
  return sumOf(entry, events);
}

function sumOf(counts: SavedMap<number>, events: readonly string[]) {
  const asked = events.length > 0 ? events : Object.keys(counts);
  return asked.reduce((sum, event) => sum + (counts[event] ?? 0), 0);
}
