/** Whether the stage looks different since it was drawn last. */
import type { Container, RenderGroup } from "pixi.js";

/** The renderer notes for itself what has moved; of that only what can be seen counts. */
const isSeen = ({ list, index }: { list: Container[]; index: number }) =>
  list.slice(0, index).some(({ globalDisplayStatus }) => globalDisplayStatus === 7);

export const hasChanged = (group: RenderGroup): boolean =>
  group.structureDidChange ||
  Object.values(group.childrenToUpdate).some(isSeen) ||
  isSeen(group.childrenRenderablesToUpdate) ||
  group.renderGroupChildren.some(hasChanged);
