/** Moves the picture of a tapping hand, so that its fingertip points at the middle of a widget. */
import type { Widget } from "../../toolkit/widgets";

/** The fingertip in the hand's own rectangle, in px. */
const FINGERTIP = { x: 60, y: 54 };
/** Degrees by which the hand is turned to the side from which it comes. */
const TILT = 30;
/** px that the hand needs beside its fingertip. */
const HAND_WIDTH = 120;

/** The hand comes from the lower right, or from the left where it would be cut off. `isFromAbove`: to leave free what is below. */
export function pointAt(hand: Widget, target: Widget, isFromAbove = false) {
  const { parent } = hand;
  if (!parent) return;
  const { x, y } = target.toStage(target.width / 2, target.height / 2);
  const at = parent.fromStage(x, y);
  const tilt = at.x + HAND_WIDTH > parent.width ? TILT : -TILT;
  hand.rotation = isFromAbove ? 180 - tilt : tilt;
  hand.setPosition(at.x - FINGERTIP.x, at.y - FINGERTIP.y);
}
