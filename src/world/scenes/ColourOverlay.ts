/** One colour that covers the whole stage: it darkens everything behind it, or adds light to it. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../../engine/Engine";
import { Node } from "../../engine/node/Node";

/** px beyond each edge of the stage, since the scene can be moved. */
const MARGIN = 600;

export class ColourOverlay extends Node {
  private readonly colour = new Sprite(Texture.WHITE);

  constructor(blendMode: "multiply" | "add", depth: number) {
    super("ColourOverlay");
    this.depth = depth;
    this.touchable = false;
    this.colour.blendMode = blendMode;
    this.addChild(this.colour);
  }

  show(colour: number, opacity: number) {
    const { stageWidth, stageHeight } = engine.stage;
    this.visible = opacity > 0;
    this.colour.alpha = opacity;
    this.colour.tint = colour;
    this.colour.position.set(-MARGIN, -MARGIN);
    this.colour.setSize(stageWidth + 2 * MARGIN, stageHeight + 2 * MARGIN);
  }
}
