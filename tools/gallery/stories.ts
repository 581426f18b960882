/** All that asks players something, as the events have it, with the place where it does. */
import { eventTables } from "../../content/events";
import { ChooseType } from "../../src/core/vocabulary/events";
import { chapterOf } from "../play/whereabouts";

const asking: string[] = [ChooseType.Single, ChooseType.UseItem];

export const stories = [eventTables.EventData, eventTables.SpEventData, eventTables.AdvEventData]
  .flat()
  .filter(({ ID, ChooseType: type }) => ID && asking.includes(type))
  .map((row) => ({ id: row.ID, chapter: chapterOf(row) }))
  .sort((a, b) => a.chapter.localeCompare(b.chapter, "en", { numeric: true }));
