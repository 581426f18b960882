/** One textured rectangle in space, drawn behind everything: the far end of a scene. */
import { Sprite, Texture } from "pixi.js";
import { Node } from "../node/Node";
import type { Camera } from "./Camera";
import { Node3D } from "./Node3D";
import { Vector3 } from "./Vector";

/** In space: a square of side 1 round its middle, as wide and high as its scale says. */
export class Backdrop extends Node3D {
  /** On the stage; whoever shows the scene adds it below everything else. */
  readonly view = new Node("Backdrop");
  private readonly picture = new Sprite(Texture.EMPTY);
  private readonly corner = new Vector3();
  private readonly opposite = new Vector3();

  constructor(name = "") {
    super(name);
    this.view.addChild(this.picture);
  }

  get texture() {
    return this.picture.texture;
  }
  set texture(texture: Texture) {
    this.picture.texture = texture;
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
    this.picture.position.set(
      Math.min(this.corner.x, this.opposite.x),
      Math.min(this.corner.y, this.opposite.y),
    );
    this.picture.setSize(
      Math.abs(this.opposite.x - this.corner.x),
      Math.abs(this.opposite.y - this.corner.y),
    );
    this.view.active = this.activeInTree;
  }

  override destroy() {
    this.view.destroy();
    super.destroy();
  }
}
