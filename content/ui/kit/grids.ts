/**
 * Shared UI parts: item grids. A given place is the upper left corner of the first cell; the frame is 18 px wider on
 * each side.
 */
import type { Look } from "../../../src/toolkit/format";
import { CELL, type MaterialName } from "../../art/grid";
import { component, type Members, pages, part, picture } from "../author";
import { STITCHES } from "../drawings/grids";
import { cachedComponent } from "./componentCache";
import type { Area, Point } from "./places";

const FRAME_WIDTH = 18;

/**
 * Frame of a grid. The material tells whose it is: red canvas for what is carried, wood for a store or a stall, steel
 * for the safe box.
 */
export const gridFrame = (material: MaterialName, columns: number, rows: number, [x, y]: Point) =>
  part(
    cachedComponent(`${material}Frame${columns}x${rows}`, (name) => {
      const [w, h] = [columns * CELL + 2 * FRAME_WIDTH, rows * CELL + 2 * FRAME_WIDTH];
      const members: Members = { m_frame: picture(`${material}Frame`, [-3, -3, w + 6, h + 14]) };
      if (material === "canvas") Object.assign(members, seam(w, h));
      return component(name, [w, h], members);
    }),
    [x - FRAME_WIDTH, y - FRAME_WIDTH],
  );

/** A piece of canvas with stitches along its sides, as background for pockets. */
export const canvas = ([x, y, w, h]: Area) =>
  part(
    cachedComponent(`Canvas${w}x${h}`, (name) =>
      component(name, [w, h], { m_bg: picture("canvas", [-3, -3, w + 6, h + 14]), ...seam(w, h) }),
    ),
    [x, y],
  );

/** A frame with its empty cells. */
export const grid = (material: MaterialName, columns: number, rows: number, [x, y]: Point) =>
  part(
    cachedComponent(`${material}Grid${columns}x${rows}`, (name) => {
      const members: Members = { m_frame: gridFrame(material, columns, rows, [FRAME_WIDTH, FRAME_WIDTH]) };
      for (let i = 0; i < columns * rows; i++) {
        const [column, row] = [i % columns, Math.floor(i / columns)];
        members[`m_cell${i}`] = picture(`${material}Well`, [
          FRAME_WIDTH + column * CELL,
          FRAME_WIDTH + row * CELL,
        ]);
      }
      return component(name, [columns * CELL + 2 * FRAME_WIDTH, rows * CELL + 2 * FRAME_WIDTH], members);
    }),
    [x - FRAME_WIDTH, y - FRAME_WIDTH],
  );

/** Stitches along the four sides of a canvas frame; the stitches at the corners are part of the frame's picture. */
function seam(w: number, h: number) {
  const members: Members = {};
  const side = (length: number, at: (along: number) => [x: number, y: number], turn: number) => {
    const count = Math.round(length / STITCHES);
    for (let i = 0; i < count; i++) {
      const [x, y] = at(24 + (i * length) / count);
      members[`m_seam${Object.keys(members).length}`] = picture("stitches", [x, y, length / count, 6], {
        rotation: turn,
        pivot: [0, 0],
      });
    }
  };
  side(w - 48, (x) => [x, 6.5], 0);
  side(w - 48, (x) => [x, h - 14.5], 0);
  side(h - 50, (y) => [12.5, y], 90);
  side(h - 50, (y) => [w - 6.5, y], 90);
  return members;
}

/** Cover of a cell that isn't unlocked yet. */
export const closedCell = (material: MaterialName, [x, y]: Point) => picture(`${material}Closed`, [x, y]);

export type Quality = "0" | "1" | "2" | "3" | "4" | "5";
const qualityPages: Quality[] = ["0", "1", "2", "3", "4", "5"];
/** Pages for a controller that holds an item's quality. */
export const qualities = () => pages("0", "1", "2", "3", "4", "5");
/** Pictures for the pages of `qualities()`: `tile(…).on("m_Quality", byQuality("tile"))`. */
export const byQuality = (picture: "tile" | "foot"): Record<string, Look> =>
  Object.fromEntries(qualityPages.map((quality) => [quality, { url: `${picture}${quality}` }]));

/** Background of an item that takes columns x rows cells. */
export const tile = ([x, y]: Point, columns = 1, rows = 1, quality: Quality = "0") =>
  picture(`tile${quality}`, [x, y, columns * CELL, rows * CELL]);
/** Lower strip of an item's tile, for its price; the middle of the price's text is 21 px above the lower edge. */
export const foot = ([x, y]: Point, columns = 1, rows = 1, quality: Quality = "0") =>
  picture(`foot${quality}`, [x, y + rows * CELL - 36, columns * CELL, 34]);
/** Highlight of a cell that a dragged item would take; red where it doesn't fit. */
export const litCell = ([x, y]: Point, fits = true) => picture(fits ? "lit" : "unlit", [x - 10, y - 10]);
