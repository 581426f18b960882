/** What pictures of the screens are made of. */
import { type ItemLook, itemAt } from "../art/items";

/** A picture of the screens, before it is painted. */
export interface Drawing {
  /** SVG text; its upper left corner is at 0, 0. */
  svg: string;
  size: [width: number, height: number];
  /** Left, top, right, bottom: borders that keep their size when the picture is stretched. */
  nine?: [left: number, top: number, right: number, bottom: number];
}

export const drawing = (svg: string, size: [number, number], nine?: Drawing["nine"]): Drawing =>
  nine ? { svg, size, nine } : { svg, size };

/** An item as a picture of its own, `size` wide with its rim. (`itemAt()` of ../art/items puts one into a drawing.) */
export function item(name: string, size: number, look: Omit<ItemLook, "turn"> = {}): Drawing {
  const { height = size, rim = 3.5 } = look;
  const inner = { ...look, height: height - 2 * rim };
  return { svg: itemAt(name, size / 2, height / 2, size - 2 * rim, inner), size: [size, height] };
}
