/** Pictures of the talent screen: the lanterns on the camp's tree. */
import { cap, lantern, tassel } from "../../art/lanterns";
import { at } from "../../art/shapes";
import { drawing } from "../drawing";

/** Sizes of the lanterns, by the cells of the item inside: 1x1, 1x2, 1x3, and anything wide. */
export const lanternSizes = [
  [112, 112],
  [112, 190],
  [112, 266],
  [196, 196],
] as const;
/** Width of the outline around the paper, in px. */
export const OUTLINE_WIDTH = 4;

const hung = (form: 0 | 1 | 2 | 3, light: "lit" | "dark") => {
  const [w, h] = lanternSizes[form];
  return drawing(at(w / 2 + OUTLINE_WIDTH, h / 2 + OUTLINE_WIDTH, 1, 0, lantern(w, h, light)), [
    w + 2 * OUTLINE_WIDTH,
    h + 2 * OUTLINE_WIDTH,
  ]);
};

export const talents = {
  lantern0: hung(0, "lit"),
  lantern1: hung(1, "lit"),
  lantern2: hung(2, "lit"),
  lantern3: hung(3, "lit"),
  darkLantern0: hung(0, "dark"),
  darkLantern1: hung(1, "dark"),
  darkLantern2: hung(2, "dark"),
  darkLantern3: hung(3, "dark"),
  lanternCap: drawing(cap(56), [62, 28]),
  wideLanternCap: drawing(cap(96), [102, 28]),
  tassel: drawing(tassel, [30, 40]),
};
