/** Position of a widget's centre on the stage. */
import type { Widget } from "../../toolkit/widgets";

export interface Place {
  x: number;
  y: number;
}
export const middleOf = (widget: Widget): Place => widget.toStage(widget.width / 2, widget.height / 2);
