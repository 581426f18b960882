/** A label to tap: it gives way softly under the finger, and clicks when it is let go. */
import { engine } from "../engine/Engine";
import { eases } from "./eases";
import { Label } from "./Label";

/** How small it gets, and in how many ms it gets there and comes back. */
const PRESSED = 0.94;
const DOWN = 60;
const UP = 220;

export class Button extends Label {
  /** The file that is heard with every click of every button; "" for none. */
  static clickSound = "";

  private isGrey = false;
  private isDown = false;
  private move = { from: 1, passed: 0 };

  constructor() {
    super();
    this.node.debouncesClicks = true;
    this.on("press", () => this.press(true));
    this.on("release", () => this.press(false));
    this.on("out", () => this.press(false));
    this.on("click", () => Button.clickSound && engine.sound.effects.play(Button.clickSound));
  }

  /** Its controller "button" has the looks "up", "down" and "grey", as far as it has any. */
  override get greyed() {
    return this.isGrey;
  }
  override set greyed(greyed: boolean) {
    this.isGrey = greyed;
    if (this.controller("button")?.pages.includes("grey")) this.showLook();
    else super.greyed = greyed;
  }

  private press(down: boolean) {
    if (down === this.isDown) return;
    this.isDown = down;
    this.showLook();
    // Also a tap that is over before the next frame is seen.
    this.move = { from: down ? this.ride.scale : Math.min(this.ride.scale, PRESSED), passed: 0 };
    this.everyFrame(this.giveWay);
  }

  private showLook() {
    this.controller("button")?.select(this.isGrey ? "grey" : this.isDown ? "down" : "up");
  }

  private giveWay() {
    const { move, isDown } = this;
    move.passed += engine.clock.delta;
    const time = Math.min(1, move.passed / (isDown ? DOWN : UP));
    const share = isDown ? eases.out(time) : eases.back(time);
    this.rideAt({ scale: move.from + ((isDown ? PRESSED : 1) - move.from) * share });
    if (time === 1) engine.clock.cancel(this, this.giveWay);
  }
}
