/** The camp fire between the second and the third survivor: flames, sparks, smoke, and its light. */
import { type Hour, lit, shadeOf } from "../../art/beach";
import { hearth, tongue } from "../../art/island";
import { FIRELIGHT, LAMPLIGHT } from "../../art/light";
import { circle, line, path, shape } from "../../art/shapes";
import { drift, glow, round, shownWhile, sway, type Thing } from "../place";

/**
 * Place, width, height, lean, and period in seconds of each flame. All are drawn in one colour before the next colour,
 * so that they have one common outline.
 */
const tongues = [
  { x: -21, width: 13, height: 62, lean: -8, every: 1.1 },
  { x: 24, width: 13, height: 58, lean: 10, every: 0.94 },
  { x: 1, width: 23, height: 104, lean: 5, every: 1.3 },
];
const flames = (name: string, size: number, picture: (d: string) => string): Thing<Hour>[] =>
  tongues.map(({ x, width, height, lean, every }, i) => ({
    name: `${name}${i}`,
    on: `tongue${i}`,
    at: [-x * (1 - size) * 0.6, 0],
    picture: () => picture(tongue(width * size, height * size, lean * size)),
    moves: { turn: sway(3 / size, every, 0.3 * i + size) },
  }));

const sparks = [
  { x: -18, every: 2.6, start: 0 },
  { x: 14, every: 3.1, start: 0.3 },
  { x: -2, every: 2.2, start: 0.7 },
  { x: 24, every: 3.7, start: 0.55 },
].flatMap(({ x, every, start }, i): Thing<Hour>[] => [
  {
    name: `spark${i}`,
    at: [x, 0],
    picture: () => circle(0, 0, 3.4, "#ffb52e"),
    moves: {
      x: sway(9, every / 2, start),
      y: drift(-70, -190, every, start),
      alpha: round(
        every,
        [
          [0, 0],
          [0.2, 1],
          [0.6, 1],
          [1, 0],
        ],
        start,
      ),
    },
  },
]);

/** Hot air, drawn as two wavy lines. */
const smoke = [0, 1, 2].map(
  (i): Thing<Hour> => ({
    name: `smoke${i}`,
    at: [[-12, 12, 2][i], 0],
    picture: (hour) => line("M0 22q-9 -11 0 -22t0 -22", 6, hour === "Night" ? "#a9aede" : "#6d5a52"),
    moves: {
      x: sway(5, 3.3, i / 3),
      y: drift(-120, -214, 6.6, i / 3),
      sizeY: drift(0.7, 1.25, 6.6, i / 3),
      alpha: glow(0.3, 6.6, i / 3),
    },
  }),
);

/** Brightness of the fire's light by hour: on the sand, and in the air. */
const light = Object.entries({ Dusk: [0.62, 0.16], Night: [0.95, 0.4], Snow: [0.5, 0] }).flatMap(
  ([hour, [sand, air]]): Thing<Hour>[] => [
    {
      name: `sand${hour}`,
      at: [0, -4],
      only: [hour as Hour],
      picture: () => circle(0, 0, 40, FIRELIGHT),
      moves: {
        sizeX: sway(0.1, 1.7, 0, 8.4),
        sizeY: sway(0.05, 1.7, 0, 3.5),
        alpha: sway(0.07, 2.3, 0, sand),
      },
    },
    {
      name: `air${hour}`,
      at: [0, -56],
      only: [hour as Hour],
      light: true,
      picture: () => circle(0, 0, 40, LAMPLIGHT),
      moves: { sizeX: 6.4, sizeY: 6.4, alpha: sway(air / 9, 1.9, 0.4, air) },
    },
  ],
);

/** Shows things only while the fire burns, not while the player is asked what to light it with. */
const whileLit = (...things: Thing<Hour>[]) => shownWhile("Sp(FireOut=0)||CD(Embers>0)", ...things);

const fireThings: Thing<Hour>[] = [
  ...whileLit(...light),
  { name: "shadow", at: [0, 4], picture: (hour) => shadeOf(hour)(0, 0, 74, 0.28) },
  ...whileLit(...smoke),
  { name: "hearth", at: [0, 0], picture: (hour) => lit(hour)(0.5, hearth.behind) },
  ...tongues.map(
    ({ x, every }, i): Thing<Hour> => ({
      name: `tongue${i}`,
      at: [x, -14],
      moves: { sizeY: sway(0.09, every, i * 0.4, 1), sizeX: sway(0.04, every, i * 0.4 + 0.5, 1) },
    }),
  ),
  ...whileLit(
    ...flames("edge", 1, (d) => shape(d, "#8f2f17", "", 9, "#8f2f17")),
    ...flames("flame", 1, (d) => path(d, "#ff7a2e")),
    ...flames("yellow", 0.64, (d) => path(d, "#ffb52e")),
    ...flames("white", 0.36, (d) => path(d, "#fff2a8")).slice(2),
  ),
  { name: "stones", at: [0, 0], picture: (hour) => lit(hour)(0.5, hearth.before) },
  ...whileLit(...sparks),
];

/** Place of the fire in the picture; its parts are placed relative to it. */
export const FOOT: [x: number, y: number] = [345, 796];
export const fire: Thing<Hour>[] = [
  { name: "fire", at: FOOT },
  ...fireThings.map((thing) => ({ on: "fire", ...thing })),
];
