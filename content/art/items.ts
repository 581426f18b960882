/** Draws items: icons of the Noto set or our own pictures, all with the same round dark rim. */
import { ownItems } from "./ownItems";
import { INK } from "./shapes";

export interface ItemLook {
  /** Height of the box that the item is fitted into; its width unless given. */
  height?: number;
  /** Degrees that turn a slanted icon upright before it is fitted, so that a long item fills a long box. */
  upright?: number;
  /** Degrees that the fitted item is rotated. */
  turn?: number;
  /** Width and colour of the rim. */
  rim?: number;
  ink?: string;
  flip?: boolean;
  opacity?: number;
}

/** Description of an item within a drawing, which the picture renderer replaces by the item. */
export interface ItemMark {
  name: string;
  /** Size of the item without its rim. */
  box: [width: number, height: number];
  upright: number;
  rim: number;
  ink: string;
  /** Size of our own drawing, if it isn't an icon of the set; the drawing is then part of the mark. */
  own?: [width: number, height: number];
}

/**
 * An item within a drawing: its middle is at x, y, and it is fitted into `size` x `height`, with the rim around that.
 * `name`: an icon of the Noto set (https://icon-sets.iconify.design/noto), or a drawing of ownItems.ts.
 */
export function itemAt(name: string, x: number, y: number, size: number, look: ItemLook = {}) {
  const { height = size, upright = 0, turn = 0, rim = 3.5, ink = INK, flip = false, opacity = 1 } = look;
  const own = ownItems[name];
  const mark: ItemMark = { name, box: [size, height], upright, rim, ink, ...(own && { own: own.size }) };
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -1 : 1} 1)" opacity="${opacity}">` +
    `<item mark='${JSON.stringify(mark)}'>${own?.svg ?? ""}</item></g>`
  );
}
