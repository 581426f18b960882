/** Places the items of a list one after another, and tells how much room they take. */
import type { ListFile } from "./format";
import type { Area, Widget } from "./Widget";

export function flow(items: readonly Widget[], how: ListFile, room: Area) {
  const { flow, gap = [0, 0], border = [0, 0, 0, 0] } = how;
  const wraps = flow === "rows" || flow === "columns";
  // Items go on along one axis, 0 across or 1 down; what wraps begins anew further on the other one.
  const along = flow === "right" || flow === "rows" ? 0 : 1;
  const other = 1 - along;
  const limit = [room.width, room.height][along] - border[along + 2];
  const at = [border[0], border[1]];
  const end = [...at];
  let thick = 0;
  for (const item of items) {
    const size = [item.width, item.height];
    if (wraps && at[along] > border[along] && at[along] + size[along] > limit) {
      at[along] = border[along];
      at[other] += thick + gap[other];
      thick = 0;
    }
    item.setPlace(at[0], at[1]);
    thick = Math.max(thick, size[other]);
    for (const axis of [0, 1]) end[axis] = Math.max(end[axis], at[axis] + size[axis]);
    at[along] += size[along] + gap[along];
  }
  return { x: end[0] + border[2], y: end[1] + border[3] };
}
