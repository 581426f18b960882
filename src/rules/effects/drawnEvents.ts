/** Events that come by their conditions and weights, and not by their ids. */

import { GameLog } from "../../core/log/GameLog";
import { draw } from "../../core/random/draw";
import { EventTarget } from "../../core/vocabulary/events";
import type { EventRow } from "../../data/tables/rows";
import { ManSpCondition } from "../conditions/ManSpCondition";
import { tables } from "../data";
import type { EventCard } from "../events/EventCard";
import { EventQueue } from "../events/EventQueue";
import { chance, theRun } from "../run/now";
import { AdventureTag, Call, ManKey } from "../words";
import { effect } from "./effect";

/** An event, and whom it would be about. */
interface Candidate {
  row: EventRow;
  target: string;
}

/** All that may come now; those of one person, once for each who is at home. */
function readyOnes(cards: readonly EventCard[], group: string): Candidate[] {
  const people = theRun().atHome.map(({ id }) => id);
  const targets: Record<string, string[]> = { [EventTarget.Main]: [group], [EventTarget.People]: people };
  return cards
    .flatMap(({ eventData: row }) => (targets[row.Target] ?? []).map((target) => ({ row, target })))
    .filter(({ row, target }) => EventQueue.IsEventReady(row.ID, target));
}

const drawEvent = (candidates: readonly Candidate[]) =>
  draw(candidates, ({ row }) => row.EventWeight, chance);

/** `AddSpEvent()`: all encounters that come every day, and one of the others. */
export const AddSpEventFunction = effect(Call.AddSpEvent, (call) => {
  const ready = readyOnes(tables().event.GetSpEventCards(), call.target);
  const drawn = drawEvent(ready.filter(({ row }) => !row.everyDay));
  GameLog.Log("【奇遇】", drawn?.row.ID ?? "");
  const coming = ready.filter(({ row }) => row.everyDay);
  for (const { row, target } of drawn ? [...coming, drawn] : coming)
    EventQueue.AddNewEvent(row.ID, target, call.eventuuId);
});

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

  for (const { row, target } of readyOnes(tables().event.GetEndEventCards(), call.target)) {
    if (!row.everyDay) continue;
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
  const ready = tables()
    .event.GetAdvEventCards()
    .map(({ eventData: row }) => ({ row, target }))
    .filter(({ row }) => row.Tags.includes(tag) && !unit?.advEvent.some(({ id }) => id === row.ID))
    .filter(({ row }) => EventQueue.IsEventReady(row.ID, target));
  const drawn = drawEvent(ready);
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
