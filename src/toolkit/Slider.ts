/** A bar that a finger sets, in whole numbers from 0 to `max`: its child "knob" stands at the end of the child "bar". */
import type { TouchEvent } from "../engine/node/Node";
import { ProgressBar } from "./ProgressBar";

export class Slider extends ProgressBar {
  /** Hears of every value that a finger chooses. */
  onChange: ((value: number) => void) | null = null;
  private finger: number | null = null;

  constructor() {
    super();
    this.on("press", (event) => {
      this.finger = event.touchId;
      this.node.holdsTouch = true; // it may leave the narrow bar
      this.follow(event);
    });
    this.on("move", (event) => this.follow(event));
    this.on("release", () => this.letGo());
    this.on("out", () => this.letGo());
  }

  private letGo() {
    this.finger = null;
    this.node.holdsTouch = false;
  }
  private follow({ touchId, x, y }: TouchEvent) {
    const bar = this.child("bar");
    if (touchId !== this.finger || !bar || this.max <= 0) return;
    const share = (this.fromStage(x, y).x - bar.x) / this.barWidth(bar);
    const chosen = Math.round(Math.min(1, Math.max(0, share)) * this.max);
    if (chosen === this.value) return;
    this.value = chosen;
    this.onChange?.(chosen);
  }

  protected override draw() {
    super.draw();
    const [bar, knob] = [this.child("bar"), this.child("knob")];
    if (bar && knob) knob.x = bar.x + this.share * this.barWidth(bar);
  }
}
