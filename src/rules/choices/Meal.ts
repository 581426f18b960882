/**
 * The evening's meal: all at home who are thirsty or hungry are asked at once. The table is laid already, those in need first;
 * the player may change it.
 */

import type { ItemRow } from "../../data/tables/rows";
import { tables } from "../data";
import { AddMode, EventQueue } from "../events/EventQueue";
import { isHarmful } from "../kinds";
import { speakingOf } from "../run/now";
import type { Run } from "../run/Run";
import type { EventRecord } from "../state/records";
import type { UnitComponent } from "../state/UnitComponent";
import { EventId, ItemTag } from "../words";
import { ItemPick, type OfferedItem } from "./ItemPick";

/** What somebody is asked for, and what he gets: the id of a thing, or "". */
export interface Portion {
  readonly event: EventRecord;
  readonly need: "Water" | "Food";
  id: string;
}

const needs: Partial<Record<string, Portion["need"]>> = {
  [EventId.WaterDeal]: "Water",
  [EventId.FoodDeal]: "Food",
};
/** Who has less can't wait until something fits. */
const SCARCE = 6;
/** So much more than the most isn't spilt: he needs it by tomorrow. */
const SPARE = 3;

/** The task book speaks of it: it is kept for that. */
export function isAskedFor({ main }: Run, { Name }: ItemRow) {
  const memos = Object.values(main.memo);
  return memos.some((id) => tables().infoStr.GetByKey(id)?.Info.includes(Name));
}

export class Meal {
  readonly portions: Portion[];
  private readonly picks = new Map<Portion, ItemPick>();
  private readonly eventIndex: number;

  /** `first` is asked now, the others later today. */
  constructor(
    private readonly run: Run,
    private readonly first: EventRecord,
  ) {
    this.eventIndex = run.deal.nowIndex;
    const later = speakingOf(run, () =>
      run.deal.dailyEvents.filter(({ id, target }) => needs[id] && EventQueue.IsEventReady(id, target)),
    );
    this.portions = [first, ...later].flatMap((event) => {
      const need = needs[event.id];
      const pick = new ItemPick(run, event);
      if (!need || pick.items.length === 0) return [];
      const portion: Portion = { event, need, id: "" };
      this.picks.set(portion, pick);
      return [portion];
    });
    this.lay();
  }

  /** Nothing is asked when there is nothing for the first: the next one may be luckier. */
  get isReady() {
    return this.portions[0]?.event === this.first;
  }

  /** What is left for him, the most useful first. */
  offeredTo(portion: Portion): OfferedItem[] {
    const given = (id: string) => this.portions.filter((one) => one !== portion && one.id === id).length;
    const items = this.picks.get(portion)?.items ?? [];
    return items
      .map(({ row, count }) => ({ row, count: count - given(row.ID) }))
      .filter(({ count }) => count > 0);
  }

  private lay() {
    const levels = new Map<UnitComponent, Record<Portion["need"], number>>();
    for (const portion of this.portions) {
      const unit = this.run.unit(portion.event.target);
      if (!unit) continue;
      const level = levels.get(unit) ?? { Water: unit.WaterLevel, Food: unit.FullLevel };
      levels.set(unit, level);
      const most = { Water: unit.MaxWaterLevel, Food: unit.MaxFullLevel }[portion.need];
      const good = this.offeredTo(portion).filter(
        ({ row }) => isWholesome(this.run, row) && row[portion.need] > 0,
      );
      const fits = good.find(({ row }) => level[portion.need] + row[portion.need] <= most + SPARE);
      const { row } = fits ?? (level[portion.need] < SCARCE ? good[good.length - 1] : null) ?? {};
      if (!row) continue;
      portion.id = row.ID;
      level.Water += row.Water;
      level.Food += row.Food;
    }
  }

  /** Everybody gets what lies in his place. */
  serve() {
    const { deal } = this.run;
    if (this.eventIndex !== deal.nowIndex) return;
    const later = this.portions.filter(({ event }) => event !== this.first);
    deal.dailyEvents = deal.dailyEvents.filter((one) => !later.some(({ event }) => event === one));
    // Each is put right behind this one.
    for (const { event, id } of later.reverse()) {
      if (!id) continue;
      speakingOf(this.run, () => EventQueue.AddNewEvent(event.id, event.target, -1, AddMode.next, true));
      deal.givenAhead.set(deal.events[deal.nowIndex + 1], id);
    }
    this.run.answer(this.eventIndex, this.portions[0].id);
  }
}

/** Eaten and drunk without a second thought. */
const isWholesome = (run: Run, row: ItemRow) =>
  [ItemTag.Food, ItemTag.Drink].some((tag) => row.Tags.includes(tag)) &&
  !isHarmful(row) &&
  !isAskedFor(run, row);
