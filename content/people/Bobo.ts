/** Animations of Bobo (甘教练), a swimming coach who has never been in the water. */
import type { Arm } from "../art/people/limbs";
import { blinks, breath, glances, type Moment, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

const armForward: Arm = { swing: 128, bend: 12, reach: 1.4 };
const armBack: Arm = { swing: 34, bend: 46 };
const right: Moment = {
  armR: armForward,
  armL: armBack,
  lean: 5,
  head: -12,
  x: 2,
  face: "wow",
  joints: { around: { turn: -5 } },
};
const left: Moment = {
  armL: armForward,
  armR: armBack,
  lean: -5,
  head: 8,
  x: -2,
  face: "hush",
  joints: { around: { turn: 5 } },
};
/** Front crawl on dry sand: he breathes in on the right and out on the left. */
const swims: Move = [
  [0, {}],
  [0.6, { ...left, face: "happy" }],
  [1.2, right],
  [1.8, left],
  [2.4, right],
  [3, left],
  [3.6, right],
  [4.2, { ...left, face: "laugh" }],
  [4.8, { face: "laugh", y: 1 }],
  [5.8, { face: "laugh", y: -2 }],
  [6.2, {}],
];
const waves: Move = [
  [0, {}],
  [0.5, { armR: { swing: 96, bend: 56, reach: 1.15 }, head: 4, face: "laugh" }],
  [0.8, { armR: { swing: 96, bend: 26, reach: 1.15 }, head: 5, face: "laugh" }],
  [1.1, { armR: { swing: 96, bend: 60, reach: 1.15 }, head: 4, face: "laugh" }],
  [1.4, { armR: { swing: 96, bend: 26, reach: 1.15 }, head: 5, face: "laugh" }],
  [1.7, { armR: { swing: 96, bend: 56, reach: 1.15 }, head: 4, face: "laugh" }],
  [2.4, {}],
];
/** Leg kicks, shown while he sits. */
const kicks: Move = [
  [0, {}],
  ...[0, 1, 2, 3, 4, 5, 6, 7].map((i): Move[number] => [
    0.3 + i * 0.22,
    {
      face: "grin",
      lean: i % 2 ? 2 : -2,
      joints: {
        soleL: { y: i % 2 ? -9 : 2 },
        soleR: { y: i % 2 ? 2 : -9 },
        around: { turn: i % 2 ? 2 : -2 },
      },
    },
  ]),
  [2.3, { face: "laugh" }],
  [3.3, { face: "laugh" }],
  [3.6, {}],
];

export const Bobo: Person = {
  id: "Bobo",
  greets: waves,
  clips: {
    Idle: {
      stance: { armR: { swing: 42, bend: -34, reach: 0.8 } },
      moves: [
        breath(3.3, 0.035),
        sway(7.4, 3.5),
        glances(11.9, [0.9, -5, -2, 1.8], [6.3, 5, 0, 1]),
        [
          [0, {}],
          [1.9, { joints: { around: { y: -2, turn: 1.5 } } }],
          [3.8, { joints: { around: { y: 1, turn: -1.5 } } }],
          [5.3, {}],
        ],
        nowAndThen(34, { 8: swims, 25: waves }),
        blinks(10.1, 0.8, 3.9, 8.2, 8.6),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: {
        armL: { swing: 42, bend: -34, reach: 0.8 },
        armR: { swing: 42, bend: -34, reach: 0.8, layer: "front" },
        x: 8, // leaves room for his inflatable flamingo
      },
      moves: [
        breath(3.5),
        glances(12.3, [1.7, -5, -1], [5.2, 4, 1]),
        nowAndThen(21, { 7: kicks, 15: waves }),
        blinks(9.7, 2.4, 5.5),
      ],
    },
    ...troubles({ pace: 0.9 }),
    ...doings({ pace: 0.9 }),
  },
};
