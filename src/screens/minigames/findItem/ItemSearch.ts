/** Rules of the game in which hidden items are found: where they are hidden, the time limit, and hints. */

/** Seconds without a find after which an item is lit as a hint. */
const HINT_DELAY_SECONDS = 3;
/** Items on the first half in the guided first game; the player is shown each of them. */
const GUIDED_ITEMS = 3;
/** Order of hints: small items are harder to see, and are lit first. The largest are never lit. */
const hintOrder = ["1x1", "1x2", "1x3", "2x2", "2x3"] as const;

/** The map is two screens wide; the player turns from one half to the other. */
export type Half = 1 | 2;
/** A place where an item can be hidden. */
export interface Spot {
  half: Half;
  /** Size of the items that fit there, as columns by rows: "1x2". */
  size: string;
}
export interface Thing {
  id: string;
  count: number;
  size: string;
}
export interface Hidden<S extends Spot = Spot> extends Thing {
  spot: S;
  isFound: boolean;
}

/** Told what happens in a search. */
export interface ItemSearchWatcher<S extends Spot = Spot> {
  /** Called after every second, with the seconds that are left. */
  onSecond(left: number): void;
  /**
   * Shows a hint: at an item, or at the button to the other half when a new player has found all guided items. null ends the
   * hint.
   */
  onHint(where: Hidden<S> | "other half" | null): void;
  onEnd(): void;
}

export class ItemSearch<S extends Spot = Spot> {
  state: "ready" | "running" | "over" = "ready";
  /** The clock stands still while the player looks into the bag. */
  isPaused = false;
  half: Half = 1;
  readonly hidden: Hidden<S>[];
  /** In the order in which they were found. */
  readonly found: { id: string; count: number }[] = [];
  /** Seconds until `onSecond` is called next. It begins with 0, so the first second is short. */
  private untilNextSecond = 0;
  /** Seconds since the last find, or since the player turned to the other half. */
  private sinceLastFind = 0;
  private isHinting = false;

  constructor(
    things: readonly Thing[],
    spots: readonly S[],
    private seconds: number,
    private readonly watcher: ItemSearchWatcher<S>,
    /** Returns random numbers from 0 up to 1. */
    private readonly nextRandom: () => number,
    /** The first game of a new player, who is shown what to touch. */
    private readonly isGuided = false,
  ) {
    this.hidden = this.hideThings(things, spots);
  }

  /** Puts each thing at a random free spot of its size. A thing without such a spot is left out. */
  private hideThings(things: readonly Thing[], spots: readonly S[]) {
    const free = [...spots];
    return things.flatMap((thing, i): Hidden<S>[] => {
      const fitting = free.filter(({ size }) => size === thing.size);
      const near = fitting.filter(({ half }) => half === (i < GUIDED_ITEMS ? 1 : 2));
      const open = this.isGuided && near.length > 0 ? near : fitting;
      const spot = open[this.isGuided ? 0 : Math.floor(this.nextRandom() * open.length)];
      if (!spot) return [];
      free.splice(free.indexOf(spot), 1);
      return [{ ...thing, spot, isFound: false }];
    });
  }

  /** The player is still shown where each item is. */
  get isShowingItems() {
    return this.isGuided && this.found.length < GUIDED_ITEMS;
  }

  /** A new player has found all guided items, and is shown the button to the other half. */
  private get isShowingOtherHalf() {
    return (
      this.isGuided &&
      this.half === 1 &&
      this.found.length === GUIDED_ITEMS &&
      this.hidden.length > GUIDED_ITEMS
    );
  }

  start() {
    if (this.state !== "ready") return;
    this.state = "running";
    this.restartHintTimer();
  }
  take(thing: Hidden<S>) {
    if (this.state !== "running" || this.isPaused || thing.isFound) return false;
    thing.isFound = true;
    // If an item is listed twice, both entries bring the count of the first one.
    const { id, count } = this.hidden.find((other) => other.id === thing.id) ?? thing;
    this.found.push({ id, count });
    this.restartHintTimer();
    return true;
  }
  turnTo(half: Half) {
    this.half = half;
    this.restartHintTimer();
  }

  /** The game ends only at the end of a second: so the last item has time to fly into the bag. */
  step(seconds: number) {
    if (this.state !== "running" || this.isPaused) return;
    this.sinceLastFind += seconds;
    if (this.sinceLastFind > HINT_DELAY_SECONDS) this.showHint();
    this.untilNextSecond -= seconds;
    if (this.untilNextSecond > 0) return;
    this.untilNextSecond += 1;
    this.seconds--;
    this.watcher.onSecond(Math.max(0, this.seconds));
    if (this.seconds <= 0 || this.found.length === this.hidden.length) this.end();
  }
  private end() {
    this.state = "over";
    this.watcher.onHint(null);
    this.watcher.onEnd();
  }

  private restartHintTimer() {
    this.sinceLastFind = 0;
    if (this.isHinting) this.watcher.onHint(null);
    this.isHinting = false;
    if (this.isShowingItems || this.isShowingOtherHalf) this.showHint();
  }
  private showHint() {
    if (this.isHinting) return;
    const rank = ({ size }: Thing) => hintOrder.indexOf(size as (typeof hintOrder)[number]);
    const here = this.hidden.filter(({ isFound, spot }) => !isFound && spot.half === this.half);
    const candidates = here
      .filter(({ size }) => this.isShowingItems || size !== "2x3")
      .sort((a, b) => rank(a) - rank(b));
    const where = candidates[0] ?? (this.isShowingOtherHalf ? "other half" : null);
    if (!where) return;
    this.isHinting = true;
    this.watcher.onHint(where);
  }
}
