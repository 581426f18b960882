/** Work that is paid with things when it begins. What comes out of it waits until the player takes it. */
import type { EntrustRow, FormulaRow } from "../../data/tables/rows";
import { type Clock, TimedWork } from "./TimedWork";
import { amountOf, isHeld, take } from "./things";
import { MINUTE } from "./windows";

/** What the save keeps for it; 0 stands for nothing. */
const RUNS = 1;
const DONE = 2;

export abstract class Order<Row extends FormulaRow | EntrustRow = FormulaRow | EntrustRow> extends TimedWork {
  constructor(
    readonly row: Row,
    now: Clock,
  ) {
    super(now);
  }

  /** "Gun*1"; "" while nobody knows. */
  abstract get product(): string;
  protected abstract read(key: string): unknown;
  protected abstract write(key: string, value: number | string): void;

  get isRunning() {
    return this.read("") === RUNS;
  }
  /** The product waits to be taken. */
  get isDone() {
    return this.read("") === DONE;
  }
  get costs() {
    return this.row.Cost.map(amountOf);
  }
  get isAffordable() {
    return this.costs.every(isHeld);
  }
  /** How much of it is done, from 0 to 1. */
  get share() {
    return this.shareOf(this.row.Time);
  }

  /** Paid and begun in one step. False when something is missing, or it isn't free for that. */
  begin() {
    if (this.isRunning || this.isDone || !this.isAffordable) return false;
    this.costs.forEach(take);
    this.write("_Time", this.now() + this.row.Time * MINUTE);
    this.write("", RUNS);
    return true;
  }
  /** In the same step in which the product comes into the store. False when it was taken already. */
  collect() {
    if (!this.isDone) return false;
    this.write("", 0);
    return true;
  }

  protected get end() {
    return Number(this.read("_Time"));
  }
  protected finish() {
    this.write("", DONE);
  }
}
