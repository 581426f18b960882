/**
 * How somebody is, in the diary. What he needs today is said every morning, and first; all else when it has changed, since
 * his face shows it anyway.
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
const DEGREE = /_(Dry|Starved|Frozen|Grave|Better|Sad|Mad|madness|Merry|Grim)$/;

function feelingsOf(unit: UnitComponent) {
  const { ThirstInfo, HungerInfo, ColdInfo, HpInfo, extraInfo1 } = unit;
  return Object.entries({ ThirstInfo, HungerInfo, ColdInfo, HpInfo, extraInfo1 })
    .filter(([, id]) => id)
    .map(([field, id]) => ({ id, state: field + (DEGREE.exec(id)?.[1].toLowerCase() ?? "") }));
}

/** `before` was said of him already. On a morning without jokes there are plain words, and only for what he needs. */
export function stateOf(unit: UnitComponent, before: string, isQuiet: boolean) {
  const known = String(unit.sp[ManKey.KnownState] ?? "").split(",");
  const feelings = feelingsOf(unit);
  unit.sp[ManKey.KnownState] = feelings.map(({ state }) => state).join();
  const say = (id: string) => EventTextFormatter.GetInfoByTarget(textOf(id), unit.id);
  if (isQuiet)
    return feelings
      .flatMap(({ id }) => NEED.exec(id)?.[1] ?? [])
      .map((need) => say(`Quiet_${need}`))
      .join(LINE);
  const news = feelings.filter(({ id, state }) => NEED.test(id) || !known.includes(state));
  const { HotInfo, extraInfo2 } = unit;
  const ids = [...news.map(({ id }) => id), HotInfo, extraInfo2].filter(Boolean);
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
