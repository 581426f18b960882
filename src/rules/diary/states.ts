/**
 * How somebody is, in the diary. What he needs today is said every morning, and first; all else when it begins, and when it
 * is over, since his face shows it anyway.
 */
import { tables } from "../data";
import { theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { textOf } from "../text/variants";
import { ManKey } from "../words";

/** Between what is told of one survivor. */
export const LINE = "\\n·";

/** How the ids of texts end for whoever needs something today, in the words of any island. */
const NEED = /_(Dry|Starved|Frozen|Grave)$/;
export const needsOf = (unit: UnitComponent) => feelingsOf(unit).some(({ id }) => NEED.test(id));

/** Each state has texts for two or three degrees of it, and others for some guests: those are the usual degree. */
const DEGREE = /_(Dry|Starved|Frozen|Grave|Better|Spent|Sad|Mad|MadWorse|madness|Merry|Grim)$/;

function feelingsOf(unit: UnitComponent) {
  const { ThirstInfo, HungerInfo, ColdInfo, HpInfo, TiredInfo, extraInfo1 } = unit;
  return Object.entries({ ThirstInfo, HungerInfo, ColdInfo, HpInfo, TiredInfo, extraInfo1 })
    .filter(([, id]) => id)
    .map(([field, id]) => ({ id, state: field + (DEGREE.exec(id)?.[1].toLowerCase() ?? "") }));
}

/** Thirst, hunger and cold come and go: only who had it badly is told to be rid of them. */
const BAD = /(dry|starved|frozen)$/;
/** What is said when somebody was in such a state, and nothing like it is left. */
const ends: [was: RegExp, like: RegExp, id: string][] = [
  [/^ThirstInfodry/, /^ThirstInfo/, "Status_ThirstOver"],
  [/^HungerInfostarved/, /^HungerInfo/, "Status_HungerOver"],
  [/^ColdInfofrozen/, /^ColdInfo/, "Status_ColdOver"],
  [/^HpInfo/, /^HpInfo/, "Status_IllOver"],
  [/^TiredInfo/, /^TiredInfo/, "Status_TiredOver"],
  [/^extraInfo1mad/, /^extraInfo1mad/, "Status_MadOver"],
  [/^extraInfo1(sad)?$/, /^extraInfo1/, "Status_SadOver"],
];

/** Whoever is ill already is told what comes next. */
const warned = (text: string, { isSick }: UnitComponent) =>
  isSick > 1 ? text.replace("就要病了", "会病得更重") : text;

/** Nobody gets better who was never said to be ill: what has made him ill was told a line before. */
const isNews = (state: string, known: string[]) =>
  !known.includes(state) && (!state.endsWith("better") || known.some((was) => was.startsWith("HpInfo")));

/** `before` was said of him already. On a morning without jokes there are plain words, and only for what he needs. */
export function stateOf(unit: UnitComponent, before: string, isQuiet: boolean) {
  const known = String(unit.sp[ManKey.KnownState] ?? "").split(",");
  const feelings = feelingsOf(unit);
  const states = feelings.map(({ state }) => state);
  const isLike = (like: RegExp) => states.some((state) => like.test(state));
  const lasting = known.filter(
    (state) => BAD.test(state) && states.some((now) => now.startsWith(state.replace(BAD, ""))),
  );
  unit.sp[ManKey.KnownState] = [...new Set([...states, ...lasting])].join();
  const say = (id: string) => EventTextFormatter.GetInfoByTarget(warned(textOf(id), unit), unit.id);
  if (isQuiet)
    return feelings
      .flatMap(({ id }) => NEED.exec(id)?.[1] ?? [])
      .map((need) => say(`Quiet_${need}`))
      .join(LINE);
  const news = feelings.filter(({ id, state }) => NEED.test(id) || isNews(state, known));
  const over = ends.filter(([was, like]) => known.some((state) => was.test(state)) && !isLike(like));
  const { HotInfo, extraInfo2 } = unit;
  const ids = [...news.map(({ id }) => id), ...over.map(([, , id]) => id), HotInfo, extraInfo2].filter(
    Boolean,
  );
  return [before, ...ids.map(say)].filter(Boolean).join(LINE);
}

/**
 * Where somebody is, and when he can be counted on again: ships don't wait. Said when he has left, and on the day before he
 * is back.
 */
export function awayLine(unit: UnitComponent) {
  const { id, OutsideDest, OutsideDay } = unit;
  const { main } = theRun();
  const days = Math.max(1, Math.ceil(OutsideDay));
  const day = `${main.day + days}`;
  const isKnown = unit.sp[ManKey.KnownState] === day;
  unit.sp[ManKey.KnownState] = day;
  if (isKnown && days > 1) return "";
  const area = tables().map.GetArea(main.chapterID, OutsideDest);
  const text = textOf(days > 1 ? "Away_Days" : "Away_Tonight").replace("第几天", `第${day}天`);
  return EventTextFormatter.GetInfoByTarget(text.replace("某处", area?.Name ?? "外面"), id);
}
