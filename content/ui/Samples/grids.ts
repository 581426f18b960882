/** Sample page: item grids. */
import { CELL } from "../../art/grid";
import { type Members, picture } from "../author";
import * as kit from "../kit";
import type { PictureName } from "../pictures";
import { sample } from "./sample";

const X = 48;
const things: [
  PictureName,
  column: number,
  row: number,
  columns: number,
  rows: number,
  quality: kit.Quality,
][] = [
  ["coconut", 0, 0, 2, 2, "1"],
  ["bell", 2, 0, 2, 2, "4"],
  ["coin", 4, 0, 1, 1, "0"],
  ["gear", 5, 0, 1, 1, "2"],
  ["diamond", 4, 1, 1, 1, "5"],
  ["energy", 5, 1, 1, 2, "3"],
];
const goods: Members = {};
for (const [thing, column, row, columns, rows, quality] of things) {
  const [x, y] = [X + column * CELL, 176 + row * CELL];
  goods[`m_${thing}Tile`] = kit.tile([x, y], columns, rows, quality);
  const size = columns === 1 ? 60 : 130;
  goods[`m_${thing}`] = picture(thing, [
    x + (columns * CELL - size) / 2,
    y + (rows * CELL - size) / 2 - 2,
    size,
    size,
  ]);
}

export const SampleGrids = sample("SampleGrids", "格子", "#2f6b62", {
  m_store: kit.grid("wood", 7, 4, [X, 176]),
  ...goods,
  m_planks: kit.closedCell("wood", [X + 6 * CELL, 176]),
  m_bag: kit.grid("canvas", 7, 4, [X, 592]),
  m_price: kit.tile([X, 592], 2, 2, "3"),
  m_priceFoot: kit.foot([X, 592], 2, 2, "3"),
  m_priceThing: picture("bell", [X + 37, 605]),
  m_priceWords: kit.heading("x180", [X, 592 + 141, 178, 32], 25),
  m_lit: kit.litCell([X + 3 * CELL, 592 + CELL]),
  m_lit2: kit.litCell([X + 3 * CELL, 592 + 2 * CELL]),
  m_unlit: kit.litCell([X + 5 * CELL, 592 + CELL], false),
  m_patch: kit.closedCell("canvas", [X + 6 * CELL, 592]),
  m_name: kit.paperLabel("我的战利品", [272, 952, 176]),
  m_safe: kit.grid("steel", 4, 2, [X, 1026]),
  m_shutter: kit.closedCell("steel", [X + 3 * CELL, 1026]),
  m_safeName: kit.steelLabel("安全箱", [170, 990, 112]),
  m_leave: kit.wordButton("orange", "离开", [440, 1108, 248, 98]),
});
