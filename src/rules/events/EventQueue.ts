/** Adds events to the day's queue, and passes on the player's answers. */
import { GameLog } from "../../core/log/GameLog";
import { ChooseType, EventTarget, EventType, OverallTarget } from "../../core/vocabulary/events";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { MiniGame_HasLinke } from "../linke";
import { nowRun, takeRandom, theRun } from "../run/now";
import type { Run } from "../run/Run";
import { DealState } from "../state/EventDealComponent";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";
import { Id } from "../words";
import type { EventCard } from "./EventCard";
import { indoorRoles, outdoorRoles } from "./roles";
import { SaveRecordFactory } from "./SaveRecordFactory";

/** Position of a new event: at the end of the queue, after the current event, or before it, to be dealt at once. */
export const AddMode = { end: 0, next: 1, now: 2 } as const;
export type AddMode = (typeof AddMode)[keyof typeof AddMode];

/** Part of the type names of all mini-games, and of no other type. */
const MINI_GAME = "游戏";

export class EventQueue {
  /** Adds an event if its conditions hold, or in any case with `force`. */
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
    // Effects of the current event can't interrupt it; otherwise two events could add each other endlessly.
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

  /** Adds a daily event to the waiting ones, once for each of its targets. */
  static AddEventRuleByTargetType(card: EventCard, eventId: string) {
    const { everyDay, Type, Target } = card.eventData;
    if (!everyDay) return;
    if (Type === EventType.Unit) EventQueue.AddHeroDailyEvent(card);
    if (Type !== EventType.Daily) return;
    for (const target of targetsByKind[Target]?.(theRun()) ?? []) EventQueue.AddDailyEvent(eventId, target);
  }

  static AddDailyEvent(eventId: string, target: string) {
    const record = SaveRecordFactory.CreatInGameEventData(eventId, target);
    theRun().deal.dailyEvents.push(record);
  }

  /** Adds the event for the survivors whose hero lists it as his own. */
  static AddHeroDailyEvent({ eventData }: EventCard) {
    for (const { id } of theRun().people)
      for (const own of tables().hero.GetByKey(id)?.Events ?? [])
        if (own === eventData.ID) EventQueue.AddDailyEvent(own, id);
  }

  /** Draws the survivors who take part in the event. This happens when the event is queued, and again when it begins. */
  static FillEventChars(record: EventRecord) {
    const row = rowOf(record.id);
    if (!row) return;
    const isPlayedByLinke = record.chooseType?.includes(MINI_GAME) && MiniGame_HasLinke();

    const parent = row.Related ? EventQueue.GetEventByUUid(record.parentuuid) : null;
    if (parent) for (const role of [...indoorRoles, ...outdoorRoles]) record[role] = parent[role];
    else {
      const about = row.Target === EventTarget.People ? record.target : null;
      if (about !== null) record.item = theRun().unit(about)?.nowItem ?? "";
      const inside = drawFourIds(theRun().atHome).filter(Boolean);
      const outside = drawFourIds(theRun().outside).filter((id) => id !== about);
      // At the end, people on an outing take part as well.
      if (row.ChooseType === ChooseType.End)
        inside.push(...outside.filter((id) => theRun().unit(id)?.isDead === 0));
      fillRoles(record, indoorRoles, about === null ? inside : targetFirst(inside, about));
      fillRoles(record, outdoorRoles, outside);
    }
    if (isPlayedByLinke) record.indoorChar1Id = Id.Linke;
  }

  /** Asks the current event again, with the answers that are possible now. */
  static AskAgain() {
    const deal = nowRun()?.deal;
    if (deal) deal.state = DealState.start;
  }
  /** Answers an event of the current run. */
  static FinishDeal(...answer: Parameters<Run["answer"]>) {
    theRun().answer(...answer);
  }

  /**
   * Finds an event that has begun; null at home. After a run was loaded, its earlier events are only in the lists of
   * their days.
   */
  static GetEventByUUid(uuid: number) {
    const run = nowRun();
    if (!run) return null;
    const hasThisId = (record: EventRecord) => record.uuid === uuid;
    const begun = run.deal.dealtEvents.findLast(hasThisId);
    return begun ?? Object.values(run.main.dayEvents).flat().findLast(hasThisId) ?? null;
  }

  static GetNowEventRecord() {
    return theRun().event;
  }
}

/** Ids that a daily event is added for, by its kind of target. */
const targetsByKind: Record<string, (run: Run) => string[]> = {
  [EventTarget.People]: ({ people }) => people.map(({ id }) => id),
  [EventTarget.Main]: () => [OverallTarget.Main],
  [EventTarget.Item]: ({ main }) => main.ware.items.map(({ id }) => id),
};

const rowOf = (eventId: string) => tables().event.GetEventCard(eventId)?.eventData;

function fillRoles(record: EventRecord, roles: typeof indoorRoles | typeof outdoorRoles, ids: string[]) {
  roles.forEach((role, i) => {
    record[role] = ids[i] ?? "";
  });
}

function drawFourIds(people: readonly UnitComponent[]) {
  const left = people.map(({ id }) => id);
  return Array.from({ length: 4 }, () => takeRandom(left) ?? "");
}

const targetFirst = (ids: string[], target: string) =>
  ids.includes(target) ? [target, ...ids.filter((id) => id !== target)] : ids;
