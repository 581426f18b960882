/** Shows how far something has come, by the share of its child "bar" that is seen. */
import { engine } from "../engine/Engine";
import { Component } from "./Component";
import { Picture } from "./Picture";
import type { Area, Widget } from "./Widget";

export class ProgressBar extends Component {
  private most = 100;
  private goal = 0;
  /** What the bar shows on its way to the goal. */
  private seen = 0;
  private way = { from: 0, seconds: 0, passed: 0 };

  get max() {
    return this.most;
  }
  set max(max: number) {
    this.most = max;
    this.draw();
  }
  /** More than the maximum is a full bar. */
  get value() {
    return this.goal;
  }
  set value(value: number) {
    engine.clock.cancel(this, this.go);
    this.goal = value;
    this.seen = value;
    this.draw();
  }

  /** The value is the new one at once; the bar gets there in so many seconds. */
  moveTo(value: number, seconds: number) {
    this.goal = value;
    this.way = { from: this.seen, seconds, passed: 0 };
    this.everyFrame(this.go);
  }

  private go() {
    const { way, goal } = this;
    way.passed += engine.clock.delta / 1000;
    if (way.passed >= way.seconds) {
      this.value = goal;
      return;
    }
    this.seen = way.from + (goal - way.from) * (way.passed / way.seconds);
    this.draw();
  }

  /** How much of it is seen, from 0 to 1. */
  protected get share() {
    return Math.min(1, Math.max(0, this.seen / this.most || 0));
  }
  /** Of the full bar. */
  protected barWidth(bar: Widget) {
    return bar.initWidth + this.grown.width;
  }

  protected draw() {
    const bar = this.child("bar");
    if (!bar) return;
    const { share } = this;
    // Stretching would squeeze what is drawn on a picture without borders.
    if (bar instanceof Picture && !bar.stretches) bar.fill = share;
    else bar.width = share * this.barWidth(bar);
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
