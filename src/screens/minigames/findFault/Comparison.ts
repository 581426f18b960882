/**
 * Rules of the game in which two pictures are compared: which parts differ, what each find wins, and what a wrong touch costs.
 */
import type { ItemDataRecord } from "../../../core/toolbox/amounts";

/** Seconds that a touch beside all differences costs. */
const MISS_PENALTY_SECONDS = 10;
/** Seconds after such a touch in which the next one costs nothing. */
const MISS_COOLDOWN_SECONDS = 0.25;
/** Items that must be won by finding differences. The player gets all others in any case. */
const MAX_FIND_PRIZES = 5;
/** Number of differences, and seconds without a find until a hint. There are never more differences than prizes. */
const usualSettings = { faults: 5, hintDelay: 15 };
const firstGameSettings = { faults: 3, hintDelay: 5 };
/** Prizes of a player who has found fewer differences than that. */
const MIN_PRIZES = 2;
/** Decoys are parts that are changed in both pictures, so that they only look like differences. */
const MAX_DECOYS = 5;
/** Random picks until no more parts are looked for that don't overlap. */
const MAX_PICKS = 100;

/** A part of the picture that can be changed. */
export interface Slot {
  name: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Told what happens in a comparison; `slot` is a part's name. */
export interface ComparisonWatcher {
  onFind(slot: string, prize: ItemDataRecord): void;
  onHint(slot: string): void;
  onEnd(): void;
}

/** Parts that overlap can't both change: a touch couldn't tell which of them was meant. */
const overlap = (a: Slot, b: Slot) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

export class Comparison {
  state: "ready" | "running" | "over" = "ready";
  /** True while a video ad is shown: time stands still, and nothing is found or missed. */
  isPaused = false;
  /** Names of the parts that differ. */
  readonly faults: string[] = [];
  /** Names of the parts that are changed in both pictures. */
  readonly decoys: string[] = [];
  /** Names of the differences that were found. */
  readonly found: string[] = [];
  readonly won: ItemDataRecord[] = [];
  /** Prizes for the differences, in the order of `faults`. */
  private readonly prizes: readonly ItemDataRecord[];
  /** Prizes that the player gets in any case. */
  private readonly gifts: readonly ItemDataRecord[];
  /** Seconds. */
  private readonly hintDelay: number;
  /** Seconds. */
  private untilHint: number;
  /** Seconds. */
  private sinceMiss = MISS_COOLDOWN_SECONDS;

  constructor(
    slots: readonly Slot[],
    things: readonly ItemDataRecord[],
    /** Seconds that are left. */
    public seconds: number,
    private readonly watcher: ComparisonWatcher,
    nextRandom: () => number,
    isNew = false,
  ) {
    const { faults, hintDelay } = isNew ? firstGameSettings : usualSettings;
    this.prizes = things.slice(0, MAX_FIND_PRIZES);
    this.gifts = things.slice(MAX_FIND_PRIZES);
    this.hintDelay = this.untilHint = hintDelay;

    const picked: Slot[] = [];
    const pick = (names: string[], count: number) => {
      for (let tries = 0; tries < MAX_PICKS && names.length < count; tries++) {
        const slot = slots[Math.floor(nextRandom() * slots.length)];
        if (!slot || picked.some((other) => overlap(slot, other))) continue;
        picked.push(slot);
        names.push(slot.name);
      }
    };
    pick(this.faults, Math.min(faults, this.prizes.length));
    pick(this.decoys, Math.floor(nextRandom() * Math.min(slots.length, MAX_DECOYS)));
  }

  /** Number of differences that are still to be found. */
  get left() {
    return this.faults.length - this.found.length;
  }

  private get isPlaying() {
    return this.state === "running" && !this.isPaused;
  }

  start() {
    if (this.state === "ready") this.state = "running";
  }
  find(name: string) {
    const at = this.faults.indexOf(name);
    if (!this.isPlaying || at < 0 || this.found.includes(name)) return;
    this.found.push(name);
    this.won.push(this.prizes[at]);
    this.untilHint = this.hintDelay;
    this.watcher.onFind(name, this.prizes[at]);
  }
  /** A touch beside all differences. Returns whether it costs time. */
  miss() {
    if (!this.isPlaying || this.sinceMiss < MISS_COOLDOWN_SECONDS) return false;
    this.sinceMiss = 0;
    this.seconds = Math.max(0, this.seconds - MISS_PENALTY_SECONDS);
    return true;
  }

  step(seconds: number) {
    if (!this.isPlaying) return;
    this.sinceMiss += seconds;
    this.seconds = Math.max(0, this.seconds - seconds);
    if (this.seconds === 0 || this.left === 0) {
      this.end(MIN_PRIZES);
      return;
    }
    this.untilHint -= seconds;
    if (this.untilHint >= 0) return;
    this.untilHint = this.hintDelay;
    const next = this.faults.find((name) => !this.found.includes(name));
    if (next) this.watcher.onHint(next);
  }

  /**
   * Ends the game. A player who has found fewer than `minPrizes` differences gets the prizes that follow, in their order, until
   * he has that many.
   */
  end(minPrizes: number) {
    if (this.state !== "running") return;
    this.state = "over";
    this.won.push(...this.prizes.slice(this.won.length, minPrizes), ...this.gifts);
    this.watcher.onEnd();
  }
  /** Prizes that the player hasn't got. If he has left before the end, that is all of them. */
  get missed() {
    const all = [...this.prizes, ...this.gifts];
    return this.state === "over" ? all.filter((prize) => !this.won.includes(prize)) : all;
  }
  /** Counts all differences as found: the reward for watching a video ad. */
  skip() {
    if (this.state !== "running") return;
    this.found.push(...this.faults.filter((name) => !this.found.includes(name)));
    this.end(this.prizes.length);
  }
}
