/** One textured rectangle in space, drawn behind everything: the far end of a scene. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../Engine";
import { Node } from "../node/Node";
import { mirrorAbove, mirrorBelow } from "../render/mirrorAbove";
import type { Camera } from "./Camera";
import { Node3D } from "./Node3D";
import { Vector3 } from "./Vector";

/** In space it is a square with sides of length 1 round its position, enlarged by its scale. */
export class Backdrop extends Node3D {
  /** The node that draws it, to be added to the stage below everything else. */
  readonly view = new Node("Backdrop");
  private readonly picture = new Sprite(Texture.EMPTY);
  /** The previous picture, which lies over the new one while it fades out. */
  private readonly previous = new Sprite(Texture.EMPTY);
  /** Continue these two above: in mini-games, long phones show more than the picture has. */
  private readonly above = engine.stage.isWindowFilled ? [new Sprite(), new Sprite()] : [];
  /** Continue them below: the panel of a long question lifts the scene off the lower edge. */
  private readonly below = [new Sprite(), new Sprite()];
  private fadeMs = 1;
  private readonly topLeft = new Vector3();
  private readonly bottomRight = new Vector3();

  constructor(name = "") {
    super(name);
    this.view.addChild(this.picture, this.previous, ...this.above, ...this.below);
    this.previous.alpha = 0;
  }

  get texture() {
    return this.picture.texture;
  }
  set texture(texture: Texture) {
    this.picture.texture = texture;
  }

  /** Fades to another picture in `ms`; `light` is its tint. */
  fadeTo(texture: Texture, light: number, ms: number) {
    const { picture, previous } = this;
    const isFirst = picture.texture === Texture.EMPTY;
    previous.texture = picture.texture;
    previous.tint = picture.tint;
    previous.alpha = isFirst ? 0 : 1;
    this.fadeMs = ms;
    picture.texture = texture;
    picture.tint = light;
  }

  protected override createCopyTarget(): this {
    const copy = new Backdrop();
    copy.texture = this.texture;
    return copy as this;
  }

  /** Places the picture where the camera sees the rectangle, and continues a fade. To be called every frame. */
  follow(camera: Camera) {
    const { position, scale } = this;
    const matrix = camera.viewProjection;
    camera.project(
      this.topLeft.set(position.x - scale.x / 2, position.y + scale.y / 2, position.z),
      this.topLeft,
      matrix,
    );
    camera.project(
      this.bottomRight.set(position.x + scale.x / 2, position.y - scale.y / 2, position.z),
      this.bottomRight,
      matrix,
    );
    this.placeSprite(this.picture);
    if (this.previous.alpha > 0) {
      this.placeSprite(this.previous);
      this.previous.alpha = Math.max(0, this.previous.alpha - engine.clock.delta / this.fadeMs);
      if (this.previous.alpha === 0) this.unloadPrevious();
    }
    const pictures = [this.picture, this.previous];
    for (const [i, mirror] of this.above.entries()) mirrorAbove(pictures[i], mirror);
    for (const [i, mirror] of this.below.entries()) mirrorBelow(pictures[i], mirror);
    this.view.active = this.activeInTree;
  }

  /** Frees the previous picture, which takes 12 MB on the graphics card and isn't needed for hours. */
  private unloadPrevious() {
    const { source } = this.previous.texture;
    this.previous.texture = Texture.EMPTY;
    if (source !== this.texture.source) source.unload();
  }

  private placeSprite(picture: Sprite) {
    const { topLeft, bottomRight } = this;
    picture.position.set(Math.min(topLeft.x, bottomRight.x), Math.min(topLeft.y, bottomRight.y));
    picture.setSize(Math.abs(bottomRight.x - topLeft.x), Math.abs(bottomRight.y - topLeft.y));
  }

  override destroy() {
    this.view.destroy();
    super.destroy();
  }
}
