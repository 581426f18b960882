/** Flow layout of lists: places items one after another, and returns the size of the content. */
import type { ListFile } from "./format";
import type { Area, Widget } from "./Widget";

export function flow(items: readonly Widget[], options: ListFile, viewport: Area) {
  const { flow, gap = [0, 0], border = [0, 0, 0, 0] } = options;
  const wraps = flow === "rows" || flow === "columns";
  // Items follow each other along the main axis (0 is x, 1 is y). A new row or column begins further on the cross axis.
  const mainAxis = flow === "right" || flow === "rows" ? 0 : 1;
  const crossAxis = 1 - mainAxis;
  const limit = [viewport.width, viewport.height][mainAxis] - border[mainAxis + 2];
  const position = [border[0], border[1]];
  const end = [...position];
  let lineThickness = 0;
  for (const item of items) {
    const size = [item.width, item.height];
    if (wraps && position[mainAxis] > border[mainAxis] && position[mainAxis] + size[mainAxis] > limit) {
      position[mainAxis] = border[mainAxis];
      position[crossAxis] += lineThickness + gap[crossAxis];
      lineThickness = 0;
    }
    item.setPosition(position[0], position[1]);
    lineThickness = Math.max(lineThickness, size[crossAxis]);
    for (const axis of [0, 1]) end[axis] = Math.max(end[axis], position[axis] + size[axis]);
    position[mainAxis] += size[mainAxis] + gap[mainAxis];
  }
  return { x: end[0] + border[2], y: end[1] + border[3] };
}
