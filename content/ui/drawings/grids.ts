/** Pictures of item grids: frames, cells and tiles. */
import {
  CELL,
  closedCell,
  foot,
  gridFrame,
  lit,
  type MaterialName,
  materials,
  qualities,
  slab,
  tile,
  well,
} from "../../art/grid";
import { line } from "../../art/shapes";
import { type Drawing, drawing } from "../drawing";

const names = Object.keys(materials) as MaterialName[];
const each = <P extends string>(prefix: P, draw: (material: MaterialName) => Drawing) =>
  Object.fromEntries(names.map((name) => [`${name}${prefix}`, draw(name)])) as Record<
    `${MaterialName}${P}`,
    Drawing
  >;

/** Length of one piece of the seam, in px: five stitches. */
export const STITCHES = 95;
const stitches = line(`M4 3${"h11m8 0".repeat(5)}`, 3, "#ffd7a6");

type Quality = "0" | "1" | "2" | "3" | "4" | "5";
const byQuality = <P extends string>(prefix: P, draw: (quality: number) => Drawing) =>
  Object.fromEntries(qualities.map((_, i) => [`${prefix}${i}`, draw(i)])) as Record<
    `${P}${Quality}`,
    Drawing
  >;

export const grids = {
  /** Frames are 18 px wider than their cells on each side. */
  ...each("Frame", (name) => drawing(gridFrame(3, 3, 90, 90, name), [96, 104], [42, 42, 42, 50])),
  /** Canvas without cells. */
  canvas: drawing(slab(3, 3, 90, 90, "canvas"), [96, 104], [42, 42, 42, 50]),
  ...each("Well", (name) => drawing(well(0, 0, name), [CELL, CELL], [20, 20, 20, 20])),
  ...each("Closed", (name) => drawing(closedCell[name], [CELL, CELL])),
  /** Piece of the seam that is laid along the sides of a canvas frame. */
  stitches: drawing(stitches, [STITCHES, 6]),

  /** Background of an item, by quality. */
  ...byQuality("tile", (quality) => drawing(tile(0, 0, 1, 1, quality), [CELL, CELL], [20, 20, 20, 24])),
  /** Lower strip of an item's tile, for its price. */
  ...byQuality("foot", (quality) => drawing(foot(0, 2, CELL, quality), [CELL, 34], [20, 4, 20, 28])),
  /** Highlighted cells are 10 px wider than a cell on each side. */
  lit: drawing(lit(10, 10, true), [CELL + 20, CELL + 20]),
  unlit: drawing(lit(10, 10, false), [CELL + 20, CELL + 20]),
};
