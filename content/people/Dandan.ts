/** Animations of Dandan (小宵), who works night shifts and sleeps by day, mostly standing up. */
import { coldMug, steam, toast } from "../art/people/heroes/Dandan";
import { at } from "../art/shapes";
import {
  blinks,
  breath,
  EYES,
  glances,
  type Moment,
  type Move,
  nowAndThen,
  type Person,
  sway,
} from "./acting";
import { bubble, doings, snores } from "./doings";
import { troubles } from "./troubles";

/** Dandan nods off; then her hand comes up again as if it had been a wave. */
const nodsOff: Move = [
  [0, {}],
  [1.2, { head: 3, headY: 2, shut: EYES }],
  [1.5, { head: 1, headY: 0 }],
  [2.4, { head: 5, headY: 3, face: "asleep" }],
  [4, { head: 12, headX: 3, headY: 7, lean: 3, face: "asleep", armR: { swing: 44, bend: 62, turn: 16 } }],
  [5.6, { head: 15, headX: 4, headY: 9, lean: 4, face: "asleep", armR: { swing: 42, bend: 60, turn: 26 } }],
  [5.8, { head: -5, headY: -7, y: -5, lean: -2, face: "wow", armR: { swing: 60, bend: 78, turn: -4 } }],
  [6.4, { head: -3, headY: -3, face: "wow" }],
  [7, { head: -5, gaze: [-5, 0], face: "wow" }],
  [7.7, { head: 3, gaze: [5, 0] }],
  [8.4, {}],
];
/** A moment of drinking. `tilt` turns the mug, which hides its number. */
const drinks = (head: number, tilt: number): Moment => ({
  armR: { swing: 60, bend: 102, turn: tilt, layer: "top" },
  head,
  face: "soft",
  joints: { propR: { sizeX: -1 } },
  alpha: { "armR-top-letters": 0, "armR-top-over": 0 },
});
const sips: Move = [
  [0, {}],
  [0.15, { armR: { layer: "top" }, alpha: { "armR-top-over": 0 } }],
  [0.7, drinks(-2, -4)],
  [1.1, drinks(-7, -24)],
  [2.3, drinks(-10, -32)],
  [2.9, { ...drinks(3, -6), headY: -2 }],
  [3.6, { armR: { layer: "top" }, alpha: { "armR-top-over": 0 } }],
  [3.7, {}],
];
const steaming: Move = [
  [0, { alpha: { "armR-front-over": 0 }, joints: { overR: { y: 8 } } }],
  [0.8, { joints: { overR: { y: 2 } } }],
  [1.8, { alpha: { "armR-front-over": 0.9 }, joints: { overR: { y: -5 } } }],
  [2.6, { alpha: { "armR-front-over": 0 }, joints: { overR: { y: -11 } } }],
];

/** Hides the marks of sleep. */
const awake = { marks: 0 };
const burns: Move = [
  [0, {}],
  [0.2, { alpha: awake, face: "wow", headY: -8, head: -6, y: -3 }],
  [
    0.9,
    { alpha: awake, face: "wow", headY: -6, head: 4, gaze: [4, 0], armR: { swing: 50, bend: 50, turn: 16 } },
  ],
  [2, { alpha: awake, face: "sad", head: 6, gaze: [4, 1], armR: { swing: 50, bend: 50, turn: 12 } }],
  [3, { alpha: awake, face: "sleepy", head: 2, armR: { swing: 36, bend: 56, turn: 32 } }],
  [3.7, { alpha: awake, face: "sleepy" }],
  [4.1, { alpha: awake }],
  [4.4, {}],
];

/** Dandan wakes with a start, as if a customer had come in. */
const startles: Move = [
  [0, {}],
  [0.12, { alpha: awake, face: "wow", headY: -8, head: -4, y: -3 }],
  [0.7, { alpha: awake, face: "wow", headY: -6, gaze: [3, 0] }],
  [1, { alpha: awake, face: "happy", headY: -2, head: 3 }],
  [1.6, { alpha: awake, face: "sleepy", headY: 2, head: 2 }],
  [2, {}],
];

const mug = {
  armR: {
    swing: 26,
    bend: 80,
    layer: "front",
    hold: at(22, 14, 0.82, 0, coldMug),
    over: at(22, 14, 0.82, 0, steam),
  },
} as const;

export const Dandan: Person = {
  id: "Dandan",
  greets: startles,
  /** Dandan wears a sleeping mask when she is off duty. */
  skins: { Skin_1: { outfit: { masked: true } }, Skin_White: {} },
  clips: {
    Idle: {
      stance: mug,
      moves: [
        breath(4.3),
        sway(9.1, 2.5),
        glances(14.9, [3.2, -4, 2, 2], [10.1, 4, 3, 2.2]),
        steaming,
        nowAndThen(37, { 6: nodsOff, 24: sips }),
        blinks(11.3, 2.1, 5.4, 5.8, 9.6),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: {
        armR: { swing: 20, bend: 60, turn: 40, hold: at(0, 0, 0.68, 0, toast), layer: "front" },
        face: "asleep",
        head: 9,
        headY: 3,
        marks: bubble,
      },
      moves: [breath(4.8, 0.045), snores, nowAndThen(29, { 11: burns })],
    },
    ...troubles({ pace: 1.15 }),
    ...doings({ pace: 1.15 }),
    /** Dandan works at night, so she is awake in the clip that is played for sleeping. */
    Sleep: {
      stance: { ...mug, face: "happy" },
      moves: [
        breath(3.5),
        steaming,
        glances(9.3, [0.9, -5, 0], [4.6, 5, 0], [7.2, 0, 4, 0.9]),
        blinks(8.9, 2.1, 6.3),
      ],
    },
  },
};
