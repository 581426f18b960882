/** Animations of Rebecca (裴姐), an insurance assessor who inspects the damage first. */
import { lens } from "../art/people/heroes/Rebecca";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** Rebecca looks at the person beside her, from head to foot. */
const inspects: Move = [
  [0, {}],
  [0.5, { lean: 4, head: 4, headX: 3, gaze: [3, -4], face: "flat" }],
  [1.3, { lean: 5, head: 6, headX: 4, gaze: [3, 0], face: "flat" }],
  [2.2, { lean: 5, head: 9, headX: 4, headY: 3, gaze: [3, 4], face: "hush" }],
  [3, { lean: 5, head: 9, headX: 4, headY: 3, gaze: [4, 4], face: "hush" }],
  [3.5, { head: -2, headY: -1, face: "flat" }],
  [4.2, {}],
];
/** Rebecca shakes her head and refuses a claim. */
const refuses: Move = [
  [0, {}],
  [0.4, { armL: { swing: 56, bend: 96 }, face: "soft" }],
  ...[0, 1, 2, 3, 4].map((i): Move[number] => [
    0.6 + i * 0.2,
    { armL: { swing: 56, bend: i % 2 ? 82 : 110 }, head: i % 2 ? -3 : 3, face: "soft" },
  ]),
  [1.9, { face: "smirk", head: 4 }],
  [2.8, { face: "smirk", head: 4 }],
  [3.3, {}],
];
/** Rebecca bends closer, and takes a note. */
const examines: Move = [
  [0, {}],
  [0.25, { armR: { reach: 1.12 }, lean: -3, headY: 2, headX: -2, face: "flat" }],
  [0.9, { armR: { reach: 1.14 }, lean: -4, headY: 4, headX: -2, gaze: [0, 3], face: "hush" }],
  [1.4, { armR: { reach: 1.12 }, lean: -3, headY: 1, gaze: [0, -2], face: "hush" }],
  [1.9, { face: "smirk", head: -3 }],
  [2.3, {}],
];

/** Keeps her ponytail close to her body where people sit side by side. */
const beside: Move = [
  [0, { joints: { hair: { sizeX: 0.84 } } }],
  [1, { joints: { hair: { sizeX: 0.84 } } }],
];

export const Rebecca: Person = {
  id: "Rebecca",
  greets: examines,
  clips: {
    Idle: {
      moves: [
        breath(3.6),
        sway(8.5, 2.3),
        glances(11.7, [2.1, -4, 1, 1.8]),
        nowAndThen(30, { 6: inspects, 18: refuses }),
        blinks(8.1, 1.5, 5.4),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: {
        armR: { swing: 22, bend: 46, turn: 30, hold: at(0, 0, 0.62, 0, lens) },
        face: "flat",
        head: 2,
        x: 5,
      },
      moves: [
        breath(3.7),
        beside,
        glances(10.3, [1.5, 5, 2, 2.8], [7.3, -4, 0]),
        nowAndThen(23, { 10: refuses }),
        blinks(7.7, 2.3, 6.3),
      ],
    },
    ...troubles({ pace: 0.95 }),
    ...doings({ pace: 0.95 }),
  },
};
