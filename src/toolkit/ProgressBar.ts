/** A progress bar: shows its value by the length of its child "bar". */
import { engine } from "../engine/Engine";
import { Component } from "./Component";
import { Picture } from "./Picture";
import type { Area, Widget } from "./Widget";

export class ProgressBar extends Component {
  private maximum = 100;
  private target = 0;
  /** The value that the bar shows now, during an animation to `target`. */
  private shownValue = 0;
  private tween = { from: 0, seconds: 0, elapsedSeconds: 0 };

  get max() {
    return this.maximum;
  }
  set max(max: number) {
    this.maximum = max;
    this.draw();
  }
  /** A value above the maximum is shown as a full bar. */
  get value() {
    return this.target;
  }
  set value(value: number) {
    engine.clock.cancel(this, this.step);
    this.target = value;
    this.shownValue = value;
    this.draw();
  }

  /** Sets the value at once, and animates the bar to it. */
  moveTo(value: number, seconds: number) {
    this.target = value;
    this.tween = { from: this.shownValue, seconds, elapsedSeconds: 0 };
    this.everyFrame(this.step);
  }

  private step() {
    const { tween, target } = this;
    tween.elapsedSeconds += engine.clock.delta / 1000;
    if (tween.elapsedSeconds >= tween.seconds) {
      this.value = target;
      return;
    }
    this.shownValue = tween.from + (target - tween.from) * (tween.elapsedSeconds / tween.seconds);
    this.draw();
  }

  /** The shown value as a share of the maximum, from 0 to 1. */
  protected get shownShare() {
    return Math.min(1, Math.max(0, this.shownValue / this.maximum || 0));
  }
  /** Width of the full bar. */
  protected barWidth(bar: Widget) {
    return bar.initWidth + this.growth.width;
  }

  protected draw() {
    const bar = this.child("bar");
    if (!bar) return;
    const { shownShare } = this;
    // A picture without nine-slice borders would be distorted by another width, so a part of it is cut off instead.
    if (bar instanceof Picture && !bar.stretches) bar.fill = shownShare;
    else bar.width = shownShare * this.barWidth(bar);
  }

  protected override onConstruct() {
    super.onConstruct();
    this.draw();
  }
  protected override onResize(before: Area) {
    super.onResize(before);
    this.draw();
  }
}
