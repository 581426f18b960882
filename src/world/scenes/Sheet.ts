/** One colour over all that lies behind it: it darkens a place, or adds light to it. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../../engine/Engine";
import { Node } from "../../engine/node/Node";

/** px beyond the stage, for a scene that is moved. */
const MARGIN = 600;

export class Sheet extends Node {
  private readonly colour = new Sprite(Texture.WHITE);

  constructor(way: "multiply" | "add", depth: number) {
    super("Sheet");
    this.depth = depth;
    this.touchable = false;
    this.colour.blendMode = way;
    this.addChild(this.colour);
  }

  show(colour: number, share: number) {
    const { stageWidth, stageHeight } = engine.stage;
    this.visible = share > 0;
    this.colour.alpha = share;
    this.colour.tint = colour;
    this.colour.position.set(-MARGIN, -MARGIN);
    this.colour.setSize(stageWidth + 2 * MARGIN, stageHeight + 2 * MARGIN);
  }
}
