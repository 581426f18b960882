/** All that asks players something, as the events have it, with the place where it does. */
import { eventTables } from "../../content/events";
import { ChooseType } from "../../src/core/vocabulary/events";

const asking: string[] = [ChooseType.Single, ChooseType.UseItem];
const FIRST = "Map1";
/** Later visits are told under other conditions, but the island is in their names: "Daily_M3_Tap2". */
function chapterIn(id: string, conditions: string) {
  const [, number] = /_M(\d)_/.exec(id) ?? [];
  return number ? `Map${number}` : (/Sp\(ChapterID=(\w+)\)/.exec(conditions)?.[1] ?? FIRST);
}

export const stories = [eventTables.EventData, eventTables.SpEventData, eventTables.AdvEventData]
  .flat()
  .filter(({ ID, ChooseType: type }) => ID && asking.includes(type))
  .map(({ ID, Conditions }) => ({
    id: ID,
    chapter: chapterIn(ID, Conditions),
  }))
  .sort((a, b) => a.chapter.localeCompare(b.chapter, "en", { numeric: true }));
