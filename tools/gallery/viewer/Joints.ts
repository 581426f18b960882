/** Draws the joints of a skeleton over it, each with its name and a line to its parent. */
import { Container, Graphics, Text } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";

const COLOUR = 0xe02080;
const letters = {
  fontFamily: "sans-serif",
  fontSize: 6,
  fill: "#ffffff",
  stroke: { color: "#a01060", width: 2 },
};

export class Joints extends Container {
  private readonly lines = this.addChild(new Graphics());
  private readonly marks;

  constructor(private readonly skeleton: Skeleton) {
    super({ visible: false, zIndex: 9999 });
    engine.stage.addChild(this);
    const { joints } = skeleton.template;
    this.marks = joints.map(({ name, parent }) => ({
      joint: skeleton.joint(name),
      parent: joints[parent] ? skeleton.joint(joints[parent].name) : null,
      name: this.addChild(new Text({ text: name, style: letters, resolution: 4 })),
    }));
    engine.clock.everyFrameLate(this, this.draw);
  }

  override destroy() {
    engine.clock.cancel(this);
    super.destroy({ children: true });
  }

  private draw() {
    if (!this.visible) return;
    this.position.copyFrom(this.skeleton.position);
    this.scale.copyFrom(this.skeleton.scale);
    this.lines.clear();
    for (const { joint, parent, name } of this.marks) {
      if (!joint) continue;
      const { worldX: x, worldY: y } = joint;
      if (parent)
        this.lines.moveTo(parent.worldX, parent.worldY).lineTo(x, y).stroke({ color: COLOUR, width: 1 });
      this.lines.circle(x, y, 2).fill(COLOUR);
      name.position.set(x + 3, y - 4);
      name.scale.x = this.skeleton.scale.x < 0 ? -1 : 1; // keeps the names readable on a mirrored skeleton
    }
  }
}
