/**
 * All that a run tells whoever shows it. The rules know no screen and no sound, and wait for nothing but answers: a run
 * that nobody watches is played all the same.
 */
import type { MainDataComponent } from "../state/MainDataComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";

export interface RunWatcher {
  // ---------- the way there ----------
  /** There is the island, or the ship, dark and empty. */
  arrives(): void;
  /** It is asked who comes along; the first one is chosen; all are there. */
  setsOut(): void;
  isOnTheWay(): void;
  lands(): void;

  // ---------- the days ----------
  begins(day: number): void;
  /** The first day since the game was opened: somebody has to show the people, and what the night looks like. */
  wakes(day: number): void;
  /** He takes the place of that number in the camp. */
  joins(unit: UnitComponent, place: number): void;
  /** The first event of the day is there; the player may look at it now. */
  dawns(day: number): void;
  opens(): void;
  /** The day is over, and nobody was asked anything when it was quiet. After the last one comes day 0. */
  darkens(next: number, isQuiet: boolean): void;
  ends(): void;
  /** Its last page has counted it. */
  isCounted(main: MainDataComponent, isPassed: boolean): void;

  // ---------- what happens ----------
  /** It is that event's turn; and the player has to answer it. */
  turnsTo(event: EventRecord): void;
  asks(event: EventRecord): void;
  /** Between these two comes true what was answered. */
  answers(event: EventRecord): void;
  settles(event: EventRecord): void;
  /** Things may have appeared on the island, or be gone. */
  changes(): void;
  looks(unit: UnitComponent, look: { clip: string; skin: string }): void;
  /** `delay` in seconds. */
  plays(sound: string, delay: number): void;
  turnsPage(): void;
  opensArea(id: string, name: string): void;
  meets(event: string, who: string, day: number): void;
}

const nothing = () => {};

/** For a run that nobody looks at. */
export const unwatched: RunWatcher = {
  arrives: nothing,
  setsOut: nothing,
  isOnTheWay: nothing,
  lands: nothing,
  begins: nothing,
  wakes: nothing,
  joins: nothing,
  dawns: nothing,
  opens: nothing,
  darkens: nothing,
  ends: nothing,
  isCounted: nothing,
  turnsTo: nothing,
  asks: nothing,
  answers: nothing,
  settles: nothing,
  changes: nothing,
  looks: nothing,
  plays: nothing,
  turnsPage: nothing,
  opensArea: nothing,
  meets: nothing,
};
