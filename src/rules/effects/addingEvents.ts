/**
 * Add an event by its id: `AddEvent(Fire_Burnt)` at the end of the queue, `PriorAddEvent(…)` after the current event,
 * `ImmediateEvent(…)` at once. `AddEvent(Limei,Fire_Burnt)` sets the survivor whom the event is about, and any third
 * argument ignores the event's conditions.
 */
import { GameLog } from "../../core/log/GameLog";
import { EventType } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { tables } from "../data";
import type { EventCard } from "../events/EventCard";
import { AddMode, EventQueue } from "../events/EventQueue";
import { hourOf, isTooEarly } from "../events/hours";
import { SaveRecordFactory } from "../events/SaveRecordFactory";
import type { FunCallRecord } from "../language/FunCallRecord";
import { theRun } from "../run/now";
import type { EventRecord } from "../state/records";
import { Call, RunKey } from "../words";
import { effect } from "./effect";

/**
 * Keeps an event for later, because the queue accepts none while effects of the day's end run. `DealNewEvent` and
 * `AddEndEvent` add it.
 */
export function postponeEvent({ eventData }: EventCard, target: string, parentuuid: number) {
  const { main } = theRun();
  const record = Object.assign(SaveRecordFactory.CreatInGameEventData(eventData.ID, target), { parentuuid });
  if (eventData.Type === EventType.End) main.willAddEndEvent.push(record);
  else main.pendingEvents.push(record);
}

function partsOf({ funStr, target }: FunCallRecord) {
  const [first, id, force] = funStr.split(",");
  return id === undefined
    ? { id: first, target, force: false }
    : { id, target: first, force: Boolean(force) };
}

const eventAdder = (name: string, mode: AddMode) =>
  effect(name, (call) => {
    const { id, target, force } = partsOf(call);
    const card = tables().event.GetEventCard(id);
    if (!card) GameLog.Warn(`没有这个事件：${id}，请检查事件id是否正确`);
    else if (!theRun().deal.startDealDayEndFun)
      EventQueue.AddNewEvent(id, target, call.eventuuId, mode, force);
    else if (mode !== AddMode.now) postponeEvent(card, target, call.eventuuId);
  });

export const AddEventFunction = eventAdder(Call.AddEvent, AddMode.end);
export const PriorAddEventFunction = eventAdder(Call.PriorAddEvent, AddMode.next);
export const ImmediateEventFunction = eventAdder(Call.ImmediateEvent, AddMode.now);

/** Events from this weight on are important right now. */
const URGENT_WEIGHT = 100;
export const isUrgent = ({ EventWeight }: EventRow) => EventWeight >= URGENT_WEIGHT;

const rowOf = ({ id }: EventRecord) => tables().event.GetEventCard(id)?.eventData;
const isForLater = (event: EventRecord) => {
  const row = rowOf(event);
  const isQuietDay = Number(theRun().main.sp[RunKey.Mourning]) > 0;
  return row !== undefined && (isTooEarly(row) || (isQuietDay && !isUrgent(row)));
};
const hourOfEvent = (event: EventRecord) => {
  const row = rowOf(event);
  return row ? hourOf(row) : 0;
};

/**
 * `DealNewEvent()`: adds the postponed events to the queue, sorted by hour. Those of the evening keep waiting until
 * evening, and on the day after a death all that aren't urgent.
 */
export const DealNewEventFunction = effect(Call.DealNewEvent, ({ eventuuId }) => {
  const { main } = theRun();
  const waiting = main.pendingEvents
    .filter((event) => !isForLater(event))
    .sort((a, b) => hourOfEvent(a) - hourOfEvent(b));
  main.pendingEvents = main.pendingEvents.filter(isForLater);
  for (const { id, target } of waiting) {
    GameLog.Log("【尝试触发预存事件】", id);
    EventQueue.AddNewEvent(id, target, eventuuId);
  }
});
