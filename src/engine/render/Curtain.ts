/**
 * Stands between the stage and the player. A frame that would have holes isn't shown before its pictures are there: for so
 * long the last one stays, no time passes, and nobody touches what he can't see yet.
 */
import { nodeAt } from "../input/hit";
import type { Node } from "../node/Node";
import { picturesIn } from "./changes";
import type { PictureSource } from "./PictureSource";
import type { TextureUploader } from "./TextureUploader";

/** ms for which the last frame stays. Then the next one is shown with its holes. */
const HOLES = 1000;

export class Curtain {
  /** What is shown isn't what stands on the stage. */
  isClosed = false;
  /** When the holes were first there. */
  private since: number | null = null;
  /** Pictures that are to be seen, and haven't come. */
  private missing = new Set<PictureSource>();
  /** The stage looks different since it was shown. */
  private isNew = true;
  /** Looks at the stage, and the last one after which it was shown. */
  private looks = 0;
  private shown = 0;
  /** Fingers that came down where nothing could be seen. */
  private readonly blind = new Set<number>();

  constructor(
    private readonly stage: Node,
    private readonly pictures: TextureUploader,
  ) {}

  /** Whether the stage is to be shown now: not while it would only show the same holes again. `time` is in ms. */
  opens(time: number, hasChanged: boolean) {
    const seen = picturesIn(this.stage, new Set(), ++this.looks);
    this.pictures.makeRoom(seen);
    const missing = new Set(this.pictures.fetch(seen));
    this.isNew ||= hasChanged || [...this.missing].some((picture) => !missing.has(picture));
    this.missing = missing;
    if (this.isWhole) this.since = null;
    else this.since ??= time;
    this.isClosed = this.since !== null && time - this.since <= HOLES;
    if (this.isClosed || !this.isNew) return false;
    this.isNew = false;
    this.shown = this.looks;
    return true;
  }
  get isWhole() {
    return this.missing.size === 0;
  }

  /** Whether a finger that comes down there, in places of the stage, touches what its owner sees. */
  press(id: number, x: number, y: number) {
    const node = nodeAt(this.stage, x, y);
    this.blind.delete(id);
    if (node && !this.isSeen(node)) this.blind.add(id);
    return !this.blind.has(id);
  }
  follows(id: number) {
    return !this.blind.has(id);
  }
  release(id: number) {
    return !this.blind.delete(id);
  }

  /** A button whose picture hasn't come isn't there, whatever is written on it. One that lacks its icon is. */
  private isSeen(node: Node) {
    if (this.isClosed && node.seenSince > this.shown) return false;
    const pictures = [...picturesIn(node)];
    return !pictures.length || pictures.some((picture) => !this.missing.has(picture));
  }
}
