/**
 * Animations of Chuichui (尤师傅), a lift mechanic who checks whether things are level, and goes up and down like a lift.
 */
import { fish, wrench } from "../art/people/heroes/Chuichui";
import { at, join } from "../art/shapes";
import { blinks, breath, glances, type Moment, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

const sights = (turn: number, head = 0): Moment => ({
  armR: { swing: 52, bend: 14, turn },
  head,
  gaze: [2, 4],
  face: "smirk",
  shut: ["eyeR"],
});
const low = { swing: 52, bend: 34, turn: 8 };
/**
 * Chuichui holds the spanner below his chin like a spirit level, closes one eye, and turns it until it is level. The spanner
 * gets there and back quickly, so that it doesn't cover his face or hit people beside him.
 */
const level: Move = [
  [0, {}],
  [0.5, { armR: low, head: 2, gaze: [4, 2] }],
  [0.68, sights(-80)],
  [1.2, sights(-82, -5)],
  [1.9, sights(-98, 5)],
  [2.4, sights(-87, -2)],
  [2.8, sights(-90)],
  [3.7, { ...sights(-90), shut: [] }],
  [3.88, { armR: low, face: "grin", headY: -2 }],
  [4.3, { armR: low, face: "grin" }],
  [4.9, {}],
];

/** Chuichui presses the button on his bib, and rises like a lift. */
const goesUp: Move = [
  [0, {}],
  [0.5, { armL: { swing: 4, bend: -96 }, headY: 2, head: 4, gaze: [0, 3] }],
  [0.7, { armL: { swing: 4, bend: -104 }, headY: 3, head: 4, gaze: [0, 3] }],
  [0.9, { armL: { swing: 6, bend: -92 }, face: "flat", y: 2 }],
  [2.1, { armL: { swing: 30, bend: -50 }, face: "flat", y: -14, gaze: [0, -4] }],
  [2.3, { armL: { swing: 30, bend: -50 }, face: "grin", y: -12 }],
  [3.4, { armL: { swing: 30, bend: -50 }, face: "grin", y: -12, gaze: [-4, 0], head: -3 }],
  [4.3, { face: "flat", y: 2 }],
  [4.6, {}],
];

/** A fish on the spanner, small and low like everything that is held into the fire, so that the flame stays visible. */
const grill = join(at(0, -50, 0.76, 0, fish), at(0, 0, 0.46, 0, wrench));
const turnsFish: Move = [
  [0, {}],
  [0.5, { armR: { swing: 40, bend: 50, turn: 44 }, head: 4, gaze: [4, 1] }],
  [1.2, { armR: { swing: 46, bend: 56, turn: 30 }, head: 7, headX: 3, gaze: [5, 1], face: "hush" }],
  [2, { armR: { swing: 46, bend: 56, turn: 36 }, head: 9, headX: 4, gaze: [5, 1], face: "soft" }],
  [2.8, { armR: { swing: 46, bend: 56, turn: 32 }, head: 3, face: "laugh" }],
  [3.6, {}],
];

/** Chuichui greets with the spanner. */
const salutes: Move = [
  [0, {}],
  [0.2, { armR: { swing: 96, bend: 40, turn: -30 }, face: "grin", headY: -2, y: -4 }],
  [0.45, { armR: { swing: 90, bend: 46, turn: 4 }, face: "grin", head: 3 }],
  [0.7, { armR: { swing: 96, bend: 40, turn: -30 }, face: "grin", head: 3 }],
  [1.2, { armR: { swing: 94, bend: 42, turn: -18 }, face: "smirk", head: 3 }],
  [1.6, {}],
];

export const Chuichui: Person = {
  id: "Chuichui",
  greets: salutes,
  clips: {
    Idle: {
      moves: [
        breath(3.7),
        sway(8.3, 3),
        glances(12.7, [1.5, 5, -3], [4.6, -5, 0, 1.1], [9.2, 0, 4]),
        nowAndThen(31, { 5: level, 19: goesUp }),
        blinks(9.1, 1.3, 4.9, 7.2),
      ],
    },
    /** On the home screen. */
    Idle_Welcome: {
      stance: { face: "grin" },
      moves: [
        breath(3.7),
        sway(8.3, 3),
        glances(12.7, [1.5, 5, -3], [9.2, 0, 4]),
        nowAndThen(31, { 9: level, 22: goesUp }),
        blinks(9.1, 1.3, 4.9, 7.2),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armR: { swing: 26, bend: 40, turn: 60, hold: grill }, face: "smirk", head: 3 },
      moves: [
        breath(3.9),
        glances(10.9, [2, 5, 2, 2.4], [7.4, -5, -1]),
        nowAndThen(23, { 9: turnsFish }),
        blinks(8.7, 2.2, 6.4),
      ],
    },
    ...troubles(),
    ...doings(),
  },
};
