/** Finds events that nothing brings, and conditions that can never hold. */
import { EventType } from "../../../src/core/vocabulary/events";
import { SpStatKey } from "../../../src/core/vocabulary/SpStatKey";
import type { EventRow } from "../../../src/data/tables/rows";
import { compare, type Sign } from "../../../src/rules/language/compare";
import { Call, EventId, RunKey } from "../../../src/rules/words";
import { type All, eventTables } from "../tableFaults";
import { conditionsIn, effectColumns, effectsIn, partsOf, things } from "./parts";

/** Days that a run can have; nobody lasts longer. */
const DAYS = Array.from({ length: 200 }, (_, i) => i + 1);

/** An event with its answers. */
export interface Card {
  row: EventRow;
  answers: EventRow[];
}
export function cardsIn(all: All): Card[] {
  const cards: Card[] = [];
  for (const row of eventTables.flatMap((table) => all[table]))
    if (row.ChoiceID === "") cards.push({ row, answers: [] });
    else cards.at(-1)?.answers.push(row);
  return cards;
}

/** Drawn, or there every day. */
const comesByItself = ({ Type, everyDay }: EventRow) =>
  everyDay ||
  [EventType.Sp, EventType.Adventure, EventType.StartChoose, EventType.SaveMan].some((one) => one === Type);
const bringsEvents: string[] = [Call.AddEvent, Call.PriorAddEvent, Call.ImmediateEvent, Call.DelayEvent];
const calledIn = (text: string) =>
  effectsIn(text)
    .flatMap((call) => partsOf(call, "effect"))
    .filter(({ name }) => bringsEvents.includes(name))
    .flatMap(({ argument }) => argument.split(","));

/** All effects of these rows. */
const effectsOf = (rows: readonly object[]) =>
  rows
    .flatMap(Object.entries)
    .filter(([column, text]) => effectColumns.includes(column) && typeof text === "string")
    .map(([, text]) => text as string);

/** Ids of events that nothing ever brings. */
export function neverCalled(all: All, cards: readonly Card[]) {
  const others = [...Object.entries(all), ["", things]].filter(
    ([table]) => !/EventData$/.test(String(table)),
  );
  const found = new Set<string>([
    ...cards.filter(({ row }) => comesByItself(row)).map(({ row }) => row.ID),
    ...all.HeroData.flatMap(({ Events }) => Events),
    ...Object.values(EventId),
    ...others.flatMap(([, rows]) => effectsOf(rows as object[]).flatMap(calledIn)),
  ]);
  // What a found event brings is found, too.
  for (const id of found)
    for (const { row, answers } of cards.filter((card) => card.row.ID === id))
      for (const { Fun, DayEndFun } of [row, ...answers])
        for (const called of calledIn(`${Fun};${DayEndFun}`)) found.add(called);
  return cards.map(({ row }) => row.ID).filter((id) => !found.has(id));
}

/** What values of the run can become: null for anything. */
export function reachable(all: All) {
  const values = new Map<string, Set<unknown> | null>([[RunKey.Day, new Set(DAYS)]]);
  for (const key of [...Object.values(RunKey), ...Object.values(SpStatKey)])
    if (key !== RunKey.Day) values.set(key, null);
  const changes = [...Object.values(all), things]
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

/** The key that makes a condition impossible, or null. With "||" in it nothing is claimed. */
export function impossible(text: string, values: ReturnType<typeof reachable>) {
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
