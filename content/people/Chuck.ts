/** Animations of Chuck (大勺), a canteen cook who stirs an invisible pot for four hundred. */
import { ladle } from "../art/people/heroes/Chuck";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** The ladle goes round the rim of a very large pot. */
const stirs: Move = [
  [0, {}],
  [0.8, { armR: { swing: 16, bend: -36 }, lean: 1.5 }],
  [1.6, { armR: { swing: 10, bend: -58 }, lean: 0 }],
  [2.4, { armR: { swing: 0, bend: -62 }, lean: -1.5 }],
  [3.2, {}],
];
/**
 * The arm at the mouth, used twice in `tastes` so that the ladle stays there from 0.7 to 1.5
 * seconds. The bend goes from -50 in the Idle stance to -154. The layer changes to "top" at 0.1,
 * before the arm comes up, and every keyframe up to 4.6 repeats it. One without it would put the
 * arm back on the stance's front layer in the middle of the act.
 */
const sip = { swing: 24, bend: -154, turn: -36, layer: "top" } as const;
/** Chuck tastes the soup, and adds salt. */
const tastes: Move = [
  [0, {}],
  [0.1, { armR: { layer: "top" } }],
  [0.7, { armR: sip, head: 3, face: "hush" }],
  [1.5, { armR: sip, head: 4, headY: -2, face: "soft" }],
  [2.1, { armR: { layer: "top" }, gaze: [0, -4], face: "flat" }],
  [2.9, { armR: { layer: "top" }, gaze: [-3, -4], head: -4, face: "flat" }],
  ...[0, 1, 2, 3, 4, 5].map((i): Move[number] => [
    3.3 + i * 0.16,
    { armR: { layer: "top" }, armL: { swing: 42, bend: i % 2 ? -96 : -116 }, head: -3, face: "laugh" },
  ]),
  [4.6, { armR: { layer: "top" }, face: "laugh" }],
  [4.9, {}],
];
/** Chuck calls the next person in the queue. */
const calls: Move = [
  [0, {}],
  [0.25, { armL: { swing: 76, bend: 70 }, face: "laugh", headY: -3, y: -3 }],
  [0.5, { armL: { swing: 70, bend: 110 }, face: "laugh", head: 3 }],
  [0.75, { armL: { swing: 76, bend: 70 }, face: "laugh", head: 2 }],
  [1, { armL: { swing: 70, bend: 110 }, face: "laugh", head: 3 }],
  [1.5, { face: "happy", headY: 2 }],
  [1.9, {}],
];
/** Chuck counts the people who have come to eat. */
const counts: Move = [
  [0, {}],
  ...[-5, -2, 2, 5].map((x, i): Move[number] => [0.5 + i * 0.5, { gaze: [x, 1], head: x, headY: i % 2 }]),
  [2.6, { gaze: [4, -4], head: 4, face: "worry" }],
  [3.9, { gaze: [-4, -4], head: -4, face: "worry" }],
  [4.6, {}],
];

/**
 * `tastes` runs from 7 to 11.9 and `counts` from 22 to 26.6, so both end well within the loop of
 * 35 seconds. Only `counts` is used while he sits, from 11 to 15.6 of 28. The depth of 0.035 makes
 * his chest grow by 3.5 percent and turns the arms by 90 * 0.035 = 3.15, a little more than the
 * default 2.7. The seated ladle rocks by 6 to either side of the stance's turn of -62, and its
 * movement starts and ends in the stance, so it loops smoothly.
 */
export const Chuck: Person = {
  id: "Chuck",
  greets: calls,
  clips: {
    Idle: {
      stance: {
        armL: { swing: 20, bend: -30 },
        armR: { swing: 6, bend: -50, reach: 0.9, layer: "front", hold: at(0, 4, 0.6, 0, ladle) },
      },
      moves: [
        breath(4.6, 0.035),
        sway(10.3, 2.4),
        stirs,
        glances(13.3, [2.2, 4, 3], [8.4, -4, 1]),
        nowAndThen(35, { 7: tastes, 22: counts }),
        blinks(10.7, 1.7, 5.9, 9.1),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: {
        armL: { swing: 18, bend: -46 },
        armR: { swing: 10, bend: 24, reach: 0.9, turn: -62, hold: at(0, 0, 0.5, 0, ladle) },
      },
      moves: [
        breath(4.7, 0.035),
        [
          [0, {}],
          [0.9, { armR: { swing: 14, bend: 30, turn: -56 } }],
          [1.8, { armR: { swing: 7, bend: 20, turn: -68 } }],
          [2.7, {}],
        ],
        glances(12.9, [1.9, 4, 2, 2.6]),
        nowAndThen(28, { 11: counts }),
        blinks(9.9, 3.1, 7.3),
      ],
    },
    ...troubles({ pace: 1.1 }),
    ...doings({ pace: 1.1 }),
  },
};
