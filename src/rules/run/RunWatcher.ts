/**
 * What a run reports to whoever displays it. The rules know no screens and no sounds, and wait only for the player's
 * answers, so a run works the same without a watcher.
 */
import type { MainDataComponent } from "../state/MainDataComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";

export interface RunWatcher {
  // ---------- before the first day ----------
  /** The island, or the ship, has to be created, without people. */
  onIslandCreated(): void;
  /** The player is going to choose who comes along. */
  onTeamChoiceStart(): void;
  /** The first companion is chosen, and the journey begins. */
  onFirstMemberChosen(): void;
  /** All companions are chosen, and the group has arrived. */
  onTeamComplete(): void;

  // ---------- the days ----------
  onDayStart(day: number): void;
  /** The first morning after the game was opened: the people and the number of the day have to be shown. */
  onFirstDayShown(day: number): void;
  /** A survivor takes the place with this number (from 0) in the camp. */
  onSurvivorAdded(unit: UnitComponent, place: number): void;
  /** The first event of the day waits, and the player may open it. */
  onEventsReady(day: number): void;
  /** The day goes on: the player has opened the events, or there are none. */
  onEventsOpened(): void;
  /**
   * The day is over. `next` is the day that follows, or 0 after the last one. On a quiet day the player had nothing to
   * answer.
   */
  onDayEnd(next: number, isQuiet: boolean): void;
  /** An event has moved the run to this day. */
  onDayShift(day: number): void;
  onRunEnd(): void;
  /** The run's result has been counted in the player's save. */
  onResultCounted(main: MainDataComponent, isPassed: boolean): void;

  // ---------- events ----------
  /** The next event is about to be dealt. */
  onEventTurn(event: EventRecord): void;
  /** The player has to answer the event. */
  onQuestion(event: EventRecord): void;
  /** The player has answered; the effects of the answer come next. */
  onAnswer(event: EventRecord): void;
  /** The effects of the answer have been applied. */
  onAnswerApplied(event: EventRecord): void;
  /** Items of the scene may have to appear or disappear. */
  onSceneChange(): void;
  /** A survivor's animation and skin change. */
  onLookChange(unit: UnitComponent, look: { clip: string; skin: string }): void;
  /** `delay` is in seconds. */
  onSound(sound: string, delay: number): void;
  /** The open diary shows its next page. */
  onPageTurn(): void;
  onAreaOpened(id: string, name: string): void;
  /** A survivor who is outside meets with an event. */
  onOutingEvent(event: string, who: string, day: number): void;
}

const noop = () => {};

/** Watcher for a run that nobody displays. */
export const noWatcher: RunWatcher = {
  onIslandCreated: noop,
  onTeamChoiceStart: noop,
  onFirstMemberChosen: noop,
  onTeamComplete: noop,
  onDayStart: noop,
  onFirstDayShown: noop,
  onSurvivorAdded: noop,
  onEventsReady: noop,
  onEventsOpened: noop,
  onDayEnd: noop,
  onDayShift: noop,
  onRunEnd: noop,
  onResultCounted: noop,
  onEventTurn: noop,
  onQuestion: noop,
  onAnswer: noop,
  onAnswerApplied: noop,
  onSceneChange: noop,
  onLookChange: noop,
  onSound: noop,
  onPageTurn: noop,
  onAreaOpened: noop,
  onOutingEvent: noop,
};
