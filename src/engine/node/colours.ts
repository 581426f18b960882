/** Colour filters for nodes. A matrix has four rows of five factors, for red, green, blue and alpha. */
import { ColorMatrixFilter } from "pixi.js";

export type ColourMatrix = ColorMatrixFilter["matrix"];

export function createColourFilter(matrix: ColourMatrix) {
  const filter = new ColorMatrixFilter({ resolution: "inherit" }); // else it blurs on sharp screens
  filter.matrix = matrix;
  return filter;
}

/** Turns colours grey, but for a hint of their hue. */
export const greyMatrix: ColourMatrix = [
  0.36, 0.5, 0.14, 0, 0.04, 0.3, 0.56, 0.14, 0, 0.04, 0.3, 0.5, 0.2, 0, 0.04, 0, 0, 0, 1, 0,
];
