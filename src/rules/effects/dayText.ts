/** What the diary tells of the day: `AddDailyStr()` the outcome of the event, `AddDailyStr(Daily_Weather)` a text of the tables, whose id may be worked out. */

import { countFind } from "../career";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { theRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { boldSpans } from "../text/boldSpans";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { textOf } from "../text/variants";
import { Call, NextPage } from "../words";
import { eventOf } from "./changing";
import { effect } from "./effect";

/** The event of a call, with the answer that was given to it. */
export function answeredEvent(call: FunCallRecord) {
  const event = eventOf(call);
  const card = event && tables().event.GetEventCard(event.id);
  return card ? { event, card, choice: card.GetChooseByID(event.choose) } : null;
}

/** Once for each telling: the diary counts what it tells of. Points, such as "Space_ResourcePoint*3", aren't things. */
export function countGains(event: EventRecord) {
  for (const id of event.addItemIDList) if (tables().item.HasKey(id)) countFind(id, event);
}

/** What an event has brought is told, and counted, with its own outcome, not with a text beside it. */
function outcomeOf(call: FunCallRecord) {
  const answered = answeredEvent(call);
  if (!answered) return null;
  const { event, card, choice } = answered;
  const info = call.funStr
    ? textOf(String(ConditionMgr.GetDynamicValue(call.funStr, call.target)))
    : choice?.Info;
  const isOwn = !call.funStr;
  const text = info ? EventTextFormatter.GetEventStr(info, event, isOwn) : "";
  return {
    text: boldSpans(text, (choice ?? card.eventData).Color),
    isTold: info !== undefined,
    count: () => isOwn && countGains(event),
  };
}

export const AddDailyStrFunction = effect(Call.AddDailyStr, (call) => {
  const outcome = outcomeOf(call);
  if (!outcome) return;
  theRun().main.AddStr(outcome.text);
  outcome.count();
});

/** In front of all others, on a page of its own. */
export const PriorAddDailyStrFunction = effect(Call.PriorAddDailyStr, (call) => {
  const outcome = outcomeOf(call);
  if (!outcome?.isTold) return;
  for (const line of [NextPage, outcome.text, NextPage]) theRun().main.AddStr(line, 1);
  outcome.count();
});

export const ClearDayTextFunction = effect(Call.ClearDailyStr, () => {
  theRun().main.strsSave = [];
});

/** Turns the page of the open diary. */
export const DiaryNextPageFunction = effect(Call.DiaryNextPage, () => theRun().watcher.turnsPage());
