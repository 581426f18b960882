/** The queue of the day's events, the event that is being dealt, and the player's answer to it. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import type { EventRow } from "../../data/tables/rows";
import { component, flag, list, number, text } from "../../ecs/components/schema";
import { tables } from "../data";
import { type ChoiceGroup, drawByWeight, groupsOf } from "../events/ChoiceGroup";
import { ConditionMgr } from "../language/ConditionMgr";
import { VideoChoice } from "../words";
import type { EventRecord } from "./records";

/** The next step for the event at `nowIndex`. */
export const DealState = { start: 0, waiting: 1, answered: 2 } as const;

export class EventDealComponent extends component("EventDealComponent", 13, {
  nowIndex: number(),
  /** Events are being dealt, one after another. */
  startDeal: flag(),
  /** The effects that events have at the day's end are to be run. */
  startDealDayEndFun: flag(),
  dealmode: text("自动"),
  state: number(DealState.start),
  choose: text(),
  isAllClear: flag(),
  showUI: flag(),
  chooseItems: list<string>(),
}) {
  events: EventRecord[] = [];
  /** Daily events that still wait. Whether one applies is checked when its turn comes. */
  dailyEvents: EventRecord[] = [];
  /** All events that have begun in this run, in order. */
  dealtEvents: EventRecord[] = [];

  /** The allowed answers of the event at `nowIndex`. */
  canUseChooseEvents: EventRow[] = [];
  /** All answers of the event at `nowIndex`, in their groups. */
  chooseCards: ChoiceGroup[] = [];
  /** The store as the player has rearranged it, returned with the answer. */
  newBag: GridBagRecord | null = null;
  /** True while events are being dealt: events that are added meanwhile wait until the current one is finished. */
  isDealing = false;

  InitChooseCards(eventId: string, target: string) {
    const rows = tables().event.GetEventCard(eventId)?.allChoose ?? [];
    const usable = new Set(rows.filter((row) => ConditionMgr.IsOK(row.Conditions, target)));
    this.canUseChooseEvents = [...usable];
    this.chooseCards = groupsOf(rows, (group, row) => {
      const mustShow = row.ChooseMustShow !== "" && ConditionMgr.IsOK(row.ChooseMustShow, target);
      group.add(row, usable.has(row), mustShow);
    });
    for (const group of this.chooseCards) group.showAD = EventDealComponent.IsShowAD(group.GetData());
  }

  /** Draws one of all allowed answers, whatever their groups. */
  AutoChoose() {
    const rows = this.canUseChooseEvents;
    return rows.length === 1 ? rows[0] : drawByWeight(rows);
  }

  /** Draws an answer from the group whose first answer has this `ID`. */
  ChoosesCardGetOne(id: string) {
    return this.chooseCards.find((group) => group.GetData().ID === id)?.RandomChoose() ?? null;
  }

  static IsShowAD({ Choose, ChooseIcon }: EventRow) {
    return Choose.includes(VideoChoice.text) || ChooseIcon.includes(VideoChoice.icon);
  }
}
