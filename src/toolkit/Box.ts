/** A flat colour, with round corners if it likes. */
import { Color, Graphics } from "pixi.js";
import type { Look } from "./format";
import { type Area, Widget } from "./Widget";

export class Box extends Widget {
  private readonly shape = this.node.addChild(new Graphics());
  private corners = 0;

  /** "#rrggbbaa" when something shines through. */
  override get colour() {
    return super.colour;
  }
  override set colour(colour: string) {
    super.colour = colour;
    this.shape.alpha = new Color(colour).alpha;
  }
  /** Nothing shines through it, and it has no corners where something would. */
  get isOpaque() {
    return this.shape.alpha === 1 && this.corners === 0;
  }
  get round() {
    return this.corners;
  }
  set round(radius: number) {
    this.corners = radius;
    this.draw();
  }

  override wear(look: Look) {
    super.wear(look);
    if ("round" in look) this.round = look.round ?? 0;
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    this.draw();
  }

  /** White: the widget's colour multiplies it. */
  private draw() {
    if (this.disposed) return;
    const { width, height, corners } = this;
    this.shape.clear();
    if (corners) this.shape.roundRect(0, 0, width, height, corners);
    else this.shape.rect(0, 0, width, height);
    this.shape.fill(0xffffff);
  }
}
