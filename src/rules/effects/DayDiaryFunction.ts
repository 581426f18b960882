/**
 * The diary of a new day: what somebody needs today, what happened the day before, and on days that nobody has read about,
 * and how everybody is. `DayDiary()`. Lines are markup; the marks "\n" and "\p" in them are two letters each.
 */

import { GameLog } from "../../core/log/GameLog";
import { EventTarget, EventType } from "../../core/vocabulary/events";
import { isMourning, quietLines } from "../diary/farewell";
import { entriesOf } from "../diary/homecoming";
import { awayLine, LINE, needsOf, stateOf } from "../diary/states";
import { type Told, toldOnes } from "../diary/told";
import { Chapter } from "../run/chapters";
import { theRun } from "../run/now";
import { ShipPart, shipSays } from "../space/ShipParts";
import type { MainDataComponent } from "../state/MainDataComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { Call, EventId, NextPage } from "../words";
import { countGains } from "./dayText";
import { effect } from "./effect";

/** Of what the ship says. */
const SHIP = "#2E5A8A";

/** Who is away, or dead, tells nothing of the camp; but how he came home, or died, is told. */
function isShown({ event, row }: Told) {
  if (row.Type === EventType.Adventure || row.DiaryLevel <= 0) return false;
  const unit = row.Target === EventTarget.People ? theRun().unit(event.target) : null;
  const isGone = unit !== null && (unit.isAdventure > 0 || unit.isDead > 0);
  return !isGone || event.id === EventId.OutSideDeal || event.id.includes(EventId.Status_Dead);
}

/** Outings are told when somebody is back, or won't come back: then the last thing that happened to him. */
function GetAdvInfoStr(unit: UnitComponent) {
  const isLost = unit.isDead > 0 && !unit.isAdventure;
  const told = unit.isOutside ? toldOnes(isLost ? unit.advEvent.slice(-1) : []) : toldOnes(unit.advEvent);
  if (isLost) unit.advEvent = [];
  return told;
}

const eventsOf = (main: MainDataComponent, day: number) => main.dayEvents[day] ?? [];

/** What that day's diary tells of the day before. The things in it are counted now. */
function AddOneDay(main: MainDataComponent, day: number, isSkipped = false) {
  const events = eventsOf(main, day - 1);
  const outings = isSkipped ? [] : theRun().people.flatMap(GetAdvInfoStr);
  const told = [...toldOnes(events).filter(isShown), ...outings].filter(({ row }) => !row.HideInfo);
  const lines = isMourning(events)
    ? quietLines(told)
    : entriesOf(told)
        .sort((a, b) => b.level - a.level)
        .map(({ line }) => line());
  for (const { event } of told) countGains(event);
  return lines;
}

/** What events of the lowest level have said of somebody. */
function GetNeedShowWithPeopleTarget(events: readonly EventRecord[], id: string) {
  return toldOnes(events.filter(({ target }) => target === id))
    .filter(({ row }) => row.DiaryLevel === 0)
    .map(({ event, answer }) => EventTextFormatter.GetEventStr(answer.Info, event))
    .join(LINE);
}

/** Of everybody at home who has something to tell. */
function statesOf(yesterday: readonly EventRecord[]) {
  const isQuiet = isMourning(yesterday);
  return theRun().atHome.map((unit) => {
    const before = isQuiet ? "" : GetNeedShowWithPeopleTarget(yesterday, unit.id);
    return { unit, isUrgent: needsOf(unit), text: stateOf(unit, before, isQuiet) };
  });
}

export const DayDiaryFunction = effect(Call.DayDiary, () => {
  const { main } = theRun();
  const { day, skipDay } = main;
  const yesterday = eventsOf(main, day - 1);
  if (skipDay.length > 0 || toldOnes(yesterday).some(isShown)) main.strsSave = [];

  const title = EventTextFormatter.DayTitle;
  const skipped = skipDay.flatMap((each) => {
    GameLog.Log("跳过的日子", each);
    const lines = AddOneDay(main, each, true);
    return lines.length > 0 ? [title(each), ...lines] : [];
  });
  main.skipDay = [];
  const states = statesOf(yesterday);
  const away = theRun()
    .outside.filter(({ isDead }) => !isDead)
    .map((unit) => ({ unit, isUrgent: false, text: awayLine(unit) }));
  const about = (isUrgent: boolean) =>
    [...states, ...away]
      .filter((one) => one.text && one.isUrgent === isUrgent)
      .map(({ unit, text }) => EventTextFormatter.AddCharIcon(text, [unit.id]));
  // Whoever has died comes before the needs of those who live.
  const isQuiet = isMourning(yesterday);
  const [needs, today] = [about(true), AddOneDay(main, day)];
  const begin = [title(day), ...(isQuiet ? [] : needs)];
  if (skipped.length > 0) main.strsSave.push(...skipped, ...begin);
  else main.strsSave.unshift(...begin);
  main.strsSave.push(...today, ...(isQuiet ? needs : shipLines(main)));
  const others = about(false);
  for (const line of others.length > 0 ? [NextPage, ...others] : []) main.AddStr(line);
});

function shipLines(main: MainDataComponent) {
  if (main.chapterID !== Chapter.space) return [];
  const lines = (["Main", ...Object.values(ShipPart)] as const)
    .map(shipSays)
    .filter(Boolean)
    .map((text) => EventTextFormatter.AddBold(text, SHIP));
  return lines.length > 0 ? [NextPage, ...lines] : [];
}
