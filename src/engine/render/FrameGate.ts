/**
 * Holds a frame back until its pictures are on the graphics card. Meanwhile the last frame stays on the screen, no time passes
 * in the game, and touches of nodes that the player can't see yet are ignored.
 */
import { nodeAt } from "../input/hitTest";
import type { Node } from "../node/Node";
import { visiblePictures } from "./changes";
import type { PictureSource } from "./PictureSource";
import type { TextureUploader } from "./TextureUploader";

/** ms for which a frame is held back at most. After that it is drawn without the missing pictures. */
const MAX_HOLD_MS = 1000;

export class FrameGate {
  /** A frame is being held back, so the screen shows an older state of the stage. */
  isHolding = false;
  /** When pictures began to be missing, in ms; null while none is. */
  private missingSince: number | null = null;
  /** Visible pictures that aren't uploaded yet. */
  private missing = new Set<PictureSource>();
  /** The stage has changed since it was drawn. */
  private hasChanges = true;
  /** Number of calls of `shouldDraw`, and the last one after which the stage was drawn. */
  private checkCount = 0;
  private lastDrawnCheck = 0;
  /** Ids of touches that began on a node that wasn't drawn yet. */
  private readonly ignoredTouches = new Set<number>();

  constructor(
    private readonly stage: Node,
    private readonly uploader: TextureUploader,
  ) {}

  /**
   * Whether to draw the stage now: not while a frame is held back, nor when it would look the same again. To be called every
   * frame; `time` is in ms.
   */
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

  /** Whether a touch that begins at this point of the stage hits what the player sees there. */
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

  /** Whether the player can see the node. A button counts as visible if one of its pictures is there, such as its background. */
  private wasDrawn(node: Node) {
    if (this.isHolding && node.visibleSinceCheck > this.lastDrawnCheck) return false;
    const pictures = [...visiblePictures(node)];
    return !pictures.length || pictures.some((picture) => !this.missing.has(picture));
  }
}
