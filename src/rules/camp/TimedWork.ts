/**
 * What takes time in camp, and goes on while the game is closed: raising a facility, making a thing, an errand, new goods.
 * Whoever shows it calls `finishWhenDue` first, and draws afterwards.
 */
import { player, tables } from "../data";

/** ms since 1970. */
export type Clock = () => number;

export abstract class TimedWork {
  constructor(protected readonly now: Clock) {}

  abstract get isRunning(): boolean;
  /** ms since 1970; only asked while it runs. */
  protected abstract get end(): number;
  /** Saves that it doesn't run any more, and what it has brought. */
  protected abstract finish(): void;

  /** A new player is being led through it, and finishes it for nothing. */
  get isFree() {
    return false;
  }
  get isDue() {
    return this.isRunning && this.end <= this.now();
  }
  /** Never below 0, since a price follows from it. */
  get secondsLeft() {
    return this.isRunning ? Math.max(0, (this.end - this.now()) / 1000) : 0;
  }
  /** Diamonds to have it done at once. */
  get price() {
    const secondsPerDiamond = tables().gameRule.Get("CompletedImmediately")?.F1 ?? 1;
    return this.isFree ? 0 : Math.ceil(this.secondsLeft / secondsPerDiamond);
  }
  /** How much of it is done, from 0 to 1. */
  shareOf(minutes: number) {
    return minutes > 0 ? Math.min(1, Math.max(0, 1 - this.secondsLeft / (minutes * 60))) : 1;
  }

  /** True when it was time. */
  finishWhenDue() {
    const { isDue } = this;
    if (isDue) this.finish();
    return isDue;
  }
  /** Paid and done in one step. False, and nothing has changed, when it doesn't run or there are too few diamonds. */
  finishNow() {
    const { price } = this;
    if (!this.isRunning || player().diamond < price) return false;
    player().ReduceDiamond(price);
    this.finish();
    return true;
  }
}
