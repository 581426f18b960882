/** What the stage looks like beside what was drawn last. */
import type { Container, RenderGroup, Texture } from "pixi.js";
import { Node } from "../node/Node";
import { PictureSource } from "./PictureSource";

/** The renderer notes for itself what has moved; of that only what can be seen counts. */
const hasVisible = ({ list, index }: { list: Container[]; index: number }) =>
  list.slice(0, index).some(({ globalDisplayStatus }) => globalDisplayStatus === 7);

/** Whether it looks different. */
export const hasChanged = (group: RenderGroup): boolean =>
  group.structureDidChange ||
  Object.values(group.childrenToUpdate).some(hasVisible) ||
  hasVisible(group.childrenRenderablesToUpdate) ||
  group.renderGroupChildren.some(hasChanged);

type Shown = Container & { texture?: Texture };

/** All pictures that are to be seen in it, also those that the graphics card has yet to get. */
export function visiblePictures(node: Shown, pictures = new Set<PictureSource>(), check = 0) {
  if (node.localDisplayStatus < 7) return pictures;
  if (check > 0 && node instanceof Node) node.markVisible(check);
  const source = node.texture?.source;
  if (source instanceof PictureSource) pictures.add(source);
  for (const child of node.children) visiblePictures(child, pictures, check);
  return pictures;
}
