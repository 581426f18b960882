/** Draws where a finger is heard: green, or red where a place is too small for one. */
import { type Container, Graphics, Matrix, Rectangle } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";

/** px of the design that a finger needs. */
const FINGER = 88;

export class TouchAreas extends Graphics {
  constructor() {
    super();
    this.visible = false;
    this.zIndex = 9999;
    engine.stage.addChild(this);
    engine.clock.everyFrameLate(this, this.draw);
  }

  override destroy() {
    engine.clock.cancel(this);
    super.destroy();
  }

  private draw() {
    this.clear();
    if (this.visible) this.mark(engine.stage, new Matrix(), new Rectangle(-1e5, -1e5, 2e5, 2e5));
  }

  /** `window` is what is seen of the node, on the stage. */
  private mark(node: Container, parent: Matrix, window: Rectangle) {
    if (!node.visible || !node.renderable || (node instanceof Node && !node.touchable)) return;
    node.updateLocalTransform();
    const matrix = parent.clone().append(node.localTransform);
    let seen = window;
    if (node instanceof Node) {
      if (node.clipRect) seen = overlap(onStage(node.clipRect, matrix), window);
      if (node.hitRect) this.frame(overlap(onStage(node.hitRect, matrix), seen));
    }
    for (const child of node.children) this.mark(child, matrix, seen);
  }

  private frame({ x, y, width, height }: Rectangle) {
    if (width <= 0 || height <= 0) return;
    const isSmall = Math.min(width, height) < FINGER - 0.5;
    const colour = isSmall ? 0xe02020 : 0x109030;
    this.rect(x, y, width, height).stroke({ color: colour, width: 3, alignment: 1 });
    if (isSmall) this.fill({ color: colour, alpha: 0.3 });
  }
}

const onStage = (rect: Rectangle, matrix: Matrix) => {
  const [a, b] = [
    matrix.apply({ x: rect.left, y: rect.top }),
    matrix.apply({ x: rect.right, y: rect.bottom }),
  ];
  const [x, y] = [Math.min(a.x, b.x), Math.min(a.y, b.y)];
  return new Rectangle(x, y, Math.abs(a.x - b.x), Math.abs(a.y - b.y));
};
const overlap = (a: Rectangle, b: Rectangle) => {
  const [x, y] = [Math.max(a.x, b.x), Math.max(a.y, b.y)];
  return new Rectangle(x, y, Math.min(a.right, b.right) - x, Math.min(a.bottom, b.bottom) - y);
};
