/** 尤师傅 repaired lifts for thirty years: he trusts what is level, and he is a lift himself. */
import { fish, wrench } from "../art/people/heroes/Chuichui";
import { at, join } from "../art/shapes";
import { blinks, breath, glances, type Moment, type Move, nowAndThen, type Person, sway } from "./acting";
import { troubles } from "./troubles";

const sights = (turn: number, head = 0): Moment => ({
  armR: { swing: 80, bend: 32, turn },
  head,
  gaze: [3, 0],
  face: "smirk",
  shut: ["eyeR"],
});
/** He holds the spanner before his face, closes one eye, and turns it till it is level. */
const level: Move = [
  [0, {}],
  [0.7, { armR: { swing: 80, bend: 32, turn: -70 }, head: -3, gaze: [2, -1] }],
  [1.1, sights(-79, -5)],
  [1.7, sights(-101, 5)],
  [2.3, sights(-86, -2)],
  [2.7, sights(-90)],
  [3.6, { ...sights(-90), shut: [] }],
  [3.8, { ...sights(-80), shut: [], headY: 4 }],
  [4.1, { armR: { swing: 74, bend: 60, turn: -40 }, face: "smirk" }],
  [4.8, {}],
];

/** He presses the button on his bib, and goes up. */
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

const grill = join(at(2, -56, 1.35, 90, fish), at(0, 0, 0.6, 0, wrench));
const turnsFish: Move = [
  [0, {}],
  [0.5, { armR: { swing: 66, bend: 40, turn: 24 }, head: 4, gaze: [4, 1] }],
  [1.2, { armR: { swing: 70, bend: 46, turn: 10 }, head: 7, headX: 3, gaze: [5, 0], face: "hush" }],
  [2, { armR: { swing: 70, bend: 46, turn: 14 }, head: 9, headX: 4, gaze: [5, 0], face: "soft" }],
  [2.8, { armR: { swing: 70, bend: 46, turn: 12 }, head: 3, face: "laugh" }],
  [3.6, {}],
];

/** The spanner says hello. */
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
    Idle_Sit: {
      pose: "sit",
      stance: { armR: { swing: 58, bend: 22, turn: 64, hold: grill }, face: "smirk", head: 3 },
      moves: [
        breath(3.9),
        glances(10.9, [2, 5, 2, 2.4], [7.4, -5, -1]),
        nowAndThen(23, { 9: turnsFish }),
        blinks(8.7, 2.2, 6.4),
      ],
    },
    ...troubles(),
  },
};
