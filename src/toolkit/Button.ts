/** A button: it shrinks a little while it is pressed, and clicks when it is released. */
import { engine } from "../engine/Engine";
import { easings } from "./easings";
import { Label } from "./Label";

/** Scale of a pressed button, and the durations of shrinking and growing back. */
const PRESSED_SCALE = 0.94;
const PRESS_MS = 60;
const RELEASE_MS = 220;

export class Button extends Label {
  /** Url of the sound that all buttons play when clicked; "" for none. */
  static clickSound = "";

  private isGrey = false;
  private isDown = false;
  private tween = { from: 1, elapsedMs: 0 };

  constructor() {
    super();
    this.node.debouncesClicks = true;
    this.on("press", () => this.setPressed(true));
    this.on("release", () => this.setPressed(false));
    this.on("out", () => this.setPressed(false));
    this.on("click", () => Button.clickSound && engine.sound.effects.play(Button.clickSound));
  }

  /** Shows the page "grey" of the button's controller "button", or turns the button grey if there is no such page. */
  override get greyed() {
    return this.isGrey;
  }
  override set greyed(greyed: boolean) {
    this.isGrey = greyed;
    if (this.controller("button")?.pages.includes("grey")) this.updatePage();
    else super.greyed = greyed;
  }

  private setPressed(isDown: boolean) {
    if (isDown === this.isDown) return;
    this.isDown = isDown;
    this.updatePage();
    // A tap may be over before the next frame; then the button grows back from the pressed scale all the same.
    this.tween = {
      from: isDown ? this.animationOffset.scale : Math.min(this.animationOffset.scale, PRESSED_SCALE),
      elapsedMs: 0,
    };
    this.everyFrame(this.updateScale);
  }

  /** Selects the page "up", "down" or "grey" of the controller "button", if the button has one. */
  private updatePage() {
    this.controller("button")?.select(this.isGrey ? "grey" : this.isDown ? "down" : "up");
  }

  private updateScale() {
    const { tween, isDown } = this;
    tween.elapsedMs += engine.clock.delta;
    const progress = Math.min(1, tween.elapsedMs / (isDown ? PRESS_MS : RELEASE_MS));
    const eased = isDown ? easings.out(progress) : easings.back(progress);
    this.setAnimationOffset({ scale: tween.from + ((isDown ? PRESSED_SCALE : 1) - tween.from) * eased });
    if (progress === 1) engine.clock.cancel(this, this.updateScale);
  }
}
