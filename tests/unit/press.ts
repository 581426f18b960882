/** A finger that taps widgets in their middle. How long tests wait before and after it is their own matter. */
import { engine } from "../../src/engine/Engine";
import type { Widget } from "../../src/toolkit/widgets";

export const middleOf = (widget: Widget) => widget.toStage(widget.width / 2, widget.height / 2);

export function press(widget: Widget | null | undefined) {
  if (!widget) throw new Error("There is nothing to tap");
  const { x, y } = middleOf(widget);
  engine.touch.press(1, x, y);
  engine.touch.release(1, x, y);
}
