/**
 * Gives pictures to the graphics card, piece by piece in each frame: a large one at once would halt the game. Takes back
 * what hasn't been seen for longest.
 */
import type { PictureSource } from "../device/PictureSource";

/** ms of a frame in which it goes on, and dots that are given in any case: else small pictures would take a frame each. */
const [SHARE, LEAST] = [8, 150_000];
/**
 * Dots of all pictures that the card may hold, seen or not: 112 MB. The fullest screens need a little less, and whoever closes
 * another one finds the beach and its people still there.
 */
const MOST = 28_000_000;
/** ms after which one that couldn't be unpacked is tried again: a phone may have had no room for it. */
const AGAIN = 5000;

interface Waiting {
  picture: PictureSource;
  done: () => void;
  fail: (error: unknown) => void;
}

export class HandOver {
  private readonly coming = new Map<PictureSource, Promise<void>>();
  /** Since when. */
  private readonly failed = new WeakMap<PictureSource, number>();
  /** What the card has, and somebody has seen: the latest last. */
  private readonly met = new Set<PictureSource>();
  /** Those that nobody has seen yet: they came since they will be, so they stay. */
  private fresh: PictureSource[] = [];
  private unpacking = 0;
  /** Unpacked. */
  private waiting: Waiting[] = [];

  /** `give` gives the next piece of one, and `now` is in ms. */
  constructor(
    private readonly give: (picture: PictureSource) => void,
    private readonly now: () => number,
  ) {}

  /** Done when the card has it; rejects when it can't be unpacked. */
  add(picture: PictureSource) {
    const known = this.coming.get(picture);
    if (known || picture.isHeld) return known ?? Promise.resolve();
    this.unpacking++;
    const coming = picture
      .unpack()
      .finally(() => this.unpacking--)
      .then(() => new Promise<void>((done, fail) => this.waiting.push({ picture, done, fail })))
      .finally(() => this.coming.delete(picture));
    coming.catch(() => this.failed.set(picture, this.now()));
    this.coming.set(picture, coming);
    return coming;
  }

  /** Asks for those of them that the card lacks. Gives the ones that it may have soon. */
  fetch(seen: ReadonlySet<PictureSource>) {
    const lacking = [...seen].filter(
      (picture) => !picture.isHeld && !(this.now() - (this.failed.get(picture) ?? Number.NaN) < AGAIN),
    );
    for (const picture of lacking) this.add(picture).catch(() => {});
    return lacking;
  }

  get isBusy() {
    return this.unpacking + this.waiting.length > 0;
  }

  /** Once a frame. Each round gives dots, or ends with a picture: whatever others do with theirs, the last round comes. */
  next() {
    const end = this.now() + SHARE;
    for (let dots = 0; this.waiting.length && (dots < LEAST || this.now() < end); ) {
      const { picture, done, fail } = this.waiting[0];
      const { rows } = picture;
      try {
        if (!picture.destroyed) this.give(picture);
      } catch (error) {
        fail(error);
      }
      dots += Math.max(0, picture.rows - rows) * picture.pixelWidth;
      if (picture.isHeld) this.fresh.push(picture);
      if (picture.rows > rows && !picture.isHeld) continue;
      this.waiting.shift();
      done(); // or its dots are gone: whoever still wants it asks anew
    }
  }

  /** To be told what is to be seen now, before it is drawn: so there is room when more comes. */
  makeRoom(seen: ReadonlySet<PictureSource>) {
    const { met } = this;
    for (const picture of seen) {
      met.delete(picture);
      met.add(picture);
    }
    this.fresh = this.fresh.filter((picture) => picture.isHeld && !seen.has(picture));
    let spare = [...seen, ...this.fresh].reduce((left, picture) => left - dotsOf(picture), MOST);
    for (const picture of [...met].reverse()) {
      if (seen.has(picture)) continue;
      if (picture.isHeld) spare -= dotsOf(picture);
      else met.delete(picture);
      if (spare >= 0) continue;
      met.delete(picture);
      picture.unload();
    }
  }
}

const dotsOf = ({ pixelWidth, pixelHeight }: PictureSource) => pixelWidth * pixelHeight;
