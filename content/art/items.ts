/** Things to pick up: icons of the Noto set, or our own pictures, with the round dark rim that all of them have. */
import { ownItems } from "./ownItems";
import { INK } from "./shapes";

export interface ItemLook {
  /** Of the box that it fits into; as wide as high unless said. */
  height?: number;
  /** Turns a slanted icon before it is fitted, so that long things fill long boxes. */
  upright?: number;
  /** Tilts the finished one. */
  turn?: number;
  /** Width and colour of the rim. */
  rim?: number;
  ink?: string;
  flip?: boolean;
  opacity?: number;
}

/** What the picture painter reads of an item. */
export interface ItemMark {
  name: string;
  /** Of the item without its rim. */
  box: [width: number, height: number];
  upright: number;
  rim: number;
  ink: string;
  /** Of our own drawing, which then stands in the mark. */
  own?: [width: number, height: number];
}

/**
 * An item within a drawing: its middle at x, y, fitted into `size` by `height`; the rim comes on top of that.
 * `name` is one of the Noto set (https://icon-sets.iconify.design/noto), or of ownItems.ts.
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
