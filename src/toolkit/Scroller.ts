/** Moves what is longer than its window: by a finger, with a swing at the end, or by code. */
import { engine } from "../engine/Engine";
import type { Node, TouchEvent } from "../engine/node/Node";
import type { Widget } from "./Widget";

/** A finger that moves less than this (px) taps. */
const TAP = 10;
/** ms in which a moving list loses most of its way: after a throw, and on the way to a place. */
const THROWN = 325;
const LED = 110;
/** Beyond the ends it follows the finger by this share. */
const SOFT = 0.4;

export class Scroller {
  /** How far it has been moved, in px. */
  position = 0;
  /** The furthest place. */
  end = 0;
  /** Off: only code moves it. */
  touchable = true;
  private finger: { id: number; x: number; y: number; from: number } | null = null;
  private dragged = false;
  private speed = 0;
  private last = 0;
  private goal = 0;
  private pace = LED;

  constructor(
    private readonly window: Widget,
    private readonly ground: Node,
    private readonly axis: "x" | "y",
    private readonly page: number,
    private readonly onMove: () => void,
  ) {
    window.on("press", this.press, this);
    window.on("move", this.move, this);
    window.on("out", this.leave, this);
  }

  /** At once, or softly. */
  go(position: number, softly = false) {
    this.goal = this.within(position);
    this.pace = LED;
    engine.clock.cancel(this, this.glide);
    if (softly && !this.window.disposed) engine.clock.everyFrame(this, this.glide);
    else this.set(this.goal);
  }

  /** After the content or the window has changed its size. */
  fit(end: number) {
    this.end = Math.max(0, end);
    this.goal = this.within(this.goal);
    this.set(this.within(this.position));
  }

  stop() {
    engine.clock.cancel(this);
  }

  private set(position: number) {
    this.position = position;
    this.ground.position[this.axis] = -position;
    this.onMove();
  }
  private within(position: number) {
    return Math.min(this.end, Math.max(0, position));
  }

  // ---------- fingers ----------

  private press({ touchId: id, x, y }: TouchEvent) {
    if (!this.touchable || !this.end || this.dragged) return;
    this.stop();
    this.finger = { id, ...this.window.fromStage(x, y), from: this.position };
  }

  private move({ touchId, x, y }: TouchEvent) {
    const { finger, axis } = this;
    if (finger?.id !== touchId) return;
    const point = this.window.fromStage(x, y);
    const way = finger[axis] - point[axis];
    if (this.dragged) {
      const wanted = finger.from + way;
      const inside = this.within(wanted);
      this.set(inside + (wanted - inside) * SOFT);
      return;
    }
    const other = axis === "x" ? finger.y - point.y : finger.x - point.x;
    if (Math.abs(way) < TAP || Math.abs(way) < Math.abs(other)) return;
    this.take(touchId, x, y);
  }

  /** From now on the finger drags: what it had pressed lets go, and nothing is clicked. */
  private take(id: number, x: number, y: number) {
    this.finger = null; // the touch leaves us too when it is cancelled
    engine.touch.cancel(id);
    this.ground.touchable = false;
    this.window.node.holdsTouch = true;
    this.finger = { id, ...this.window.fromStage(x, y), from: this.position };
    this.dragged = true;
    this.last = this.position;
    this.speed = 0;
    engine.clock.everyFrame(this, this.measure);
    engine.touch.move(id, x, y);
  }

  private leave({ touchId }: TouchEvent) {
    if (this.finger?.id !== touchId) return;
    const { from } = this.finger;
    this.finger = null;
    if (this.dragged) {
      this.dragged = false;
      this.ground.touchable = true;
      this.window.node.holdsTouch = false;
      this.stop();
    } else this.speed = 0;
    this.rest(from);
  }

  /** How fast the finger goes, in px by ms. */
  private measure() {
    const { delta } = engine.clock;
    if (delta) this.speed += ((this.position - this.last) / delta - this.speed) * 0.6;
    this.last = this.position;
  }

  // ---------- by itself ----------

  /** Runs out, to a place where it may stay: pages go on by one at most. */
  private rest(from: number) {
    const { page, position, speed } = this;
    const thrown = position + speed * THROWN;
    if (page) {
      const here = Math.round(from / page);
      return this.go(Math.min(here + 1, Math.max(here - 1, Math.round(thrown / page))) * page, true);
    }
    this.go(thrown, true);
    // It goes on as fast as the finger did, also where the end comes early.
    const ms = (this.goal - position) / speed;
    if (speed && ms > LED) this.pace = Math.min(ms, THROWN);
  }

  private glide() {
    const left = (this.goal - this.position) * Math.exp(-engine.clock.delta / this.pace);
    if (Math.abs(left) >= 0.5) return this.set(this.goal - left);
    this.stop();
    this.set(this.goal);
  }
}
