/** Functions for the pictures of the screens. */
import { type ItemLook, itemAt } from "../art/items";
import { down, rect } from "../art/shapes";

/** A picture of the screens, before it is rendered. */
export interface Drawing {
  /** SVG text, with the upper left corner at 0, 0. */
  svg: string;
  size: [width: number, height: number];
  /** Left, top, right and bottom borders that aren't stretched with the picture. */
  nine?: [left: number, top: number, right: number, bottom: number];
}

export const drawing = (svg: string, size: [number, number], nine?: Drawing["nine"]): Drawing =>
  nine ? { svg, size, nine } : { svg, size };

/** Vertical colour gradient, stretched to the size of a background. */
export const gradient = (height: number, ...colours: string[]) =>
  drawing(rect(0, 0, 8, height, 0, down(...colours)), [8, height]);

/**
 * An item as a picture of its own, `size` px wide with its rim. (`itemAt()` of ../art/items draws one into another
 * picture.)
 */
export function item(name: string, size: number, look: Omit<ItemLook, "turn"> = {}): Drawing {
  const { height = size, rim = 3.5 } = look;
  const inner = { ...look, height: height - 2 * rim };
  return { svg: itemAt(name, size / 2, height / 2, size - 2 * rim, inner), size: [size, height] };
}
