/** One textured rectangle in space, drawn behind everything: the far end of a scene. */
import { Sprite, Texture } from "pixi.js";
import { engine } from "../Engine";
import { Node } from "../node/Node";
import type { Camera } from "./Camera";
import { Node3D } from "./Node3D";
import { Vector3 } from "./Vector";

/** In space: a square of side 1 round its middle, as wide and high as its scale says. */
export class Backdrop extends Node3D {
  /** On the stage; whoever shows the scene adds it below everything else. */
  readonly view = new Node("Backdrop");
  private readonly picture = new Sprite(Texture.EMPTY);
  /** What was there before, over it while it fades away. */
  private readonly past = new Sprite(Texture.EMPTY);
  private fading = 1;
  private readonly corner = new Vector3();
  private readonly opposite = new Vector3();

  constructor(name = "") {
    super(name);
    this.view.addChild(this.picture);
    this.view.addChild(this.past);
    this.past.alpha = 0;
  }

  get texture() {
    return this.picture.texture;
  }
  set texture(texture: Texture) {
    this.picture.texture = texture;
  }

  /** Shows another picture, in that light, within so many ms. */
  fadeTo(texture: Texture, light: number, ms: number) {
    const { picture, past } = this;
    const isFirst = picture.texture === Texture.EMPTY;
    past.texture = picture.texture;
    past.tint = picture.tint;
    past.alpha = isFirst ? 0 : 1;
    this.fading = ms;
    picture.texture = texture;
    picture.tint = light;
  }

  protected override blank(): this {
    const copy = new Backdrop();
    copy.texture = this.texture;
    return copy as this;
  }

  /** Puts the picture where the camera sees the rectangle. */
  follow(camera: Camera) {
    const { position, scale } = this;
    const matrix = camera.viewProjection;
    camera.project(
      this.corner.set(position.x - scale.x / 2, position.y + scale.y / 2, position.z),
      this.corner,
      matrix,
    );
    camera.project(
      this.opposite.set(position.x + scale.x / 2, position.y - scale.y / 2, position.z),
      this.opposite,
      matrix,
    );
    this.lay(this.picture);
    if (this.past.alpha > 0) {
      this.lay(this.past);
      this.past.alpha = Math.max(0, this.past.alpha - engine.clock.delta / this.fading);
      if (this.past.alpha === 0) this.forgetPast();
    }
    this.view.active = this.activeInTree;
  }

  /** It takes 12 MB of the graphics card, and is wanted again in hours, if at all. */
  private forgetPast() {
    const { source } = this.past.texture;
    this.past.texture = Texture.EMPTY;
    if (source !== this.texture.source) source.unload();
  }

  private lay(picture: Sprite) {
    const { corner, opposite } = this;
    picture.position.set(Math.min(corner.x, opposite.x), Math.min(corner.y, opposite.y));
    picture.setSize(Math.abs(opposite.x - corner.x), Math.abs(opposite.y - corner.y));
  }

  override destroy() {
    this.view.destroy();
    super.destroy();
  }
}
