/** Work that is paid with items at its start, and whose product waits until the player collects it. */
import type { EntrustRow, FormulaRow } from "../../data/tables/rows";
import { amountOf, isOwned, removeOwned } from "./costs";
import { type Clock, TimedWork } from "./TimedWork";
import { MINUTE_MS } from "./timeWindows";

/** State of the work in the save; 0 for none. */
const STATE_RUNNING = 1;
const STATE_DONE = 2;

export abstract class Order<Row extends FormulaRow | EntrustRow = FormulaRow | EntrustRow> extends TimedWork {
  constructor(
    readonly row: Row,
    now: Clock,
  ) {
    super(now);
  }

  /** For example "Gun*1"; "" while it is unknown. */
  abstract get product(): string;
  protected abstract read(key: string): unknown;
  protected abstract write(key: string, value: number | string): void;

  get isRunning() {
    return this.read("") === STATE_RUNNING;
  }
  /** The product can be collected. */
  get isDone() {
    return this.read("") === STATE_DONE;
  }
  get costs() {
    return this.row.Cost.map(amountOf);
  }
  get isAffordable() {
    return this.costs.every(isOwned);
  }
  /** Progress from 0 to 1. */
  get share() {
    return this.shareOf(this.row.Time);
  }

  /** Pays and starts in one step. Returns false if items are missing, or the work has already been started. */
  begin() {
    if (this.isRunning || this.isDone || !this.isAffordable) return false;
    this.costs.forEach(removeOwned);
    this.write("_Time", this.now() + this.row.Time * MINUTE_MS);
    this.write("", STATE_RUNNING);
    return true;
  }
  /** Marks the product as collected; the caller stores it in the same step. Returns false if it was collected already. */
  collect() {
    if (!this.isDone) return false;
    this.write("", 0);
    return true;
  }

  protected get end() {
    return Number(this.read("_Time"));
  }
  protected finish() {
    this.write("", STATE_DONE);
  }
}
