/** A node that shows one picture. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../Engine";
import { Node } from "./Node";

export class ImageNode extends Node {
  private readonly sprite = new Sprite(Texture.EMPTY);
  /** Url of the picture that is being loaded; "" when a texture was set directly. */
  private requestedUrl = "";

  /** `anchor` is the point of the picture that lies at the node's 0, 0, in shares of its size. */
  constructor(name = "", anchor: readonly [x: number, y: number] = [0, 0]) {
    super(name);
    this.sprite.anchor.set(...anchor);
    this.addChild(this.sprite);
  }

  get texture() {
    return this.sprite.texture;
  }
  set texture(texture: Texture) {
    this.requestedUrl = "";
    this.sprite.texture = texture;
  }

  /** Shows the picture as soon as it is loaded, or nothing if it is missing. */
  load(url: string) {
    this.requestedUrl = url;
    const show = () => {
      // Another picture may have been set meanwhile.
      if (this.requestedUrl === url && !this.destroyed)
        this.sprite.texture = engine.loader.texture(url) ?? Texture.EMPTY;
    };
    if (engine.loader.texture(url)) show();
    else engine.loader.loadPictures([url], show);
  }

  clear() {
    this.texture = Texture.EMPTY;
  }
}
