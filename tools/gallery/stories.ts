/** All events in which the player decides something, with their chapters. */
import { eventTables } from "../../content/events";
import { ChooseType } from "../../src/core/vocabulary/events";
import { chapterOf } from "../play/eventChapters";

const decisionTypes: string[] = [ChooseType.Single, ChooseType.UseItem];

export const stories = [eventTables.EventData, eventTables.SpEventData, eventTables.AdvEventData]
  .flat()
  .filter(({ ID, ChooseType: type }) => ID && decisionTypes.includes(type))
  .map((row) => ({ id: row.ID, chapter: chapterOf(row) }))
  .sort((a, b) => a.chapter.localeCompare(b.chapter, "en", { numeric: true }));
