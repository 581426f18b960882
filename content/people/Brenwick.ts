/** Animations of Brenwick (静姨), a librarian who hushes everybody. */
import { books, hush } from "../art/people/heroes/Brenwick";
import { at, line, shade, shape } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** An open book with one finger in it. */
const novel =
  shape("M0 -19L-34 -26V10L0 18Z", "#e8574a") +
  shape("M0 -19L34 -26V10L0 18Z", "#c9402f", shade("M16 -40H50V20H16Z", 0.14)) +
  shape("M-31 -31Q-14 -34 0 -24Q14 -34 31 -31V-26L0 -19L-31 -26Z", "#fffaf0", "", 3.6) +
  line("M-25 -10L-9 -6M9 -6L25 -10", 3, "#ffcf9f");

/**
 * Both `hushes` and `quietens` use this for the left arm, so the gesture is the same in each. It
 * gives no `swing` or `bend`, only the layer and the drawing. The Idle stance sets that arm to the
 * front layer and `draw` to undefined, so a keyframe with `finger` changes both. In `quietens` it
 * is repeated from 1.2 to 4.1 seconds, so that the hand stays up while the gaze goes from -4 to 4.
 * `as const` keeps "top" a literal type instead of a plain string.
 */
const finger = { layer: "top", draw: hush } as const;
const hushes: Move = [
  [0, {}],
  [0.12, { armL: finger, face: "hush", headY: -1 }],
  [0.5, { armL: finger, face: "hush", headY: -2 }],
  [1.7, { armL: finger, face: "hush" }],
  [1.9, { face: "flat" }],
  [2.2, {}],
];
/** Brenwick hushes somebody on one side, then on the other. */
const quietens: Move = [
  [0, {}],
  [0.4, { gaze: [-5, 0], face: "flat" }],
  [1.1, { gaze: [-5, 0], face: "angry" }],
  [1.2, { armL: finger, gaze: [-4, 0], face: "hush" }],
  [2.5, { armL: finger, gaze: [-4, 0], face: "hush" }],
  [2.9, { armL: finger, gaze: [4, 0], face: "hush" }],
  [4.1, { armL: finger, gaze: [4, 0], face: "hush" }],
  [4.2, { face: "soft", headY: 1 }],
  [5.6, { face: "soft", headY: 2 }],
  [6.2, {}],
];
/** Brenwick counts the books, and turns one that is upside down. */
const sorts: Move = [
  [0, {}],
  [0.6, { gaze: [4, 3], head: 4, headX: 2, face: "flat" }],
  [1.4, { gaze: [4, -1], head: 4, headX: 2, face: "flat" }],
  [2, { gaze: [4, 2], head: 5, headX: 2, face: "worry", armR: { turn: 3 } }],
  [2.8, { gaze: [4, 2], head: 5, headX: 2, face: "hush", armR: { turn: -2 } }],
  [3.7, {}],
];
/** Brenwick reads from the left page to the right one, then turns the page. */
const reads: Move = [
  [0, { gaze: [-3, 4] }],
  [1.9, { gaze: [3, 4], head: 1 }],
  [2.2, { gaze: [-3, 4] }],
  [4.2, { gaze: [3, 4], head: 1 }],
  [4.6, { gaze: [3, 4], armL: { bend: -92 }, head: 1 }],
  [5.2, { gaze: [-3, 4], armL: { bend: -64 } }],
  [5.7, { gaze: [-3, 4] }],
];

/**
 * `breath` has to come first in Idle and Idle_Sit, because `greeting` keeps only `moves[0]` beside
 * the greeting. The acts must fit into their long loop without overlapping: `quietens` starts at 7
 * and lasts 6.2, so it ends at 13.2, before `sorts` runs from 24 to 27.7 of 36 seconds. `reads`
 * begins and ends with the gaze at [-3, 4], so its loop closes without a jump.
 */
export const Brenwick: Person = {
  id: "Brenwick",
  greets: hushes,
  clips: {
    Idle: {
      stance: {
        armL: { swing: 14, bend: -8, draw: undefined, layer: "front" },
        armR: { swing: 18, bend: 56, layer: "front", hold: at(2, 6, 0.72, 0, books) },
        face: "flat",
      },
      moves: [
        breath(4.9),
        sway(10.9, 1.8),
        glances(14.3, [2.7, 4, 1, 1.7], [9.3, -4, 1, 1.7]),
        nowAndThen(36, { 7: quietens, 24: sorts }),
        blinks(9.9, 3.6, 8.2),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: {
        armL: { swing: 14, bend: -70 },
        armR: { swing: 10, bend: -70, layer: "front", hold: at(-15, -2, 0.84, 0, novel) },
        face: "happy",
      },
      moves: [breath(5.1), reads, nowAndThen(27, { 13: hushes }), blinks(8.9, 2.7, 7.4)],
    },
    ...troubles({ pace: 1.2 }),
    ...doings({ pace: 1.2 }),
  },
};
