/** Animations of Ashley (阿晴), a weather presenter whose umbrella is up for tomorrow's rain. */
import { canopy } from "../art/people/heroes/Ashley";
import { at, cord } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** Umbrella, held high so that it doesn't cover people beside her; her hand turns it. */
const umbrella = cord("M0 -70V14q0 10 10 9", 3.8, "#c98a4a", 2.85) + at(0, -52, 0.8, 0, canopy);
const umbrellaArm = { swing: 38, bend: 112, turn: -19, layer: "back", under: umbrella, grip: true } as const;

/** Ashley points at an invisible weather map. */
const reports: Move = [
  [0, {}],
  [0.4, { armL: { swing: 104, bend: 20 }, gaze: [-4, -2], head: -4, face: "laugh" }],
  [1.1, { armL: { swing: 74, bend: 30 }, gaze: [-5, 0], head: -5, face: "laugh" }],
  [1.7, { armL: { swing: 50, bend: 40 }, gaze: [-5, 2], head: -5, face: "happy" }],
  [2.4, { armL: { swing: 100, bend: 16 }, gaze: [-4, -2], head: -3, face: "happy" }],
  [2.9, { armL: { swing: 60, bend: 70 }, head: 4, face: "wink" }],
  [3.9, { armL: { swing: 60, bend: 66 }, head: 5, face: "wink" }],
  [4.5, {}],
];
/** Ashley holds out a hand for the first drop. */
const feels: Move = [
  [0, {}],
  [0.5, { armL: { swing: 58, bend: 44 }, gaze: [-2, -5], headY: -2, face: "flat" }],
  [1.5, { armL: { swing: 60, bend: 48 }, gaze: [-2, -5], headY: -2, face: "flat" }],
  [1.7, { armL: { swing: 56, bend: 40 }, gaze: [-4, 2], head: -3, face: "wow" }],
  [2.3, { armL: { swing: 56, bend: 40 }, gaze: [-4, 2], head: -3, face: "wow" }],
  [2.8, { armR: { turn: -10 }, head: 3, face: "laugh" }],
  [3.4, { armR: { turn: -26 }, head: -2, face: "laugh" }],
  [4, {}],
];
/** Ashley waves goodbye. */
const waves: Move = [
  [0, {}],
  [0.2, { armL: { swing: 92, bend: 62 }, head: 3, face: "laugh", y: -4 }],
  [0.45, { armL: { swing: 92, bend: 34 }, head: -3, face: "laugh" }],
  [0.7, { armL: { swing: 92, bend: 62 }, head: 3, face: "wink" }],
  [1.3, { armL: { swing: 88, bend: 50 }, head: 4, face: "wink" }],
  [1.7, {}],
];
const turns: Move = [
  [0, {}],
  [2.6, { armR: { turn: -15 } }],
  [5.9, { armR: { turn: -23 } }],
  [7.1, {}],
];

export const Ashley: Person = {
  id: "Ashley",
  greets: waves,
  clips: {
    Idle: {
      stance: { armL: { swing: 16, bend: -8 }, armR: umbrellaArm, behind: "", face: "happy" },
      moves: [
        breath(3.8),
        turns,
        sway(8.7, 2.6),
        glances(12.1, [0.8, 0, -5, 1.2], [6.9, 4, 1]),
        nowAndThen(32, { 6: reports, 21: feels }),
        blinks(9.5, 1.9, 4.4, 7.8),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armR: umbrellaArm, face: "happy" },
      moves: [
        breath(4.1),
        turns,
        glances(11.1, [1.6, 4, 1, 2], [6.4, -4, -1]),
        nowAndThen(26, { 9: feels }),
        blinks(8.1, 2.6, 5.9),
      ],
    },
    ...troubles(),
    ...doings(),
  },
};
