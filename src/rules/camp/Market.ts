/** The black market between runs: its goods until the next delivery, its prices, and the settlement of an order. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { GridItemRecord } from "../../core/vocabulary/records";
import { player, tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { RunHelper } from "../RunHelper";
import { camp } from "./Camp";
import type { OrderBook } from "./OrderBook";
import { type Clock, TimedWork } from "./TimedWork";

const DELIVERY_TIME_KEY = "BlackMarket_RefreshTime";
const slotKey = (slot: number) => `BlackMarket_${slot + 1}_Id`;

export class Market extends TimedWork {
  constructor(
    now: Clock,
    /** Draws one of the ids, by the weight of selling the item. */
    private readonly draw: (ids: readonly string[]) => string,
  ) {
    super(now);
  }

  // ---------- goods ----------

  /** Ids of the offered items. A sold one leaves its slot empty until the next delivery. */
  get goods() {
    return this.slots.map((slot) => this.goodAt(slot)).filter((id) => id !== "");
  }
  private get slots() {
    return Array.from({ length: byLevel("BlackMarket_SellCount") }, (_, slot) => slot);
  }
  private goodAt(slot: number) {
    return String(player().GetData().blackMarket[slotKey(slot)] || "");
  }

  /** There is always a next delivery. */
  get isRunning() {
    return true;
  }
  protected get end() {
    return Number(player().GetData().blackMarket[DELIVERY_TIME_KEY] || 0);
  }
  protected finish() {
    this.deliver();
  }
  /** Replaces all goods now. */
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
    blackMarket[DELIVERY_TIME_KEY] = this.now() + rule("BlackMarketRule", 1) * 1000;
    player().Save();
  }

  // ---------- coins ----------

  costOf(id: string) {
    return tables().item.GetByKey(id)?.Price ?? 0;
  }
  /** Coins that the market pays for an item of the player. */
  payFor(id: string) {
    return Math.ceil((this.costOf(id) * rule("BlackMarketRule", 2)) / 100);
  }

  /** Exchanges items and coins in one step. Returns false, and changes nothing, without enough coins. */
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

/** A number of a game rule. Its columns start at 1, so level 0 has none. */
function rule(name: string, column: number) {
  const row = tables().gameRule.Get(name) as Record<string, number | string> | null;
  return Number(row?.[`F${column}`] ?? 0);
}
const byLevel = (name: string) => rule(name, camp.facility("BlackMarket").level);

export const market = new Market(
  () => TimeMgr.SystemTime,
  (ids) => RunHelper.RandomWeightSellItem(ids),
);
