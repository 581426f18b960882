/** Finds the node under a point. It needs no renderer, so it also works in tests. */
import { type Container, Point } from "pixi.js";
import { Node } from "../node/Node";

/** The topmost node whose hit rectangle holds the point, which is given in the units of the parent of `root`. */
export function nodeAt(root: Container, x: number, y: number): Node | null {
  if (!root.visible || !root.renderable || (root instanceof Node && !root.touchable)) return null;
  root.updateLocalTransform();
  const { a, b, c, d } = root.localTransform;
  if (a * d === b * c) return null; // squeezed flat: nothing to hit
  const { x: ownX, y: ownY } = root.localTransform.applyInverse({ x, y }, new Point());
  if (root instanceof Node && root.clipRect && !root.clipRect.contains(ownX, ownY)) return null;
  root.sortChildren();
  for (let i = root.children.length - 1; i >= 0; i--) {
    const hit = nodeAt(root.children[i] as Container, ownX, ownY);
    if (hit) return hit;
  }
  return root instanceof Node && root.hitRect?.contains(ownX, ownY) ? root : null;
}

/** The node and all nodes above it, in the order in which they get its touch events. */
export function chainOf(node: Node | null): Node[] {
  const chain: Node[] = [];
  for (let one: Container | null = node; one; one = one.parent) if (one instanceof Node) chain.push(one);
  return chain;
}
