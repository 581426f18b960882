/**
 * Stands between the stage and the player. A frame that would have holes isn't shown before its pictures are there: for so
 * long the last one stays, no time passes, and nobody touches what he can't see yet.
 */
import { nodeAt } from "../input/hitTest";
import type { Node } from "../node/Node";
import { visiblePictures } from "./changes";
import type { PictureSource } from "./PictureSource";
import type { TextureUploader } from "./TextureUploader";

/** ms for which the last frame stays. Then the next one is shown with its holes. */
const MAX_HOLD_MS = 1000;

export class FrameGate {
  /** What is shown isn't what stands on the stage. */
  isHolding = false;
  /** When the holes were first there. */
  private missingSince: number | null = null;
  /** Pictures that are to be seen, and haven't come. */
  private missing = new Set<PictureSource>();
  /** The stage looks different since it was shown. */
  private hasChanges = true;
  /** Looks at the stage, and the last one after which it was shown. */
  private checkCount = 0;
  private lastDrawnCheck = 0;
  /** Fingers that came down where nothing could be seen. */
  private readonly ignoredTouches = new Set<number>();

  constructor(
    private readonly stage: Node,
    private readonly uploader: TextureUploader,
  ) {}

  /** Whether the stage is to be shown now: not while it would only show the same holes again. `time` is in ms. */
  shouldDraw(time: number, hasChanged: boolean) {
    const visible = visiblePictures(this.stage, new Set(), ++this.checkCount);
    this.uploader.unloadUnseen(visible);
    const missing = new Set(this.uploader.uploadMissing(visible));
    this.hasChanges ||= hasChanged || [...this.missing].some((picture) => !missing.has(picture));
    this.missing = missing;
    if (this.hasAllPictures) this.missingSince = null;
    else this.missingSince ??= time;
    this.isHolding = this.missingSince !== null && time - this.missingSince <= MAX_HOLD_MS;
    if (this.isHolding || !this.hasChanges) return false;
    this.hasChanges = false;
    this.lastDrawnCheck = this.checkCount;
    return true;
  }
  get hasAllPictures() {
    return this.missing.size === 0;
  }

  /** Whether a finger that comes down there, in places of the stage, touches what its owner sees. */
  acceptsPress(id: number, x: number, y: number) {
    const node = nodeAt(this.stage, x, y);
    this.ignoredTouches.delete(id);
    if (node && !this.wasDrawn(node)) this.ignoredTouches.add(id);
    return !this.ignoredTouches.has(id);
  }
  acceptsMove(id: number) {
    return !this.ignoredTouches.has(id);
  }
  acceptsRelease(id: number) {
    return !this.ignoredTouches.delete(id);
  }

  /** A button whose picture hasn't come isn't there, whatever is written on it. One that lacks its icon is. */
  private wasDrawn(node: Node) {
    if (this.isHolding && node.visibleSinceCheck > this.lastDrawnCheck) return false;
    const pictures = [...visiblePictures(node)];
    return !pictures.length || pictures.some((picture) => !this.missing.has(picture));
  }
}
