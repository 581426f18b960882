/** Finds out whether the stage has changed since it was drawn, and which pictures it shows. */
import type { Container, RenderGroup, Texture } from "pixi.js";
import { Node } from "../node/Node";
import { PictureSource } from "./PictureSource";

/** Whether any node in one of PixiJS' lists of changed nodes is visible (its status is 7). */
const hasVisible = ({ list, index }: { list: Container[]; index: number }) =>
  list.slice(0, index).some(({ globalDisplayStatus }) => globalDisplayStatus === 7);

/** Whether the group looks different from what was drawn last. */
export const hasChanged = (group: RenderGroup): boolean =>
  group.structureDidChange ||
  Object.values(group.childrenToUpdate).some(hasVisible) ||
  hasVisible(group.childrenRenderablesToUpdate) ||
  group.renderGroupChildren.some(hasChanged);

type Shown = Container & { texture?: Texture };

/**
 * All pictures that the node and its children show, uploaded or not. A `check` above 0 is the number of a render check, and is
 * noted on each visible node.
 */
export function visiblePictures(node: Shown, pictures = new Set<PictureSource>(), check = 0) {
  if (node.localDisplayStatus < 7) return pictures;
  if (check > 0 && node instanceof Node) node.markVisible(check);
  const source = node.texture?.source;
  if (source instanceof PictureSource) pictures.add(source);
  for (const child of node.children) visiblePictures(child, pictures, check);
  return pictures;
}
