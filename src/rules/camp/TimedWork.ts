/**
 * Work in the camp that takes time, also while the game is closed: upgrades, production, errands and deliveries. Screens
 * call `finishWhenDue` before they draw it.
 */
import { player, tables } from "../data";

/** Returns ms since 1970. */
export type Clock = () => number;

export abstract class TimedWork {
  constructor(protected readonly now: Clock) {}

  abstract get isRunning(): boolean;
  /** End of the work in ms since 1970. Only valid while it is running. */
  protected abstract get end(): number;
  /** Saves that the work is finished, and its result. */
  protected abstract finish(): void;

  /** The guide for new players lets this work be finished for free. */
  get isFree() {
    return false;
  }
  get isDue() {
    return this.isRunning && this.end <= this.now();
  }
  /** Never negative, since the price depends on it. */
  get secondsLeft() {
    return this.isRunning ? Math.max(0, (this.end - this.now()) / 1000) : 0;
  }
  /** Price for finishing the work at once, in diamonds. */
  get price() {
    const secondsPerDiamond = tables().gameRule.Get("CompletedImmediately")?.F1 ?? 1;
    return this.isFree ? 0 : Math.ceil(this.secondsLeft / secondsPerDiamond);
  }
  /** Progress from 0 to 1. */
  shareOf(minutes: number) {
    return minutes > 0 ? Math.min(1, Math.max(0, 1 - this.secondsLeft / (minutes * 60))) : 1;
  }

  /** Finishes the work if its time is over. Returns whether it was. */
  finishWhenDue() {
    const { isDue } = this;
    if (isDue) this.finish();
    return isDue;
  }
  /**
   * Pays and finishes the work at once. Returns false, and changes nothing, if it isn't running or there are too few
   * diamonds.
   */
  finishNow() {
    const { price } = this;
    if (!this.isRunning || player().diamond < price) return false;
    player().ReduceDiamond(price);
    this.finish();
    return true;
  }
}
