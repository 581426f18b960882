/** The day's events: which wait, which one is being dealt, and what the player answered. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import type { EventRow } from "../../data/tables/rows";
import { component, flag, list, number, text } from "../../ecs/components/schema";
import { tables } from "../data";
import { type ChoiceGroup, drawByWeight, groupsOf } from "../events/ChoiceGroup";
import { ConditionMgr } from "../language/ConditionMgr";
import { VideoChoice } from "../words";
import type { EventRecord } from "./records";

/** What is to happen next with the event at `nowIndex`. */
export const DealState = { start: 0, waiting: 1, answered: 2 } as const;

export class EventDealComponent extends component("EventDealComponent", 13, {
  nowIndex: number(),
  /** The events are dealt, one after another. */
  startDeal: flag(),
  /** Their effects of the evening are run. */
  startDealDayEndFun: flag(),
  dealmode: text("自动"),
  state: number(DealState.start),
  choose: text(),
  isAllClear: flag(),
  showUI: flag(),
  chooseItems: list<string>(),
}) {
  events: EventRecord[] = [];
  /** Those of every day that still wait: each is tested when its turn comes. */
  dailyEvents: EventRecord[] = [];
  /** All that were begun in this run, in order. */
  dealtEvents: EventRecord[] = [];

  /** Of the event at `nowIndex`: the answers that it allows, and all of them in their groups. */
  canUseChooseEvents: EventRow[] = [];
  chooseCards: ChoiceGroup[] = [];
  /** The store as the player has rearranged it, given back with the answer. */
  newBag: GridBagRecord | null = null;
  /** True while events are dealt, so that what they add waits until then. */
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

  /** One of all the answers that are allowed, whatever group they are in. */
  AutoChoose() {
    const rows = this.canUseChooseEvents;
    return rows.length === 1 ? rows[0] : drawByWeight(rows);
  }

  /** One of the group whose first answer has that `ID`. */
  ChoosesCardGetOne(id: string) {
    return this.chooseCards.find((group) => group.GetData().ID === id)?.RandomChoose() ?? null;
  }

  static IsShowAD({ Choose, ChooseIcon }: EventRow) {
    return Choose.includes(VideoChoice.text) || ChooseIcon.includes(VideoChoice.icon);
  }
}
