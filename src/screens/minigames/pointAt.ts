/** Moves the picture of a tapping hand, so that its fingertip points at the middle of a widget. */
import type { Widget } from "../../toolkit/widgets";

/** The fingertip in the hand's own rectangle, in px. */
const FINGERTIP = { x: 60, y: 54 };

export function pointAt(hand: Widget, target: Widget) {
  const { x, y } = target.toStage(target.width / 2, target.height / 2);
  const at = hand.parent?.fromStage(x, y);
  if (at) hand.setPosition(at.x - FINGERTIP.x, at.y - FINGERTIP.y);
}
