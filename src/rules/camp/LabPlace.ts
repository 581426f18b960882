/** A place of the laboratory: the subject that is researched there, the guest who works, and the cost. */
import type { GlobalResearch } from "../../data/save/UserData";
import { tables } from "../data";
import { isWithin, MINUTE_MS, remainingMs, type TimeWindow, weightedMs } from "./timeWindows";

/** The numbers of the game rule "GlobalBuffResearch_" and `name`. */
export const labRule = (name: string) => {
  const { F1 = 0, F2 = 0, F3 = 0, F4 = 0 } = tables().gameRule.Get(`GlobalBuffResearch_${name}`) ?? {};
  return [F1, F2, F3, F4];
};

/** "normal" ignores the speed-ups that the player has got, as happens while the game is closed. */
type SpeedMode = "boosted" | "normal";

export class LabPlace {
  constructor(
    readonly record: GlobalResearch,
    private readonly now: () => number,
  ) {}

  /** The level that is being researched; null when there is none left. */
  get buff() {
    const { buffId } = this.record;
    return buffId ? tables().globalBuff.GetByKey(buffId) : null;
  }
  get isWorking() {
    const { heroId, timeOut } = this.record;
    return heroId !== "" && !timeOut && this.buff !== null;
  }

  // ---------- speed-ups and free time ----------

  get speedWindow(): TimeWindow {
    return { start: this.record.addSpeedStartTime, length: this.record.addSpeedTime };
  }
  get freeWindow(): TimeWindow {
    return { start: this.record.noConsumptionStartTime, length: this.record.noConsumptionTime };
  }
  /** Remaining minutes, rounded up. */
  get speedMinutesLeft() {
    return Math.ceil(remainingMs(this.speedWindow, this.now()) / MINUTE_MS);
  }
  get freeMinutesLeft() {
    return Math.ceil(remainingMs(this.freeWindow, this.now()) / MINUTE_MS);
  }
  /** Current speed, as a factor. */
  get speed() {
    return isWithin(this.speedWindow, this.now()) ? this.record.addSpeedMagnification : 1;
  }
  get isFree() {
    return isWithin(this.freeWindow, this.now());
  }
  /** Current price in coins per minute. */
  get price() {
    return this.isFree ? 0 : this.basePrice * this.speed;
  }
  private get basePrice() {
    return labRule("ResearchCost")[this.record.pos - 1];
  }

  // ---------- since the last payment ----------

  /** Research in ms. */
  researchedMsUntil(to: number, mode: SpeedMode = "boosted") {
    const all = this.weightedMsBetween(this.record.runStartTime, to, mode);
    // Free time keeps its speed-ups even while the game is closed.
    return all - this.freeMsUntil(to, mode) + this.freeMsUntil(to, "boosted");
  }
  /** Price in coins, not rounded. */
  costUntil(to: number, mode: SpeedMode = "boosted") {
    const all = this.weightedMsBetween(this.record.runStartTime, to, mode);
    return ((all - this.freeMsUntil(to, mode)) / MINUTE_MS) * this.basePrice;
  }
  /** Research during free time, in ms. */
  private freeMsUntil(to: number, mode: SpeedMode) {
    const { start, length } = this.freeWindow;
    return this.weightedMsBetween(
      Math.max(this.record.runStartTime, start),
      Math.min(to, start + length),
      mode,
    );
  }
  private weightedMsBetween(from: number, to: number, mode: SpeedMode) {
    return weightedMs(from, to, this.speedWindow, mode === "normal" ? 1 : this.record.addSpeedMagnification);
  }

  // ---------- progress ----------

  /** Research that the level still needs, in ms. */
  get researchMsLeft() {
    const gained = this.isWorking ? this.researchedMsUntil(this.now()) : 0;
    return (this.buff?.Time ?? 0) * MINUTE_MS - this.record.storageTime - gained;
  }
  get share() {
    return this.buff ? 1 - this.researchMsLeft / (this.buff.Time * MINUTE_MS) : 0;
  }
  /** Remaining seconds at the current speed. */
  get secondsLeft() {
    return Math.max(0, this.researchMsLeft / this.speed / 1000);
  }
}
