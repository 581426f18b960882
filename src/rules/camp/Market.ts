/**
 * The stall of old things between runs: what it offers until the next delivery, what it pays, and how an order is settled.
 */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { player, tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { RunHelper } from "../RunHelper";
import { camp } from "./Camp";
import type { OrderBook } from "./OrderBook";
import { type Clock, TimedWork } from "./TimedWork";

const ENDS = "BlackMarket_RefreshTime";
const slotKey = (slot: number) => `BlackMarket_${slot + 1}_Id`;

export class Market extends TimedWork {
  constructor(
    now: Clock,
    /** One of these ids, the oftener the more its thing is offered. */
    private readonly draw: (ids: readonly string[]) => string,
  ) {
    super(now);
  }

  // ---------- goods ----------

  /** What was bought leaves its place empty until the next delivery. */
  get goods() {
    return this.slots.map((slot) => this.goodAt(slot)).filter((id) => id !== "");
  }
  private get slots() {
    return Array.from({ length: byLevel("BlackMarket_SellCount") }, (_, slot) => slot);
  }
  private goodAt(slot: number) {
    return String(player().GetData().blackMarket[slotKey(slot)] || "");
  }

  /** The next delivery is always on its way. */
  get isRunning() {
    return true;
  }
  protected get end() {
    return Number(player().GetData().blackMarket[ENDS] || 0);
  }
  protected finish() {
    this.deliver();
  }
  /** New goods, now. */
  deliver() {
    const { blackMarket } = player().GetData();
    const best = byLevel("BlackMarket_SellQuality");
    const offered = tables()
      .item.GetDatas()
      .filter(({ Enable, Quality, SellConditions }) => {
        return Enable && Quality >= 1 && Quality <= best && ConditionMgr.IsOK(SellConditions);
      })
      .map(({ ID }) => ID);
    for (const slot of this.slots) blackMarket[slotKey(slot)] = offered.length ? this.draw(offered) : "";
    blackMarket[ENDS] = this.now() + rule("BlackMarketRule", 1) * 1000;
    player().Save();
  }

  // ---------- coins ----------

  costOf(id: string) {
    return tables().item.GetByKey(id)?.Price ?? 0;
  }
  /** For one that the player brings. */
  payFor(id: string) {
    return Math.ceil((this.costOf(id) * rule("BlackMarketRule", 2)) / 100);
  }

  /** Things and coins change hands in one step. False, and nothing has changed, when there are too few coins. */
  settle({ bought, change }: Pick<OrderBook, "bought" | "change">, spoils: GridItemRecord[]) {
    const coins = player().coin + change;
    if (coins < 0) return false;
    for (const { id } of bought) {
      const slot = this.slots.find((one) => this.goodAt(one) === id);
      if (slot !== undefined) player().GetData().blackMarket[slotKey(slot)] = "";
    }
    player().SetSpoils(spoils);
    player().SetCoin(coins);
    return true;
  }
}

/** A number of that rule; its columns are counted from 1, and there is none for level 0. */
function rule(name: string, column: number) {
  const row = tables().gameRule.Get(name) as Record<string, number | string> | null;
  return Number(row?.[`F${column}`] ?? 0);
}
const byLevel = (name: string) => rule(name, camp.facility("BlackMarket").level);

export const market = new Market(
  () => TimeMgr.SystemTime,
  (ids) => RunHelper.RandomWeightSellItem(ids),
);
