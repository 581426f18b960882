/** Puts events into the day's queue, and takes the player's answers. */

import { GameLog } from "../../core/log/GameLog";
import { ChooseType, EventTarget, EventType, OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { MiniGame_HasLinke } from "../linke";
import { nowRun, takeOne, theRun } from "../run/now";
import type { Run } from "../run/Run";
import { DealState } from "../state/EventDealComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";
import { Id } from "../words";
import type { EventCard } from "./EventCard";
import { indoorRoles, outdoorRoles } from "./roles";
import { SaveRecordFactory } from "./SaveRecordFactory";

/** Where a new event goes: to the end; behind the one that is being dealt; in front of it, to be dealt at once. */
export const AddMode = { end: 0, next: 1, now: 2 } as const;
export type AddMode = (typeof AddMode)[keyof typeof AddMode];

/** All types of mini-games hold it, and no others. */
const MINI_GAME = "游戏";

export class EventQueue {
  /** An event that may not come now is left out, unless it is forced. */
  static AddNewEvent(
    eventId: string,
    target: string,
    parentuuid = -1,
    mode: AddMode = AddMode.end,
    force = false,
  ) {
    const run = theRun();
    if (run.main.banNewEventFlag) {
      GameLog.Warn(`现在不接受新事件：${eventId}`);
      return;
    }
    const row = rowOf(eventId);
    if (!row) {
      GameLog.Warn(`没有事件 ${eventId}`);
      return;
    }
    if ((target === "" || target === OverallTarget.Main) && row.Target === EventTarget.People) {
      for (const { id } of run.people) EventQueue.AddNewEvent(eventId, id);
      return;
    }
    if (!force && !EventQueue.IsEventReady(eventId, target)) return;

    const record = SaveRecordFactory.CreatInGameEventData(eventId, target);
    record.parentuuid = parentuuid;
    record.targetType = row.Target;
    record.chooseType = row.ChooseType;
    EventQueue.FillEventChars(record);

    const { deal } = run;
    const { events, nowIndex, isDealing } = deal;
    if (mode === AddMode.end) events.push(record);
    // An effect of the event that is being dealt: it is finished first, or the two would call each other for ever.
    else if (mode === AddMode.next || isDealing) events.splice(nowIndex + 1, 0, record);
    else if (force || ConditionMgr.IsOK(row.Conditions)) {
      events.splice(nowIndex, 0, record);
      run.isOpenDeal = true;
      deal.state = DealState.start;
      run.dealEvents();
    }
  }

  static IsEventReady(eventId: string, target: string) {
    const row = rowOf(eventId);
    const { mode, cd } = theRun().main;
    return (
      row !== undefined &&
      !cd[eventId] &&
      (row.Mode.length === 0 || row.Mode.some((each) => each === mode)) &&
      ConditionMgr.IsOK(row.Conditions, target)
    );
  }

  /** Lets an event of every day wait for its turn, once for each that it is about. */
  static AddEventRuleByTargetType(card: EventCard, eventId: string) {
    const { everyDay, Type, Target } = card.eventData;
    if (!everyDay) return;
    if (Type === EventType.Unit) EventQueue.AddHeroDailyEvent(card);
    if (Type !== EventType.Daily) return;
    for (const target of targets[Target]?.(theRun()) ?? []) EventQueue.AddDailyEvent(eventId, target);
  }

  static AddDailyEvent(eventId: string, target: string) {
    const record = SaveRecordFactory.CreatInGameEventData(eventId, target);
    theRun().deal.dailyEvents.push(record);
  }

  /** For the survivors who have it as an event of their own. */
  static AddHeroDailyEvent({ eventData }: EventCard) {
    for (const { id } of theRun().people)
      for (const own of tables().hero.GetByKey(id)?.Events ?? [])
        if (own === eventData.ID) EventQueue.AddDailyEvent(own, id);
  }

  /** Draws who plays a part in the event. It is done when the event is queued, and again when it begins. */
  static FillEventChars(record: EventRecord) {
    const row = rowOf(record.id);
    if (!row) return;
    const isPlayed = record.chooseType?.includes(MINI_GAME) && MiniGame_HasLinke();

    const parent = row.Related ? EventQueue.GetEventByUUid(record.parentuuid) : null;
    if (parent) for (const role of [...indoorRoles, ...outdoorRoles]) record[role] = parent[role];
    else {
      const about = row.Target === EventTarget.People ? record.target : null;
      if (about !== null) record.item = theRun().unit(about)?.nowItem ?? "";
      const inside = drawFour(theRun().atHome).filter(Boolean);
      const outside = drawFour(theRun().outside).filter((id) => id !== about);
      // Whoever is on his way leaves with the others, or alone.
      if (row.ChooseType === ChooseType.End)
        inside.push(...outside.filter((id) => theRun().unit(id)?.isDead === 0));
      fill(record, indoorRoles, about === null ? inside : targetFirst(inside, about));
      fill(record, outdoorRoles, outside);
    }
    if (isPlayed) record.indoorChar1Id = Id.Linke;
  }

  /** The player's answer to an event of the run that is played. */
  static FinishDeal(...answer: Parameters<Run["answer"]>) {
    theRun().answer(...answer);
  }

  /**
   * Of the events that have begun; null at home. In a continued run the earlier ones stand only in the lists of their days.
   */
  static GetEventByUUid(uuid: number) {
    const run = nowRun();
    if (!run) return null;
    const isIt = (record: EventRecord) => record.uuid === uuid;
    const begun = run.deal.dealtEvents.findLast(isIt);
    return begun ?? Object.values(run.main.dayEvents).flat().findLast(isIt) ?? null;
  }

  static GetNowEventRecord() {
    return theRun().event;
  }
}

/** By the kind of target: each that an event of every day is about. */
const targets: Record<string, (run: Run) => string[]> = {
  [EventTarget.People]: ({ people }) => people.map(({ id }) => id),
  [EventTarget.Main]: () => [OverallTarget.Main],
  [EventTarget.Item]: ({ main }) => main.ware.items.map(({ id }) => id),
};

const rowOf = (eventId: string) => tables().event.GetEventCard(eventId)?.eventData;

function fill(record: EventRecord, roles: typeof indoorRoles | typeof outdoorRoles, ids: string[]) {
  roles.forEach((role, i) => {
    record[role] = ids[i] ?? "";
  });
}

function drawFour(people: readonly UnitComponent[]) {
  const left = people.map(({ id }) => id);
  return Array.from({ length: 4 }, () => takeOne(left) ?? "");
}

const targetFirst = (ids: string[], target: string) =>
  ids.includes(target) ? [target, ...ids.filter((id) => id !== target)] : ids;
