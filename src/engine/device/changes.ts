/** What the stage looks like beside what was drawn last. */
import type { Container, RenderGroup, Texture } from "pixi.js";
import { PictureSource } from "./PictureSource";

/** The renderer notes for itself what has moved; of that only what can be seen counts. */
const isSeen = ({ list, index }: { list: Container[]; index: number }) =>
  list.slice(0, index).some(({ globalDisplayStatus }) => globalDisplayStatus === 7);

/** Whether it looks different. */
export const hasChanged = (group: RenderGroup): boolean =>
  group.structureDidChange ||
  Object.values(group.childrenToUpdate).some(isSeen) ||
  isSeen(group.childrenRenderablesToUpdate) ||
  group.renderGroupChildren.some(hasChanged);

/** All pictures that would be seen if the graphics card had them. */
export function holesIn(node: Container & { texture?: Texture }, holes: PictureSource[] = []) {
  if (node.localDisplayStatus < 7) return holes;
  const source = node.texture?.source;
  if (source instanceof PictureSource && !source.isHeld) holes.push(source);
  for (const child of node.children) holesIn(child, holes);
  return holes;
}
