/**
 * Short effects after an answer came true, half a second after the tap: things that fly off a survivor, and the word of
 * a state that he has lost. 0, 0 is where he stands. Each effect plays once.
 */
import { ManState } from "../../src/core/vocabulary/ManState";
import { crab } from "../art/crab";
import { itemAt } from "../art/items";
import { twinkle } from "../art/light";
import { shades } from "../art/manStates";
import { puff } from "../art/scenery";
import { at, circle, type Parts, path, rect, shape } from "../art/shapes";
import { title, word } from "../art/text";
import { type Place, round, type Thing } from "./place";

/** Length of the animations, which repeat; the game removes an effect before it would begin again. */
const PERIOD_SECONDS = 3;
/** Animation through these points (seconds, value); afterwards the last value stays. */
const playOnce = (...points: [seconds: number, value: number][]) =>
  round(PERIOD_SECONDS, [
    ...points.map(([at, value]): [number, number] => [at / PERIOD_SECONDS, value]),
    [1, points[points.length - 1][1]],
  ]);
const visibleBetween = (from: number, to: number) =>
  playOnce([0, 0], [from, 0], [from + 0.04, 1], [to - 0.15, 1], [to, 0]);

/** A flight in an arc, from the mouth or from the top of the head. */
interface Flight {
  from: [x: number, y: number];
  by: [x: number, y: number];
  turn?: number;
  start?: number;
  lasts?: number;
}
function flyingThing(
  only: string,
  i: number,
  picture: Parts,
  { from, by, turn = 0, start = 0.1, lasts = 0.7 }: Flight,
): Thing {
  const end = start + lasts;
  return {
    name: `${only}${i}`,
    at: from,
    only: [only],
    picture: () => picture,
    moves: {
      x: playOnce([0, 0], [start, 0], [end, by[0]]),
      y: playOnce(
        [0, 0],
        [start, 0],
        [start + lasts * 0.4, by[1]],
        [start + lasts * 0.6, by[1]],
        [end, by[1] + 46],
      ),
      turn: playOnce([0, 0], [start, 0], [end, turn]),
      alpha: visibleBetween(start, end),
    },
  };
}
const spray = (only: string, picture: (i: number) => Parts, from: [number, number], start = 0.1) =>
  [-92, -62, -28, 24, 58, 94].map((x, i) =>
    flyingThing(only, i, picture(i), {
      from,
      by: [x, -50 - (i % 3) * 22],
      turn: x,
      start: start + (i % 3) * 0.05,
    }),
  );

const drop = shape("M0 -13C8 0 10 11 0 13C-10 11 -8 0 0 -13Z", "#3f9fe0", "", 3.6);
const crumb = (i: number) => circle(0, 0, 5 + (i % 3), "#e8a53a", 3.2);
const heart = shape(
  "M0 16C-30 -2 -20 -24 0 -10C20 -24 30 -2 0 16Z",
  "#f0505f",
  path("M-14 -8q4 -6 9 -4", "#ffffff99"),
);
const risingThing = (only: string, i: number, picture: Parts, x: number, start: number): Thing => ({
  name: `${only}${i}`,
  at: [x, -190],
  only: [only],
  picture: () => picture,
  moves: {
    y: playOnce([0, 0], [start, 0], [start + 0.8, -74]),
    x: playOnce([0, 0], [start, 0], [start + 0.4, i % 2 ? 8 : -8], [start + 0.8, 0]),
    sizeX: playOnce([0, 0.3], [start, 0.3], [start + 0.18, 1.15], [start + 0.3, 1]),
    sizeY: playOnce([0, 0.3], [start, 0.3], [start + 0.18, 1.15], [start + 0.3, 1]),
    alpha: visibleBetween(start, start + 0.9),
  },
});
const exclamation = (only: string, words: string, x: number, fill: string, i = 9) =>
  risingThing(only, i, title(words, 0, 0, 40, { fill, turn: x > 0 ? 12 : -12 }), x, 0.12);
/** A puff of breath that moves to the side. */
const breath = (only: string, wide: number, start: number): Thing => ({
  name: `${only}Puff`,
  at: [48, -126],
  only: [only],
  picture: () => puff(0, 0, 0.9, "#ffffff"),
  moves: {
    x: playOnce([0, 0], [start, 0], [start + 0.7, wide]),
    sizeX: playOnce([0, 0.4], [start, 0.4], [start + 0.5, 1.2]),
    sizeY: playOnce([0, 0.4], [start, 0.4], [start + 0.5, 1.2]),
    alpha: visibleBetween(start, start + 0.8),
  },
});

/**
 * The thing that the survivor eats or takes; the game inserts its picture here. It moves to the mouth, tilts, and
 * disappears.
 */
const usedItem: Thing = {
  name: "hand",
  at: [40, -84],
  moves: {
    x: playOnce([0, 10], [0.12, -8], [0.55, -8], [0.8, 22]),
    y: playOnce([0, 0], [0.12, -40], [0.55, -40], [0.8, 4]),
    turn: playOnce([0, 0], [0.12, -30], [0.22, -78], [0.55, -78], [0.8, 10]),
    sizeX: playOnce([0, 0.6], [0.1, 1], [0.8, 1], [0.95, 0]),
    sizeY: playOnce([0, 0.6], [0.1, 1], [0.8, 1], [0.95, 0]),
  },
};

const things: Thing[] = [
  usedItem,
  ...spray("Drinks", () => drop, [26, -140]),
  ...spray("Eats", crumb, [26, -130]),
  ...[-62, 0, 60].map((x, i) => risingThing("Heals", i, twinkle(0, 0, 24, "#fffbe0"), x, 0.1 + i * 0.12)),
  { ...risingThing("Heals", 5, itemAt("adhesive-bandage", 0, 0, 46), 6, 0.05) },
  ...[-46, 4, 50].map((x, i) => risingThing("Glad", i, heart, x, 0.05 + i * 0.12)),
  breath("Sighs", 60, 0.2),
  breath("Sneezes", 110, 0.3),
  exclamation("Sneezes", "阿嚏", -34, "#bfe8ff"),
  exclamation("Flops", "噗", 46, "#ffc2dc"),
];
const layer = (name: string, things: Thing[]) => ({ name, at: [0, 0] as [number, number], depth: 0, things });
/** The crab that has brought the thing; seen only while it hops. */
const carrierCrab: Thing = {
  name: "bearer",
  at: [0, -16],
  only: ["Lifts"],
  picture: () => crab(0, 0, 0.74, { look: [2, -3], up: [22, 22] }),
  moves: { alpha: visibleBetween(0.04, 0.62), y: playOnce([0, 8], [0.12, 0], [0.45, 0], [0.55, 10]) },
};

/** Effects by the name of the reaction that a survivor shows. */
export const answers: Place = {
  name: "Answer",
  hours: ["Drinks", "Eats", "Heals", "Glad", "Sighs", "Sneezes", "Flops", "Lifts"],
  groups: [layer("Answer", [...things, carrierCrab])],
};

// ---------- word of a state that has ended ----------

const label = (state: string) => [
  rect(-52, -20, 104, 40, 20, shades[state as ManState], 4.5),
  word(state, 0, 0, 27, "#ffffff"),
];
const troubles = Object.values(ManState).filter(
  (state) => state !== ManState.Healthy && state !== ManState.Dead,
);
/** The word tilts, flies off to the right, lands upside down, and fades. */
export const labels: Place = {
  name: "AnswerLabel",
  hours: troubles,
  groups: [
    layer("AnswerLabel", [
      {
        name: "label",
        at: [0, -236],
        picture: (state) => at(0, 0, 1, 0, label(state)),
        moves: {
          x: playOnce([0, 0], [0.15, 0], [0.32, 40], [0.6, 116], [0.7, 124]),
          y: playOnce([0, 0], [0.15, -14], [0.32, -44], [0.6, 222], [0.66, 208], [0.72, 222]),
          turn: playOnce([0, -4], [0.15, -14], [0.32, 20], [0.6, 186], [0.7, 176]),
          alpha: playOnce([0, 1], [0.95, 1], [1.25, 0]),
        },
      },
    ]),
  ],
};
