/** A node that shows one picture. The node's pivot moves it. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../Engine";
import { Node } from "./Node";

export class ImageNode extends Node {
  private readonly picture = new Sprite(Texture.EMPTY);
  private wanted = "";

  /** `anchor`: what of the picture lies at 0, 0. It is the upper left corner, if nothing is said. */
  constructor(name = "", anchor: readonly [x: number, y: number] = [0, 0]) {
    super(name);
    this.picture.anchor.set(...anchor);
    this.addChild(this.picture);
  }

  get texture() {
    return this.picture.texture;
  }
  set texture(texture: Texture) {
    this.wanted = "";
    this.picture.texture = texture;
  }

  /** Shows the picture as soon as it has come; one that is missing leaves nothing to see. */
  load(url: string) {
    this.wanted = url;
    const show = () => {
      // Another picture may have been asked for meanwhile.
      if (this.wanted === url && !this.destroyed)
        this.picture.texture = engine.loader.texture(url) ?? Texture.EMPTY;
    };
    if (engine.loader.texture(url)) show();
    else engine.loader.bring([url], show);
  }

  clear() {
    this.texture = Texture.EMPTY;
  }
}
