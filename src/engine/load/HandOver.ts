/**
 * Gives pictures to the graphics card, piece by piece in each frame: a large one at once would halt the game. Takes back
 * what hasn't been seen for longest.
 */
import type { PictureSource } from "../device/PictureSource";

/** ms of a frame in which it goes on, and dots that are given in any case: else small pictures would take a frame each. */
const [SHARE, LEAST] = [8, 150_000];
/** Dots of pictures that the card may keep although nobody sees them, since whoever turns back wants them at once: 24 MB. */
const SPARE = 6_000_000;

export class HandOver {
  private readonly coming = new Map<PictureSource, Promise<void>>();
  /** What the card has, and somebody has seen: the latest last. */
  private readonly met = new Set<PictureSource>();
  /** Those that nobody has seen yet: they came since they will be, so they stay. */
  private fresh: PictureSource[] = [];
  private unpacking = 0;
  /** Unpacked. */
  private waiting: { picture: PictureSource; done: () => void }[] = [];

  /** `give` gives the next piece of one, and `now` is in ms. */
  constructor(
    private readonly give: (picture: PictureSource) => void,
    private readonly now: () => number,
  ) {}

  /** Done when the card has it; rejects when it is broken, and then stays so. */
  add(picture: PictureSource) {
    const known = this.coming.get(picture);
    if (known || picture.isHeld) return known ?? Promise.resolve();
    this.unpacking++;
    const coming = picture
      .unpack()
      .finally(() => this.unpacking--)
      .then(() => new Promise<void>((done) => this.waiting.push({ picture, done })))
      .then(() => void this.coming.delete(picture));
    this.coming.set(picture, coming);
    return coming;
  }

  get isBusy() {
    return this.unpacking + this.waiting.length > 0;
  }

  /** Once a frame. */
  next() {
    const end = this.now() + SHARE;
    for (let dots = 0; dots < LEAST || this.now() < end; ) {
      const next = this.waiting.shift();
      if (!next) return;
      const { picture, done } = next;
      const { rows } = picture;
      if (!picture.destroyed) this.give(picture);
      dots += (picture.rows - rows) * picture.pixelWidth;
      if (picture.isHeld) this.fresh.push(picture);
      if (picture.destroyed || picture.isHeld) done();
      else this.waiting.unshift(next);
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
    let spare = SPARE - this.fresh.reduce((sum, picture) => sum + dotsOf(picture), 0);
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
