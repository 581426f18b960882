/** Gives pictures to the graphics card, a large one or a few small ones in a frame: all at once would halt the game. */
import type { TextureSource } from "pixi.js";

/** Dots in one frame; a single picture may have more. */
const MOST = 500_000;

export class HandOver {
  private waiting: { picture: TextureSource; done: () => void }[] = [];

  constructor(private readonly give: (picture: TextureSource) => void) {}

  add(picture: TextureSource) {
    return new Promise<void>((done) => this.waiting.push({ picture, done }));
  }

  /** Once a frame. */
  next() {
    let dots = 0;
    while (this.waiting.length) {
      const { pixelWidth, pixelHeight } = this.waiting[0].picture;
      dots += pixelWidth * pixelHeight;
      const isFirst = dots === pixelWidth * pixelHeight;
      if (dots > MOST && !isFirst) return;
      const next = this.waiting.shift();
      if (!next) return;
      if (!next.picture.destroyed) this.give(next.picture);
      next.done();
    }
  }
}
