/**
 * A facility of the camp that can be upgraded. The player hands over the items bit by bit and pays the coins at the
 * start; when the time is over, its level rises by one.
 */
import type { ItemDataRecord } from "../../core/toolbox/amounts";
import { ResearchCondition } from "../conditions/counters";
import { player, tables } from "../data";
import { Guides } from "../Guides";
import { ConditionMgr } from "../language/ConditionMgr";
import { RunHelper } from "../RunHelper";
import { amountOf, COIN, ownedCount, removeOwned } from "./costs";
import { type Clock, TimedWork } from "./TimedWork";
import { MINUTE_MS } from "./timeWindows";

/** An item that the next level requires, and how many of it were handed over. */
interface Need extends ItemDataRecord {
  given: number;
}

export class Facility extends TimedWork {
  constructor(
    readonly type: string,
    now: Clock,
  ) {
    super(now);
  }

  /** Level 0 is locked. */
  get level() {
    return this.read("");
  }
  /** The table's row for the next level, even if that is disabled; null after the last level. */
  get row() {
    return tables().research.Get(`${this.type}_${this.level}`);
  }
  /** "idle", "ready" or "upgrade"; also the name of the page that screens show. */
  get state() {
    return RunHelper.GetResearchState(this.type);
  }
  get isOffered() {
    const { row } = this;
    return this.level > 0 && row?.Enable === true && ConditionMgr.IsOK(row.Conditions);
  }

  // ---------- handing over items ----------

  get needs(): Need[] {
    const things = (this.row?.Cost ?? []).map(amountOf).filter(({ id }) => id !== COIN);
    return things.map((thing) => ({ ...thing, given: this.read(this.givenKey(thing.id)) }));
  }
  /** The number of this item that can be handed over now. */
  maxGivable(id: string) {
    const need = this.needs.find((one) => one.id === id);
    return need && !this.isRunning ? Math.max(0, Math.min(need.count - need.given, ownedCount(id))) : 0;
  }
  /** Hands over at most as many items as are needed and owned. Returns their number. */
  give(id: string, count: number) {
    const given = Math.max(0, Math.min(Math.floor(count), this.maxGivable(id)));
    if (given === 0) return 0;
    removeOwned({ id, count: given });
    this.write(this.givenKey(id), this.read(this.givenKey(id)) + given);
    return given;
  }

  // ---------- upgrading ----------

  /** Coins for the start of the upgrade. */
  get coins() {
    if (this.isFree) return 0;
    return (this.row?.Cost ?? []).map(amountOf).find(({ id }) => id === COIN)?.count ?? 0;
  }
  /** What is missing for the upgrade. */
  get lacks() {
    return {
      things: this.needs.some(({ given, count }) => given < count),
      coins: player().coin < this.coins,
    };
  }
  /** Pays and starts the upgrade in one step. Returns false, and changes nothing, if that isn't possible. */
  begin() {
    const { row, coins, lacks } = this;
    if (!row || !this.isOffered || this.isRunning || lacks.things || lacks.coins) return false;
    player().ReduceCoin(coins);
    this.write(`_${this.level}_Time`, this.now() + row.Time * MINUTE_MS);
    this.write("_Upgrade", 1);
    return true;
  }

  get isRunning() {
    return this.read("_Upgrade") > 0;
  }
  protected get end() {
    return this.read(`_${this.level}_Time`);
  }
  protected finish() {
    const level = this.level + 1;
    this.write("_Upgrade", 0);
    this.write("", level);
    // The higher level offers better goods at once.
    if (this.type === "BlackMarket") RunHelper.Fun_BlackMarket("BlackMarket_RefreshTime=0");
  }

  /** Only the upgrade that the guide for new players shows is free, however the player got there. */
  override get isFree() {
    return this.type === "SpoilsWare" && this.level === 1 && Guides.getIsUpgradeSpoilsWare();
  }

  // ---------- values in the save ----------

  private givenKey(id: string) {
    return `_${this.level}_Upload_${id}`;
  }
  private read(key: string) {
    return Number(ResearchCondition.GetResearch(this.type + key));
  }
  private write(key: string, value: number) {
    RunHelper.Fun_Research(`${this.type}${key}=${value}`);
  }
}
