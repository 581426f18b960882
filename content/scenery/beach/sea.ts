/**
 * Moving sea of the beach: glints of light, the wreck in the bay, ice in winter, and the wave that runs up the sand.
 */
import { beforeWaves, type Hour, lit, looks, roller, wave } from "../../art/beach";
import { at, line, path, withOpacity } from "../../art/shapes";
import { drift, round, sway, type Thing } from "../place";

/** Lines of light: x, y, length. */
export const glints = (name: string, lines: number[][], colour: (hour: Hour) => string, only?: Hour[]) =>
  lines.map(
    ([x, y, length], i): Thing<Hour> => ({
      name: `${name}${i}`,
      at: [x + length / 2, y],
      only,
      picture: (hour) => line("M-30 0H30", 5.5, colour(hour)),
      moves: {
        x: sway(5, 6, y * 0.043),
        sizeX: sway(0.12, 6, y * 0.06, length / 65),
        alpha: sway(0.3, 6, y * 0.043, 0.7),
      },
    }),
  );
/** Glints all over the bay. */
const bayGlints = [
  [333, 416, 54],
  [523, 412, 46],
  [616, 434, 66],
  [353, 444, 40],
  [503, 462, 64],
  [632, 476, 44],
  [381, 484, 74],
];
/** Glints below the sun and the moon. */
const glintsBelowSun = [
  [393, 409, 78],
  [394, 423, 80],
  [384, 437, 84],
  [412, 451, 52],
  [394, 467, 64],
  [419, 483, 36],
  [404, 501, 46],
];

const wreck: Thing<Hour>[] = [
  {
    name: "wreck",
    at: [588, 430],
    picture: (hour) =>
      lit(hour)(
        0,
        at(0, -6, 0.9, 0, [
          path("M-52 0C-40 -18 10 -26 58 -18L50 6C20 12 -30 10 -52 0Z", "#7a4b33"),
          path("M-52 0C-30 10 20 12 50 6L48 12C20 18 -36 16 -52 0Z", "#573322"),
          line("M8 -20L20 -92M2 -62L36 -56", 6, "#6a4029"),
          path("M5 -58L34 -52L26 -24L12 -30L6 -22Z", "#f1e2c4"),
        ]),
      ),
    moves: { turn: sway(2.4, 5.2), y: sway(1.5, 5.2, 0.2) },
  },
  {
    name: "wreckFoam",
    at: [588, 430],
    picture: (hour) => line("M-60 0h32M30 5h40", 5, withOpacity(looks[hour].foam, 0.8)),
    moves: { x: sway(4, 5.2, 0.3) },
  },
];

const ice = [
  [356, 470, 0.8],
  [470, 494, 1.08],
  [640, 486, 0.92],
].map(
  ([x, y, size], i): Thing<Hour> => ({
    name: `ice${i}`,
    at: [x, y],
    only: ["Snow"],
    picture: () =>
      path("M-25 0L-17 -11L13 -13L25 -2L17 6H-17Z", "#f6fbff") + path("M-25 0L25 -2L17 6H-17Z", "#b5d8ea"),
    moves: { sizeX: size, sizeY: size, y: sway(1.6, 4.4, i * 0.3), turn: sway(2, 4.4, i * 0.3 + 0.2) },
  }),
);

/** Middle of the visible shore. */
const SHORE: [x: number, y: number] = [515, 530];
/** A line of foam comes in; where it ends, the last wave runs up the wet sand, and back. */
const surf: Thing<Hour>[] = [
  {
    name: "roller",
    at: SHORE,
    picture: (hour) => at(-SHORE[0], -SHORE[1], 1, 0, roller(hour)),
    moves: {
      y: drift(-40, -6, 8),
      alpha: round(8, [
        [0, 0],
        [0.4, 0.5],
        [0.85, 0.5],
        [1, 0],
      ]),
    },
  },
  {
    name: "wave",
    at: SHORE,
    picture: (hour) => at(-SHORE[0], -SHORE[1], 1, 0, wave(hour)),
    moves: { y: sway(5, 8, 0.7, 5), turn: sway(0.4, 8, 0.6) },
  },
  { name: "shore", at: SHORE, picture: (hour) => at(-SHORE[0], -SHORE[1], 1, 0, beforeWaves(hour)) },
];

export const sea = [
  ...glints("glint", bayGlints, (hour) => withOpacity(looks[hour].foam, hour === "Night" ? 0.42 : 0.72)),
  ...glints("path", glintsBelowSun, (hour) => (hour === "Dusk" ? "#ffe6a0e6" : "#e6eeffb3"), [
    "Dusk",
    "Night",
  ]),
  ...wreck,
  ...ice,
  ...surf,
];
