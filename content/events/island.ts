/** What an island with its own stories is made of (`Island`), and helpers that limit events to an island. */
import { EventType } from "../../src/core/vocabulary/events";
import type { Answer, Event } from "./author";
import type { IslandWords } from "./day/islandWords";

export interface Island {
  /** Chapter of the island. */
  id: `Map${number}`;
  /** Rules of the island's own day; each list is inserted behind the shared rule whose id is its key. */
  after?: Record<string, Event[]>;
  /** Ids of shared rules that don't run here. */
  without?: string[];
  /** Outcomes that replace those of a shared rule here, by its id. */
  instead?: Record<string, Answer[]>;
  /** Whether a story of the first island is told here, too. */
  shares?: (story: Event) => boolean;
  stories: Event[];
  endings: Event[];
  words?: IslandWords;
  texts: Record<string, string[]>;
}

/** Events that are called by others need no condition for the island: the caller has checked it. */
const isCalled = ({ rows: [{ Type, Related }] }: Event) => Related || Type === EventType.None;

/**
 * Joins conditions with "&&". "&&" and "||" bind equally and are read from left to right, so a condition that must
 * always hold has to stand last.
 */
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
