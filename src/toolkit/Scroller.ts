/** Scrolls content that is larger than its viewport: by dragging and flinging, or by code. */
import { engine } from "../engine/Engine";
import type { Node, TouchEvent } from "../engine/node/Node";
import type { Widget } from "./Widget";

/** A touch that moves less than this, in px, is a tap. */
const DRAG_THRESHOLD = 10;
/** Time constants of the deceleration in ms: after a fling, and when code scrolls to a position. */
const FLING_MS = 325;
const SCROLL_TO_MS = 110;
/** Beyond the ends the content follows the finger by this share of its way. */
const OVERSCROLL_FACTOR = 0.4;

export class Scroller {
  /** Current scroll position in px. */
  position = 0;
  /** Scroll position at the end of the content. */
  maxPosition = 0;
  /** When false, only code can scroll. */
  touchable = true;
  /** The touch that may scroll: where it began, in the viewport, and the scroll position then. */
  private finger: { id: number; x: number; y: number; startPosition: number } | null = null;
  private isDragging = false;
  private speed = 0;
  private lastPosition = 0;
  private target = 0;
  private glideMs = SCROLL_TO_MS;

  constructor(
    private readonly viewport: Widget,
    private readonly content: Node,
    private readonly axis: "x" | "y",
    private readonly pageSize: number,
    private readonly onMove: () => void,
  ) {
    viewport.on("press", this.press, this);
    viewport.on("move", this.move, this);
    viewport.on("out", this.release, this);
  }

  /** Scrolls to a position, at once or animated. */
  scrollTo(position: number, animated = false) {
    this.target = this.clamp(position);
    this.glideMs = SCROLL_TO_MS;
    engine.clock.cancel(this, this.glide);
    if (animated && !this.viewport.disposed) engine.clock.everyFrame(this, this.glide);
    else this.moveTo(this.target);
  }

  /** To be called when the content or the viewport has changed its size. */
  setMaxPosition(end: number) {
    this.maxPosition = Math.max(0, end);
    this.target = this.clamp(this.target);
    this.moveTo(this.clamp(this.position));
  }

  stop() {
    engine.clock.cancel(this);
  }

  private moveTo(position: number) {
    this.position = position;
    this.content.position[this.axis] = -position;
    this.onMove();
  }
  private clamp(position: number) {
    return Math.min(this.maxPosition, Math.max(0, position));
  }

  // ---------- fingers ----------

  private press({ touchId: id, x, y }: TouchEvent) {
    if (!this.touchable || !this.maxPosition || this.isDragging) return;
    this.stop();
    this.finger = { id, ...this.viewport.fromStage(x, y), startPosition: this.position };
  }

  private move({ touchId, x, y }: TouchEvent) {
    const { finger, axis } = this;
    if (finger?.id !== touchId) return;
    const point = this.viewport.fromStage(x, y);
    const distance = finger[axis] - point[axis];
    if (this.isDragging) {
      const dragged = finger.startPosition + distance;
      const inside = this.clamp(dragged);
      this.moveTo(inside + (dragged - inside) * OVERSCROLL_FACTOR);
      return;
    }
    const other = axis === "x" ? finger.y - point.y : finger.x - point.x;
    if (Math.abs(distance) < DRAG_THRESHOLD || Math.abs(distance) < Math.abs(other)) return;
    this.startDrag(touchId, x, y);
  }

  /** Turns a touch into a drag: buttons that it has pressed are released without a click. */
  private startDrag(id: number, x: number, y: number) {
    this.finger = null; // cancelling the touch calls `release`, which must ignore it
    engine.touch.cancel(id);
    this.content.touchable = false;
    this.viewport.node.holdsTouch = true;
    this.finger = { id, ...this.viewport.fromStage(x, y), startPosition: this.position };
    this.isDragging = true;
    this.lastPosition = this.position;
    this.speed = 0;
    engine.clock.everyFrame(this, this.measureSpeed);
    engine.touch.move(id, x, y);
  }

  private release({ touchId }: TouchEvent) {
    if (this.finger?.id !== touchId) return;
    const { startPosition } = this.finger;
    this.finger = null;
    if (this.isDragging) {
      this.isDragging = false;
      this.content.touchable = true;
      this.viewport.node.holdsTouch = false;
      this.stop();
    } else this.speed = 0;
    this.fling(startPosition);
  }

  /** Measures the speed of the drag in px per ms, smoothed over several frames. */
  private measureSpeed() {
    const { delta } = engine.clock;
    if (delta) this.speed += ((this.position - this.lastPosition) / delta - this.speed) * 0.6;
    this.lastPosition = this.position;
  }

  // ---------- deceleration ----------

  /** Lets the content slow down after a drag, to a position within its ends. With pages, it turns one page at most. */
  private fling(startPosition: number) {
    const { pageSize, position, speed } = this;
    const landing = position + speed * FLING_MS;
    if (pageSize) {
      const currentPage = Math.round(startPosition / pageSize);
      return this.scrollTo(
        Math.min(currentPage + 1, Math.max(currentPage - 1, Math.round(landing / pageSize))) * pageSize,
        true,
      );
    }
    this.scrollTo(landing, true);
    // Start with the speed of the finger, also if the end of the content is near.
    const ms = (this.target - position) / speed;
    if (speed && ms > SCROLL_TO_MS) this.glideMs = Math.min(ms, FLING_MS);
  }

  private glide() {
    const left = (this.target - this.position) * Math.exp(-engine.clock.delta / this.glideMs);
    if (Math.abs(left) >= 0.5) return this.moveTo(this.target - left);
    this.stop();
    this.moveTo(this.target);
  }
}
