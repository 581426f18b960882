/** What an island with stories of its own brings along. Its rows of the day find their places in the day of all. */
import { EventType } from "../../src/core/vocabulary/events";
import type { Answer, Event } from "./author";

export interface Island {
  /** Its chapter. */
  id: `Map${number}`;
  /** Rows of its own day, by the row of the shared day behind which they stand. */
  after?: Record<string, Event[]>;
  /** Rows of the shared day that don't come here. */
  without?: string[];
  /** What comes of a shared row here, in place of what comes of it elsewhere. */
  instead?: Record<string, Answer[]>;
  /** Stories of the first island that are told here, too. */
  shares?: (story: Event) => boolean;
  stories: Event[];
  endings: Event[];
  texts: Record<string, string[]>;
}

/** What only comes when something calls it asks for no island, since that has asked already. */
const isCalled = ({ rows: [{ Type, Related }] }: Event) => Related || Type === EventType.None;

/** "&&" and "||" bind equally, so what all must hold stands last. */
export const and = (...conditions: string[]) => conditions.filter(Boolean).join("&&");

export const alsoIf =
  (condition: string) =>
  (event: Event): Event => {
    const [first, ...answers] = event.rows;
    return isCalled(event)
      ? event
      : { ...event, rows: [{ ...first, Conditions: and(first.Conditions, condition) }, ...answers] };
  };

export const only = (island: string, events: Event[]) => events.map(alsoIf(`Sp(ChapterID=${island})`));
