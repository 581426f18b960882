/** All events, in the order in which the game has them: that of the day first, then what is drawn by chance. */
import type { EventRow } from "../../src/data/tables/rows";
import type { Event, EventTable } from "./author";
import { daytime } from "./day/daytime";
import { evening } from "./day/evening";
import { morning } from "./day/morning";
import { start } from "./day/start";
import { endings, endingTexts } from "./endings";
import { alone } from "./stories/alone";
import { animals } from "./stories/animals";
import { camp } from "./stories/camp";
import { checkout, checkoutTexts } from "./stories/checkout";
import { company } from "./stories/company";
import { complaint, complaintTexts } from "./stories/complaint";
import { forest } from "./stories/forest";
import { jungle } from "./stories/jungle";
import { lobby } from "./stories/lobby";
import { manager, managerTexts } from "./stories/manager";
import { outside } from "./stories/outside";
import { pirates, piratesTexts } from "./stories/pirates";
import { raft, raftTexts } from "./stories/raft";
import { resort } from "./stories/resort";
import { seafront } from "./stories/seafront";
import { staff, staffTexts } from "./stories/staff";
import { visitors } from "./stories/visitors";
import { weather } from "./stories/weather";
import { texts } from "./texts";

const events: Event[] = [
  ...start,
  ...morning,
  ...daytime,
  ...evening,
  ...camp,
  ...resort,
  ...lobby,
  ...company,
  ...animals,
  ...weather,
  ...visitors,
  ...complaint,
  ...checkout,
  ...manager,
  ...pirates,
  ...staff,
  ...raft,
  ...outside,
  ...seafront,
  ...jungle,
  ...forest,
  ...alone,
  ...endings,
];

const rowsOf = (table: EventTable): EventRow[] =>
  events.filter((event) => event.table === table).flatMap(({ rows }) => rows);

export const eventTables = {
  EventData: rowsOf("EventData"),
  SpEventData: rowsOf("SpEventData"),
  AdvEventData: rowsOf("AdvEventData"),
  EndEventData: rowsOf("EndEventData"),
  StartEventData: rowsOf("StartEventData"),
};

export const eventTexts: Record<string, string[]> = {
  ...texts,
  ...complaintTexts,
  ...checkoutTexts,
  ...managerTexts,
  ...piratesTexts,
  ...staffTexts,
  ...raftTexts,
  ...endingTexts,
};
