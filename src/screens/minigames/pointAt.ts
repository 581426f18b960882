/** Puts the tip of the tapping hand on something. */
import type { Widget } from "../../toolkit/widgets";

/** Where its tip is in the hand's own rectangle. */
const TIP = { x: 60, y: 54 };

export function pointAt(finger: Widget, target: Widget) {
  const { x, y } = target.toStage(target.width / 2, target.height / 2);
  const at = finger.parent?.fromStage(x, y);
  if (at) finger.setPlace(at.x - TIP.x, at.y - TIP.y);
}
