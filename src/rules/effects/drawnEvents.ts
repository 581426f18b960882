/** Events that come by their conditions and weights, and not by their ids. */

import { GameLog } from "../../core/log/GameLog";
import { takeAllDrawn } from "../../core/random/draw";
import { EventTarget, OverallTarget } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { ManSpCondition } from "../conditions/ManSpCondition";
import { StatGlobalCondition } from "../conditions/StatGlobalCondition";
import { tables } from "../data";
import { isResting } from "../events/acquaintances";
import type { EventCard } from "../events/EventCard";
import { EventQueue } from "../events/EventQueue";
import { isTooEarly } from "../events/hours";
import { chance, theRun } from "../run/now";
import { AdventureTag, Call, ManKey, StatKey } from "../words";
import { setAside } from "./addingEvents";
import { effect } from "./effect";

/** An event, and whom it would be about. */
interface Candidate {
  row: EventRow;
  target: string;
}

/** Those of one person, once for each who is at home. */
function candidatesOf(cards: readonly EventCard[], group: string): Candidate[] {
  const people = theRun().atHome.map(({ id }) => id);
  const targets: Record<string, string[]> = { [EventTarget.Main]: [group], [EventTarget.People]: people };
  return cards.flatMap(({ eventData: row }) =>
    (targets[row.Target] ?? []).map((target) => ({ row, target })),
  );
}

/** The weight of most events. */
const USUAL = 10;
/** Over all runs of the player. What has twice the weight may be told twice as often, before it counts as known as well. */
const timesTold = ({ row }: Candidate) =>
  Number(StatGlobalCondition.GetStatGlobalByID([row.ID], StatKey.Told)) /
  Math.max(1, row.EventWeight / USUAL);
const isReady = ({ row, target }: Candidate) => !isResting(row) && EventQueue.IsEventReady(row.ID, target);

/** From this weight on an event has a reason to come just now. */
const URGENT = 100;
/** In the camp all others stand for each other: what the player knows waits while there is something new. */
const inCamp = ({ EventWeight }: EventRow) => (EventWeight < URGENT ? 0 : EventWeight);
/** Outside they don't, or it would change how much is found. */
const outside = ({ EventWeight }: EventRow) => EventWeight;

/**
 * One that may come now, by weight; of those with the same rank, one that the player has met least. Whether it may come
 * is only asked of who was drawn, since that takes time.
 */
function drawEvent(candidates: readonly Candidate[], rank: typeof inCamp) {
  const left = candidates.filter(({ row }) => row.EventWeight > 0);
  for (const drawn of takeAllDrawn(left, ({ row }) => row.EventWeight, chance))
    if (isReady(drawn)) return leastKnown(drawn, left, rank);
  return null;
}

function leastKnown(drawn: Candidate, others: readonly Candidate[], rank: typeof inCamp) {
  const told = timesTold(drawn);
  if (told === 0) return drawn;
  const better = others
    .filter(({ row }) => rank(row) === rank(drawn.row))
    .map((one) => ({ one, told: timesTold(one), order: -Math.log(chance()) / one.row.EventWeight }))
    .filter((each) => each.told < told)
    .sort((a, b) => a.told - b.told || a.order - b.order);
  return better.find(({ one }) => isReady(one))?.one ?? drawn;
}

/** `AddSpEvent()`: all encounters that come every day, and one of the others. Some wait for the evening. */
export const AddSpEventFunction = effect(Call.AddSpEvent, (call) => {
  const waits = ({ row }: Candidate) => theRun().main.pendingEvents.some(({ id }) => id === row.ID);
  const all = candidatesOf(tables().event.GetSpEventCards(), call.target).filter((one) => !waits(one));
  const coming = all.filter(({ row }) => row.everyDay).filter(isReady);
  const drawn = drawEvent(
    all.filter(({ row }) => !row.everyDay),
    inCamp,
  );
  GameLog.Log("【奇遇】", drawn?.row.ID ?? "");
  for (const { row, target } of drawn ? [...coming, drawn] : coming) {
    const card = isTooEarly(row) && tables().event.GetEventCard(row.ID);
    if (card) setAside(card, target, call.eventuuId);
    else EventQueue.AddNewEvent(row.ID, target, call.eventuuId);
  }
});

const reachedEndings = (target: string) =>
  candidatesOf(tables().event.GetEndEventCards(), target)
    .filter(({ row }) => row.everyDay)
    .filter(isReady);
/** No other day comes, whatever the evening may bring. */
export const isLastEvening = () =>
  theRun().main.willAddEndEvent.length > 0 || reachedEndings(OverallTarget.Main).length > 0;

/** `AddEndEvent()`: endings that are reached, and the first of those that were set aside. Nothing else comes today. */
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

/** Of an outing: a find or a story, as it was set, or by chance. */
function tagFor(target: string) {
  const set = Number(ManSpCondition.GetValue(target, ManKey.AdvTag));
  if (set === 1 || set === 2) return set === 1 ? AdventureTag.Find : AdventureTag.Story;
  return chance() < 0.7 ? AdventureTag.Find : AdventureTag.Story;
}

/** `AdventureEvent()`: something happens to who is outside, and nothing twice on one outing. */
export const AdventureEventFunction = effect(Call.AdventureEvent, ({ target, eventuuId }) => {
  const tag = tagFor(target);
  const unit = theRun().unit(target);
  const candidates = tables()
    .event.GetAdvEventCards()
    .map(({ eventData: row }) => ({ row, target }))
    .filter(({ row }) => row.Tags.includes(tag) && !unit?.advEvent.some(({ id }) => id === row.ID));
  const drawn = drawEvent(candidates, outside);
  if (!drawn) {
    GameLog.Warn("没有可以触发的探险事件", tag);
    return;
  }
  GameLog.Log("【探险】", drawn.row.ID);
  if (!unit || unit.isDead) return;
  EventQueue.AddNewEvent(drawn.row.ID, target, eventuuId);
  const { watcher, main } = theRun();
  watcher.meets(drawn.row.ID, target, main.day);
});
