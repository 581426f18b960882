/** Adds events that are drawn by their conditions and weights, rather than named by id. */
import { GameLog } from "../../core/log/GameLog";
import { takeAllWeighted } from "../../core/random/drawWeighted";
import { EventTarget, OverallTarget } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { ManSpCondition } from "../conditions/ManSpCondition";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { wasMetRecently } from "../events/acquaintances";
import type { EventCard } from "../events/EventCard";
import { EventQueue } from "../events/EventQueue";
import { isTooEarly } from "../events/hours";
import { nextRandom, theRun } from "../run/now";
import { AdventureTag, Call, ManKey, StatKey } from "../words";
import { isUrgent, postponeEvent } from "./addingEvents";
import { effect } from "./effect";

/** An event, and the id of its possible target. */
interface Candidate {
  row: EventRow;
  target: string;
}

/** Events with their possible targets: an event about one person is listed once for each survivor at home. */
function candidatesOf(cards: readonly EventCard[], group: string): Candidate[] {
  const people = theRun().atHome.map(({ id }) => id);
  const targets: Record<string, string[]> = { [EventTarget.Main]: [group], [EventTarget.People]: people };
  return cards.flatMap(({ eventData: row }) =>
    (targets[row.Target] ?? []).map((target) => ({ row, target })),
  );
}

/** Weight of most events. */
const USUAL_WEIGHT = 10;
/**
 * How often the player has been told the event in all runs, relative to its weight: an event with twice the usual weight
 * may come twice as often.
 */
const timesTold = ({ row }: Candidate) =>
  Number(StatGlobalCondition.GetStatGlobalByID([row.ID], StatKey.Told)) /
  Math.max(1, row.EventWeight / USUAL_WEIGHT);
const isReady = ({ row, target }: Candidate) =>
  !wasMetRecently(row) && EventQueue.IsEventReady(row.ID, target);

/** In the camp all events that aren't urgent have the same rank, so that unknown ones come before known ones. */
const campRank = (row: EventRow) => (isUrgent(row) ? row.EventWeight : 0);
/** On an outing each weight is a rank of its own; otherwise the amount of finds would change. */
const outingRank = ({ EventWeight }: EventRow) => EventWeight;

/**
 * Draws an event by weight, and then takes the least known event of the same rank. Conditions are only checked for drawn
 * events, since that takes time.
 */
function drawEvent(candidates: readonly Candidate[], rank: typeof campRank) {
  const left = candidates.filter(({ row }) => row.EventWeight > 0);
  for (const drawn of takeAllWeighted(left, ({ row }) => row.EventWeight, nextRandom))
    if (isReady(drawn)) return leastKnown(drawn, left, rank);
  return null;
}

function leastKnown(drawn: Candidate, others: readonly Candidate[], rank: typeof campRank) {
  const told = timesTold(drawn);
  if (told === 0) return drawn;
  const better = others
    .filter(({ row }) => rank(row) === rank(drawn.row))
    .map((one) => ({ one, told: timesTold(one), order: -Math.log(nextRandom()) / one.row.EventWeight }))
    .filter((each) => each.told < told)
    .sort((a, b) => a.told - b.told || a.order - b.order);
  return better.find(({ one }) => isReady(one))?.one ?? drawn;
}

/**
 * `AddSpEvent()`: adds all daily encounters and one random other, the most important first. Encounters of the evening are
 * postponed.
 */
export const AddSpEventFunction = effect(Call.AddSpEvent, (call) => {
  const isPostponed = ({ row }: Candidate) => theRun().main.pendingEvents.some(({ id }) => id === row.ID);
  const all = candidatesOf(tables().event.GetSpEventCards(), call.target).filter((one) => !isPostponed(one));
  const coming = all.filter(({ row }) => row.everyDay).filter(isReady);
  const drawn = drawEvent(
    all.filter(({ row }) => !row.everyDay),
    campRank,
  );
  GameLog.Log("【奇遇】", drawn?.row.ID ?? "");
  const added = drawn ? [...coming, drawn] : coming;
  for (const { row, target } of added.sort((a, b) => b.row.EventWeight - a.row.EventWeight)) {
    const card = isTooEarly(row) && tables().event.GetEventCard(row.ID);
    if (card) postponeEvent(card, target, call.eventuuId);
    else EventQueue.AddNewEvent(row.ID, target, call.eventuuId);
  }
});

const reachedEndings = (target: string) =>
  candidatesOf(tables().event.GetEndEventCards(), target)
    .filter(({ row }) => row.everyDay)
    .filter(isReady);
/** Whether an ending has been reached, so that no other day follows. */
export const isLastEvening = () =>
  theRun().main.willAddEndEvent.length > 0 || reachedEndings(OverallTarget.Main).length > 0;

/**
 * `AddEndEvent()`: adds the endings that have been reached, and the first postponed one. The remaining daily events are
 * dropped.
 */
export const AddEndEventFunction = effect(Call.AddEndEvent, (call) => {
  const { main, deal } = theRun();
  GameLog.Log("【检查结局】");
  const end = (id: string, target: string) => {
    deal.dailyEvents = [];
    EventQueue.AddNewEvent(id, target, call.eventuuId);
  };
  const show = ({ ID, ChooseIcon, Choose }: EventRow) =>
    Object.assign(main, { endEventID: ID, endEventBgRes: ChooseIcon, endEventTextRes: Choose });

  for (const { row, target } of reachedEndings(call.target)) {
    if (row.Target === EventTarget.People) show(row);
    end(row.ID, target);
  }
  const [first] = main.willAddEndEvent;
  if (!first) return;
  end(first.id, first.target);
  const row = tables().event.Get(first.id);
  if (row) show(row);
});

/** Kind of the next event on an outing: a find or a story, as set by `AdvTag`, or at random. */
function tagFor(target: string) {
  const set = Number(ManSpCondition.GetValue(target, ManKey.AdvTag));
  if (set === 1 || set === 2) return set === 1 ? AdventureTag.Find : AdventureTag.Story;
  return nextRandom() < 0.7 ? AdventureTag.Find : AdventureTag.Story;
}

/** `AdventureEvent()`: adds a random event for a survivor on an outing. No event comes twice on one outing. */
export const AdventureEventFunction = effect(Call.AdventureEvent, ({ target, eventuuId }) => {
  const tag = tagFor(target);
  const unit = theRun().unit(target);
  const candidates = tables()
    .event.GetAdvEventCards()
    .map(({ eventData: row }) => ({ row, target }))
    .filter(({ row }) => row.Tags.includes(tag) && !unit?.advEvent.some(({ id }) => id === row.ID));
  const drawn = drawEvent(candidates, outingRank);
  if (!drawn) {
    GameLog.Warn("没有可以触发的探险事件", tag);
    return;
  }
  GameLog.Log("【探险】", drawn.row.ID);
  if (!unit || unit.isDead) return;
  EventQueue.AddNewEvent(drawn.row.ID, target, eventuuId);
  const { watcher, main } = theRun();
  watcher.onOutingEvent(drawn.row.ID, target, main.day);
});
