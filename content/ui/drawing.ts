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
