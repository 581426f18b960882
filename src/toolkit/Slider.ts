/** A slider for whole numbers from 0 to `max`: its child "knob" stands at the end of the child "bar". */
import type { TouchEvent } from "../engine/node/Node";
import { ProgressBar } from "./ProgressBar";

export class Slider extends ProgressBar {
  /** Called with each new value that the player chooses. */
  onChange: ((value: number) => void) | null = null;
  private finger: number | null = null;

  constructor() {
    super();
    this.on("press", (event) => {
      this.finger = event.touchId;
      this.node.holdsTouch = true; // the finger may leave the narrow bar
      this.updateValue(event);
    });
    this.on("move", (event) => this.updateValue(event));
    this.on("release", () => this.endDrag());
    this.on("out", () => this.endDrag());
  }

  private endDrag() {
    this.finger = null;
    this.node.holdsTouch = false;
  }
  private updateValue({ touchId, x, y }: TouchEvent) {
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
    if (bar && knob) knob.x = bar.x + this.shownShare * this.barWidth(bar);
  }
}
