/**
 * The diary of a new day: what happened the day before, and on days that nobody has read about, and how everybody is.
 * `DayDiary()`. Lines are markup; the marks "\n" and "\p" in them are two letters each.
 */

import { GameLog } from "../../core/log/GameLog";
import { ChooseType, EventTarget, EventType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { tables } from "../data";
import { Chapter } from "../run/chapters";
import { theRun } from "../run/now";
import { ShipPart, shipSays } from "../space/ShipParts";
import type { MainDataComponent } from "../state/MainDataComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { textOf } from "../text/variants";
import { Call, EventId, NextPage } from "../words";
import { countGains } from "./dayText";
import { effect } from "./effect";

/** Of what the ship says. */
const SHIP = "#2E5A8A";
/** Between what is told of one survivor. */
const LINE = "\\n·";

/** An event, and the answer that came true. Only those with a text are told. */
interface Told {
  event: EventRecord;
  row: EventRow;
  answer: EventRow;
}
function toldOnes(events: readonly EventRecord[]) {
  return events.flatMap((event): Told[] => {
    const card = tables().event.GetEventCard(event.id);
    const answer = card?.GetChooseByID(event.choose);
    return card && answer?.Info ? [{ event, row: card.eventData, answer }] : [];
  });
}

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

function lineOf({ event, row, answer }: Told) {
  const { GetEventStr, AddBold, AutoAddCharIcon } = EventTextFormatter;
  const isIntroduced =
    row.Type === EventType.Adventure &&
    row.ChooseType !== ChooseType.Single &&
    theRun().unit(event.target)?.isDead === 0;
  // What leads on from another event has no beginning of its own.
  const start = isIntroduced ? GetEventStr(row.Info, event, false) : "";
  const text = (start && `${start}，`) + GetEventStr(answer.Info, event);
  return AutoAddCharIcon(AddBold(text, answer.Color), event, answer.ShowCharIcon);
}

const eventsOf = (main: MainDataComponent, day: number) => main.dayEvents[day] ?? [];

/** What that day's diary tells of the day before. The things in it are counted now. */
function AddOneDay(main: MainDataComponent, day: number, isSkipped = false) {
  const ofCamp = toldOnes(eventsOf(main, day - 1)).filter(isShown);
  const outings = isSkipped ? [] : theRun().people.flatMap(GetAdvInfoStr);
  const told = [...ofCamp, ...outings]
    .filter(({ row }) => !row.HideInfo)
    .sort((a, b) => b.row.DiaryLevel - a.row.DiaryLevel);
  return told.map((each) => {
    const line = lineOf(each);
    countGains(each.event);
    return line;
  });
}

/** What events of the lowest level have said of somebody. */
function GetNeedShowWithPeopleTarget(events: readonly EventRecord[], id: string) {
  return toldOnes(events.filter(({ target }) => target === id))
    .filter(({ row }) => row.DiaryLevel === 0)
    .map(({ event, answer }) => EventTextFormatter.GetEventStr(answer.Info, event))
    .join(LINE);
}

/** That, and how he feels. */
function stateOf(unit: UnitComponent, yesterday: readonly EventRecord[]) {
  const feelings = [
    { id: unit.ThirstInfo },
    { id: unit.HungerInfo },
    { id: unit.ColdInfo, between: `\\n${LINE}` },
    { id: unit.HotInfo },
    { id: unit.HpInfo },
    { id: unit.extraInfo1 },
    { id: unit.extraInfo2 },
  ];
  return feelings.reduce(
    (text, { id, between = LINE }) => {
      if (!id) return text;
      return (text && text + between) + EventTextFormatter.GetInfoByTarget(textOf(id), unit.id);
    },
    GetNeedShowWithPeopleTarget(yesterday, unit.id),
  );
}

/** Where somebody is, and when he can be counted on again: ships don't wait. */
function awayLine({ id, OutsideDest, OutsideDay }: UnitComponent) {
  const { main } = theRun();
  const area = tables().map.GetArea(main.chapterID, OutsideDest);
  const days = Math.max(1, Math.ceil(OutsideDay));
  const text = textOf(days > 1 ? "Away_Days" : "Away_Tonight").replace("第几天", `第${main.day + days}天`);
  return EventTextFormatter.GetInfoByTarget(text.replace("某处", area?.Name ?? "外面"), id);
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
  if (skipped.length > 0) main.strsSave.push(...skipped, title(day));
  else main.strsSave.unshift(title(day));
  main.strsSave.push(...AddOneDay(main, day), ...shipLines(main));

  const states = theRun()
    .people.filter(({ isOutside, isDead }) => !isOutside && !isDead)
    .map((unit) => ({ unit, text: stateOf(unit, yesterday) }))
    .filter(({ text }) => text);
  const away = theRun()
    .outside.filter(({ isDead }) => !isDead)
    .map((unit) => ({ unit, text: awayLine(unit) }));
  if (states.length + away.length > 0) main.AddStr(NextPage);
  for (const { unit, text } of [...states, ...away])
    main.AddStr(EventTextFormatter.AddCharIcon(text, [unit.id]));
});

function shipLines(main: MainDataComponent) {
  if (main.chapterID !== Chapter.space) return [];
  const lines = (["Main", ...Object.values(ShipPart)] as const)
    .map(shipSays)
    .filter(Boolean)
    .map((text) => EventTextFormatter.AddBold(text, SHIP));
  return lines.length > 0 ? [NextPage, ...lines] : [];
}
