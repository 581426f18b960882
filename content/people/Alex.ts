/** Animations of Alex (楼经理), an estate agent who presents the view and a model house. */
import { house } from "../art/people/heroes/Alex";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

const presentingArm = { swing: 34, bend: 76, turn: -3 };
/** Alex presents the view: sea on the left, sun above, and the neighbours. */
const shows: Move = [
  [0, {}],
  [0.5, { armL: { swing: 84, bend: 16 }, gaze: [-5, 0], head: -5, face: "laugh" }],
  [1.6, { armL: { swing: 92, bend: 8 }, gaze: [-5, 0], head: -6, face: "laugh" }],
  [2.1, { armL: { swing: 96, bend: 50 }, gaze: [0, -5], head: 3, headY: -2, face: "grin" }],
  [3.2, { armL: { swing: 100, bend: 44 }, gaze: [1, -5], head: 4, headY: -2, face: "grin" }],
  [3.6, { armR: presentingArm, gaze: [4, 1], head: 6, face: "wink", y: -3 }],
  [4.8, { armR: presentingArm, gaze: [3, 1], head: 5, face: "wink" }],
  [5.5, {}],
];
/** Alex is turned down: his smile stays, the rest of him follows a second later. */
const loses: Move = [
  [0, {}],
  [0.3, { head: -2, face: "grin" }],
  [1.4, { head: 2, headY: 3, face: "oops" }],
  [2.2, { head: 3, headY: 5, lean: 2, face: "worry" }],
  [3, { headY: -3, y: -3, face: "grin" }],
  [3.8, {}],
];
/** Alex shakes an invisible customer's hand. */
const shakes: Move = [
  [0, {}],
  [0.25, { armL: { swing: 50, bend: 30 }, face: "laugh", lean: -3 }],
  ...[0, 1, 2, 3, 4].map((i): Move[number] => [
    0.4 + i * 0.13,
    { armL: { swing: 50, bend: i % 2 ? 22 : 46 }, face: "laugh", lean: -3, head: -3 },
  ]),
  [1.5, { face: "wink", head: 4 }],
  [2, {}],
];
const carried = at(2, 0, 0.62, 0, house);

export const Alex: Person = {
  id: "Alex",
  greets: shakes,
  clips: {
    Idle: {
      stance: { armR: { swing: 14, bend: 62, turn: 2, hold: carried }, face: "grin" },
      moves: [
        breath(3.4),
        sway(7.9, 3),
        glances(11.3, [1.1, 4, 1], [5.8, -5, -1, 1.7]),
        nowAndThen(29, { 5: shows, 19: loses }),
        blinks(8.3, 2.2, 6.1, 6.5),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armR: { swing: 26, bend: 32, hold: at(4, 2, 0.5, 0, house) }, face: "grin", head: 2 },
      moves: [
        breath(3.6),
        glances(10.7, [2.3, 5, 1, 1.9], [7.1, -4, 0]),
        nowAndThen(24, { 7: loses, 16: shakes }),
        blinks(9.3, 1.4, 5.2),
      ],
    },
    ...troubles({ pace: 0.95 }),
    ...doings({ pace: 0.95 }),
  },
};
