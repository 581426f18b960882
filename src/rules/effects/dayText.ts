/**
 * Write into the diary: `AddDailyStr()` adds the outcome of the event, `AddDailyStr(Daily_Weather)` a text from the
 * tables, whose id may be a value to evaluate.
 */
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

/** The event whose text contains the call, and the answer that was given. */
export function answeredEvent(call: FunCallRecord) {
  const event = eventOf(call);
  const card = event && tables().event.GetEventCard(event.id);
  return card ? { event, card, choice: card.GetChooseByID(event.choose) } : null;
}

/**
 * Counts the items that an event has gained. Called once, when the diary tells the event. Points such as
 * "Space_ResourcePoint*3" aren't items.
 */
export function countGains(event: EventRecord) {
  for (const id of event.addItemIDList) if (tables().item.HasKey(id)) countFind(id, event);
}

/** Text for the diary. Gained items are only listed and counted with the event's own outcome, not with other texts. */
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

/** Adds the text at the start of the diary, on a page of its own. */
export const PriorAddDailyStrFunction = effect(Call.PriorAddDailyStr, (call) => {
  const outcome = outcomeOf(call);
  if (!outcome?.isTold) return;
  for (const line of [NextPage, outcome.text, NextPage]) theRun().main.AddStr(line, 1);
  outcome.count();
});

export const ClearDayTextFunction = effect(Call.ClearDailyStr, () => {
  theRun().main.strsSave = [];
});

/** Shows the next page of the open diary. */
export const DiaryNextPageFunction = effect(Call.DiaryNextPage, () => theRun().watcher.onPageTurn());
