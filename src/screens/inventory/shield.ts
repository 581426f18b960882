/**
 * Lies over a button that has just done its work. Who taps twice, or goes on tapping, means that button, and must not hit
 * what appears in its place.
 */
import { engine } from "../../engine/Engine";
import { Component, type Widget } from "../../toolkit/widgets";

/** ms without a tap until the place is free again. */
const CALM = 500;
/** px that a finger may miss the button by. */
const AROUND = 32;
/** Above all that can appear there. */
const ORDER = 9000;

export function shield(view: Component, button: Widget) {
  const { x, y } = view.fromStage(button.toStage().x, button.toStage().y);
  const cover = view.addChild(new Component());
  cover.setPlace(x - AROUND, y - AROUND);
  cover.setSize(button.width + 2 * AROUND, button.height + 2 * AROUND);
  cover.order = ORDER;
  const wait = () => engine.clock.once(CALM, cover, cover.dispose);
  cover.on("press", wait);
  wait();
}
