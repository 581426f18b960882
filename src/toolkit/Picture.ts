/** A widget that shows a picture of a UI package, stretched to the widget's size. */
import { NineSliceSprite, Rectangle, Sprite, Texture } from "pixi.js";
import { mirrorAbove } from "../engine/render/mirrorAbove";
import type { Look } from "./format";
import { findPicture, type PackagePicture } from "./library";
import { Sector } from "./Sector";
import { type Area, isNear, Widget } from "./Widget";

/** Lower pictures at the upper edge are things, such as an awning or a sign, which would look odd upside down. */
const MIN_SCENERY_HEIGHT = 320;

export class Picture extends Widget {
  protected address = "";
  private sprite: Sprite | NineSliceSprite | null = null;
  /** Mirror image that continues a background above the screen, where mini-games have a strip behind the host's buttons. */
  private mirror: Sprite | null = null;
  private fillShare = 1;
  private fillSide: NonNullable<Look["fillFrom"]> = "left";
  /** Drawn in place of the sprite while `fillFrom` is "clock" and `fill` is between 0 and 1. */
  private sector: Sector | null = null;
  /** Whether the picture may be drawn larger than the widget, and is cropped to it. */
  protected isCropped = false;

  /** Address of the picture: "ui://Package/Name", or "ui://" and both ids. Nothing is shown if there is no such picture. */
  get url() {
    return this.address;
  }
  set url(url: string) {
    this.address = url;
    this.show(findPicture(url));
  }
  /** The share of the picture that is shown, from 0 to 1, beginning at the side `fillFrom`. */
  get fill() {
    return this.fillShare;
  }
  set fill(share: number) {
    this.fillShare = Math.min(1, Math.max(0, share));
    this.updateClip();
  }
  /** "clock" reveals the picture clockwise, round its middle. */
  get fillFrom() {
    return this.fillSide;
  }
  set fillFrom(from: NonNullable<Look["fillFrom"]>) {
    this.fillSide = from;
    this.updateClip();
  }

  /** Whether the picture has nine-slice borders, which keep their size, so that it can be drawn in any size. */
  get stretches() {
    return this.sprite instanceof NineSliceSprite;
  }

  override applyLook(look: Look) {
    super.applyLook(look);
    if ("url" in look) this.url = look.url ?? "";
    if ("fillFrom" in look) this.fillFrom = look.fillFrom ?? "left";
    if ("fill" in look) this.fill = look.fill ?? 1;
  }

  /** Shows a picture, or nothing for null. A widget without a size takes the picture's size. */
  protected show(picture: PackagePicture | null) {
    if (this.disposed) return;
    const { texture, nine } = picture ?? { texture: Texture.EMPTY };
    const Kind = nine ? NineSliceSprite : Sprite;
    if (!(this.sprite instanceof Kind)) {
      this.sprite?.destroy();
      this.sprite = this.node.addChild(new Kind({ texture }));
    }
    this.sprite.texture = texture;
    if (nine) {
      const [leftWidth, topHeight, rightWidth, bottomHeight] = nine;
      Object.assign(this.sprite, { leftWidth, topHeight, rightWidth, bottomHeight });
    }
    if (picture) this.setSize(this.width || texture.width, this.height || texture.height);
    this.stretch();
    this.updateClip();
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    this.stretch();
    this.updateClip();
  }

  protected stretch() {
    if (!this.sprite) return;
    const { left, top, width, height } = this.drawnAt(this.sprite.texture.width, this.sprite.texture.height);
    this.sprite.position.set(left, top);
    this.sprite.setSize(width, height);
    const isGapAbove = this.strips.above + this.filledArea.top > 0;
    if (isGapAbove && this.height >= MIN_SCENERY_HEIGHT && this.sprite instanceof Sprite) {
      this.mirror ??= this.node.addChild(new Sprite());
      mirrorAbove(this.sprite, this.mirror);
    } else {
      this.mirror?.destroy();
      this.mirror = null;
    }
  }
  /**
   * Where a picture of the widget's size is drawn. In the strips above and below the stage, backgrounds that begin at a screen's upper
   * edge and are as high are stretched. Others, such as maps, have things on them that mustn't move, and are mirrored above.
   */
  protected get filledArea(): Area {
    const { parent, strips, area, width, height } = this;
    const fillsParent = isNear(area.top, 0) && height > (parent?.height ?? 0) - 1;
    const above = fillsParent ? strips.above : 0;
    return { left: 0, top: -above, width, height: above + height + strips.below };
  }
  /** Rectangle within the widget in which a picture of this size is drawn. */
  protected drawnAt(_width: number, _height: number): Area {
    return this.filledArea;
  }

  /** Hides the part of the picture that `fill` and cropping cut off. */
  protected updateClip() {
    const { fillShare, fillSide, filledArea, node, sprite } = this;
    const { top, width, height } = filledArea;
    if (this.disposed) return;
    const isRound = fillSide === "clock" && fillShare > 0 && fillShare < 1;
    if (sprite) sprite.visible = fillShare > 0 && !isRound;
    if (isRound && sprite) {
      this.sector ??= node.addChild(new Sector());
      this.sector.show(sprite.texture, this.drawnAt(sprite.texture.width, sprite.texture.height), fillShare);
    } else {
      this.sector?.destroy();
      this.sector = null;
    }
    if (isRound || fillShare === 0 || (fillShare === 1 && !this.isCropped)) {
      if (node.clipRect) node.clipRect = null;
      return;
    }
    const widthShare = fillSide === "left" || fillSide === "right" ? fillShare : 1;
    const heightShare = fillSide === "top" || fillSide === "bottom" ? fillShare : 1;
    const x = fillSide === "right" ? width * (1 - fillShare) : 0;
    const y = fillSide === "bottom" ? top + height * (1 - fillShare) : top;
    const above = this.mirror ? this.strips.above : 0;
    node.clipRect = new Rectangle(x, y - above, width * widthShare, above + height * heightShare);
  }
}
