/** Draws the touch areas of all nodes: green, or red where they are too small for a finger. */
import { type Container, Graphics, Matrix, Rectangle } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";

/** px of the design that a finger needs. */
const MIN_TOUCH_SIZE = 88;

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
    if (this.visible) this.markNode(engine.stage, new Matrix(), new Rectangle(-1e5, -1e5, 2e5, 2e5));
  }

  /** `visibleArea`: the part of the stage in which the node isn't clipped. */
  private markNode(node: Container, parent: Matrix, visibleArea: Rectangle) {
    if (!node.visible || !node.renderable || (node instanceof Node && !node.touchable)) return;
    node.updateLocalTransform();
    const matrix = parent.clone().append(node.localTransform);
    let childArea = visibleArea;
    if (node instanceof Node) {
      if (node.clipRect) childArea = overlap(onStage(node.clipRect, matrix), visibleArea);
      if (node.hitRect) this.drawFrame(overlap(onStage(node.hitRect, matrix), childArea));
    }
    for (const child of node.children) this.markNode(child, matrix, childArea);
  }

  private drawFrame({ x, y, width, height }: Rectangle) {
    if (width <= 0 || height <= 0) return;
    const isSmall = Math.min(width, height) < MIN_TOUCH_SIZE - 0.5;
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
