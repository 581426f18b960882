/** A picture of a package, stretched to the widget's size. */
import { NineSliceSprite, Rectangle, Sprite, Texture } from "pixi.js";
import type { Look } from "./format";
import { type Art, artAt } from "./library";
import { Sector } from "./Sector";
import { type Area, Widget } from "./Widget";

export class Picture extends Widget {
  protected address = "";
  private sprite: Sprite | NineSliceSprite | null = null;
  private share = 1;
  private from: NonNullable<Look["fillFrom"]> = "left";
  /** Stands in for the picture while a part of it is shown as a clock's hand would. */
  private sector: Sector | null = null;
  /** The picture may be drawn larger than the widget: what stands out is cut off. */
  protected crops = false;

  /** "ui://Package/Name", or "ui://" and the ids; what doesn't exist shows nothing. */
  get url() {
    return this.address;
  }
  set url(url: string) {
    this.address = url;
    this.draw(artAt(url));
  }
  /** The share of it that is shown, from one side or round like a clock's hand. */
  get fill() {
    return this.share;
  }
  set fill(share: number) {
    this.share = Math.min(1, Math.max(0, share));
    this.cut();
  }
  get fillFrom() {
    return this.from;
  }
  set fillFrom(from: NonNullable<Look["fillFrom"]>) {
    this.from = from;
    this.cut();
  }

  /** Its borders keep their size, so it may be as narrow as it likes. */
  get stretches() {
    return this.sprite instanceof NineSliceSprite;
  }

  override wear(look: Look) {
    super.wear(look);
    if ("url" in look) this.url = look.url ?? "";
    if ("fillFrom" in look) this.fillFrom = look.fillFrom ?? "left";
    if ("fill" in look) this.fill = look.fill ?? 1;
  }

  /** Without a size of its own the widget takes the picture's. */
  protected draw(art: Art | null) {
    if (this.disposed) return;
    const { texture, nine } = art ?? { texture: Texture.EMPTY };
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
    if (art) this.setSize(this.width || texture.width, this.height || texture.height);
    this.stretch();
    this.cut();
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    this.stretch();
    this.cut();
  }

  protected stretch() {
    if (!this.sprite) return;
    const { left, top, width, height } = this.drawnAt(this.sprite.texture.width, this.sprite.texture.height);
    this.sprite.position.set(left, top);
    this.sprite.setSize(width, height);
  }
  /** Where in the widget a picture of that size is drawn. */
  protected drawnAt(_width: number, _height: number): Area {
    return { left: 0, top: 0, width: this.width, height: this.height };
  }

  protected cut() {
    const { share, from, width, height, node, sprite } = this;
    if (this.disposed) return;
    const isRound = from === "clock" && share > 0 && share < 1;
    if (sprite) sprite.visible = share > 0 && !isRound;
    if (isRound && sprite) {
      this.sector ??= node.addChild(new Sector());
      this.sector.show(sprite.texture, this.drawnAt(sprite.texture.width, sprite.texture.height), share);
    } else {
      this.sector?.destroy();
      this.sector = null;
    }
    if (isRound || share === 0 || (share === 1 && !this.crops)) {
      if (node.clipRect) node.clipRect = null;
      return;
    }
    const across = from === "left" || from === "right" ? share : 1;
    const down = from === "top" || from === "bottom" ? share : 1;
    const x = from === "right" ? width * (1 - share) : 0;
    const y = from === "bottom" ? height * (1 - share) : 0;
    node.clipRect = new Rectangle(x, y, width * across, height * down);
  }
}
