/** The rules of finding differences: which parts of two pictures differ, what each find wins, and what a wrong touch costs. */
import type { ItemDataRecord } from "../../../core/toolbox/amounts";

/** Seconds that a touch beside all differences takes; and for which the next such touch is forgiven. */
const [LOST, FORGIVEN] = [10, 0.25];
/** Things that are won by finding; what else there is belongs to everybody. */
const PRIZES = 5;
/** Differences, at most as many as prizes, and seconds without a find until one is pointed at: for whoever knows the game, and for the first time. */
const usual = { faults: 5, hint: 15 };
const first = { faults: 3, hint: 5 };
/** Even who has found nothing goes home with so many things. */
const CONSOLATION = 2;
/** Parts that look as they are in both pictures, at most: they only look like differences. */
const ALIKE = 5;
const TRIES = 100;

export interface Slot {
  name: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface ComparisonWatcher {
  finds(slot: string, prize: ItemDataRecord): void;
  hints(slot: string): void;
  ends(): void;
}

/** Two that lie over each other can't both change: nobody could tell which one was touched. */
const overlap = (a: Slot, b: Slot) =>
  a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;

export class Comparison {
  state: "ready" | "running" | "over" = "ready";
  /** A video is on: nothing is found or missed meanwhile. */
  isHeld = false;
  /** Names of parts: those that differ, and those that are changed in both pictures. */
  readonly faults: string[] = [];
  readonly alike: string[] = [];
  readonly found: string[] = [];
  readonly won: ItemDataRecord[] = [];
  /** For the differences, in their order; the others are won in any case. */
  private readonly prizes: readonly ItemDataRecord[];
  private readonly gifts: readonly ItemDataRecord[];
  private readonly wait: number;
  private untilHint: number;
  private sinceWrong = FORGIVEN;

  constructor(
    slots: readonly Slot[],
    things: readonly ItemDataRecord[],
    /** Seconds that are left. */
    public seconds: number,
    private readonly watcher: ComparisonWatcher,
    chance: () => number,
    isNew = false,
  ) {
    const { faults, hint } = isNew ? first : usual;
    this.prizes = things.slice(0, PRIZES);
    this.gifts = things.slice(PRIZES);
    this.wait = this.untilHint = hint;

    const picked: Slot[] = [];
    const pick = (names: string[], count: number) => {
      for (let tries = 0; tries < TRIES && names.length < count; tries++) {
        const slot = slots[Math.floor(chance() * slots.length)];
        if (!slot || picked.some((other) => overlap(slot, other))) continue;
        picked.push(slot);
        names.push(slot.name);
      }
    };
    pick(this.faults, Math.min(faults, this.prizes.length));
    pick(this.alike, Math.floor(chance() * Math.min(slots.length, ALIKE)));
  }

  get left() {
    return this.faults.length - this.found.length;
  }

  private get isOn() {
    return this.state === "running" && !this.isHeld;
  }

  start() {
    if (this.state === "ready") this.state = "running";
  }
  find(name: string) {
    const at = this.faults.indexOf(name);
    if (!this.isOn || at < 0 || this.found.includes(name)) return;
    this.found.push(name);
    this.won.push(this.prizes[at]);
    this.untilHint = this.wait;
    this.watcher.finds(name, this.prizes[at]);
  }
  /** True when it costs something. */
  miss() {
    if (!this.isOn || this.sinceWrong < FORGIVEN) return false;
    this.sinceWrong = 0;
    this.seconds = Math.max(0, this.seconds - LOST);
    return true;
  }

  step(seconds: number) {
    if (!this.isOn) return;
    this.sinceWrong += seconds;
    this.seconds = Math.max(0, this.seconds - seconds);
    if (this.seconds === 0 || this.left === 0) {
      this.end(CONSOLATION);
      return;
    }
    this.untilHint -= seconds;
    if (this.untilHint >= 0) return;
    this.untilHint = this.wait;
    const next = this.faults.find((name) => !this.found.includes(name));
    if (next) this.watcher.hints(next);
  }

  /** With so many prizes at least; each comes in its place, whether its difference was found or another one. */
  end(least: number) {
    if (this.state !== "running") return;
    this.state = "over";
    this.won.push(...this.prizes.slice(this.won.length, least), ...this.gifts);
    this.watcher.ends();
  }
  /** All that could be won, and wasn't: who has left before the end has won nothing. */
  get missed() {
    const all = [...this.prizes, ...this.gifts];
    return this.state === "over" ? all.filter((prize) => !this.won.includes(prize)) : all;
  }
  /** Somebody else has found them all. */
  skip() {
    if (this.state !== "running") return;
    this.found.push(...this.faults.filter((name) => !this.found.includes(name)));
    this.end(this.prizes.length);
  }
}
