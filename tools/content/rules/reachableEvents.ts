/** Finds events that are never called, and conditions that can never be true. */
import { EventType } from "../../../src/core/vocabulary/events";
import { SpStatKey } from "../../../src/core/vocabulary/SpStatKey";
import type { EventRow } from "../../../src/data/tables/rows";
import { compare, type Sign } from "../../../src/rules/language/compare";
import { Call, EventId, RunKey } from "../../../src/rules/words";
import { type AllTables, eventTables } from "../tableFaults";
import { conditionsIn, effectColumns, effectsIn, partsOf, sceneItems } from "./parseRules";

/** All days that a run can have; no run is longer. */
const RUN_DAYS = Array.from({ length: 200 }, (_, i) => i + 1);

/** An event row with its answers. */
export interface Card {
  row: EventRow;
  answers: EventRow[];
}
export function cardsIn(all: AllTables): Card[] {
  const cards: Card[] = [];
  for (const row of eventTables.flatMap((table) => all[table]))
    if (row.ChoiceID === "") cards.push({ row, answers: [] });
    else cards.at(-1)?.answers.push(row);
  return cards;
}

/** Whether an event comes without being called: drawn by chance, or every day. */
const comesByItself = ({ Type, everyDay }: EventRow) =>
  everyDay ||
  [EventType.Sp, EventType.Adventure, EventType.StartChoose, EventType.SaveMan].some((one) => one === Type);
const EVENT_CALLS: string[] = [Call.AddEvent, Call.PriorAddEvent, Call.ImmediateEvent, Call.DelayEvent];
const calledIn = (text: string) =>
  effectsIn(text)
    .flatMap((call) => partsOf(call, "effect"))
    .filter(({ name }) => EVENT_CALLS.includes(name))
    .flatMap(({ argument }) => argument.split(","));

/** All effect texts of these rows. */
const effectsOf = (rows: readonly object[]) =>
  rows
    .flatMap(Object.entries)
    .filter(([column, text]) => effectColumns.includes(column) && typeof text === "string")
    .map(([, text]) => text as string);

/** Ids of events that nothing calls. */
export function eventsNeverCalled(all: AllTables, cards: readonly Card[]) {
  const others = [...Object.entries(all), ["", sceneItems]].filter(
    ([table]) => !/EventData$/.test(String(table)),
  );
  const found = new Set<string>([
    ...cards.filter(({ row }) => comesByItself(row)).map(({ row }) => row.ID),
    ...all.HeroData.flatMap(({ Events }) => Events),
    ...Object.values(EventId),
    ...others.flatMap(([, rows]) => effectsOf(rows as object[]).flatMap(calledIn)),
  ]);
  // Events that a reachable event calls are reachable too. The loop also visits ids that are added while it runs.
  for (const id of found)
    for (const { row, answers } of cards.filter((card) => card.row.ID === id))
      for (const { Fun, DayEndFun } of [row, ...answers])
        for (const called of calledIn(`${Fun};${DayEndFun}`)) found.add(called);
  return cards.map(({ row }) => row.ID).filter((id) => !found.has(id));
}

/** Values that each key of the run can have; null if it can have any. */
export function possibleValues(all: AllTables) {
  const values = new Map<string, Set<unknown> | null>([[RunKey.Day, new Set(RUN_DAYS)]]);
  for (const key of [...Object.values(RunKey), ...Object.values(SpStatKey)])
    if (key !== RunKey.Day) values.set(key, null);
  const changes = [...Object.values(all), sceneItems]
    .flatMap(effectsOf)
    .flatMap(effectsIn)
    .flatMap((call) => partsOf(call, "effect"));
  for (const { name, key, sign, value } of changes) {
    if (name !== Call.Sp || values.get(key) === null || key === RunKey.Day) continue;
    const isPlain = sign === "=" && !/[($]/.test(value);
    if (isPlain) values.set(key, (values.get(key) ?? new Set<unknown>([0])).add(value));
    else if (sign) values.set(key, null);
  }
  return values;
}

/** The key whose tests contradict each other or its possible values, or null. Conditions with "||" aren't judged. */
export function impossibleKey(text: string, values: ReturnType<typeof possibleValues>) {
  if (text.includes("||")) return null;
  const tests = conditionsIn(text)
    .flatMap((call) => partsOf(call, "condition"))
    .filter(({ name, sign, value }) => name === Call.Sp && sign && sign !== "&" && !value.includes("${"));
  for (const key of new Set(tests.map((test) => test.key))) {
    const possible = values.has(key) ? values.get(key) : new Set<unknown>([0]);
    const own = tests.filter((test) => test.key === key);
    if (
      possible &&
      ![...possible].some((one) => own.every(({ sign, value }) => compare(sign as Sign, one, value)))
    )
      return key;
  }
  return null;
}
