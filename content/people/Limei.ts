/** Animations of Limei (方老师), a retired teacher who corrects the diary. */
import { diary } from "../art/people/heroes/Limei";
import { at } from "../art/shapes";
import { blinks, breath, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/**
 * The right arm at the diary. `corrects` starts with this swing of 98 and then draws the pen to
 * and fro with swings of 92, 102, 92 and 102, while bend and turn stay the same. The new swing has
 * to follow the spread, or 98 would replace it and the hand would stand still.
 */
const writes = { swing: 98, bend: 75, turn: -138 };
/** Limei strikes out a line in the diary and comments on it. */
const corrects: Move = [
  [0, {}],
  [0.9, { armR: writes, head: -6, headY: 3, gaze: [-2, 4], face: "flat" }],
  [1.1, { armR: { ...writes, swing: 92 }, head: -6, headY: 3, gaze: [-3, 4], face: "flat" }],
  [1.3, { armR: { ...writes, swing: 102 }, head: -5, headY: 3, gaze: [0, 4], face: "flat" }],
  [1.5, { armR: { ...writes, swing: 92 }, head: -6, headY: 3, gaze: [-3, 4], face: "flat" }],
  [1.8, { armR: { ...writes, swing: 102 }, head: -5, headY: 3, gaze: [0, 4], face: "flat" }],
  [2.4, { head: -3, face: "angry" }],
  [2.7, { head: -4, gaze: [-5, 0], face: "angry" }],
  [3, { head: 4, gaze: [5, 0], face: "angry" }],
  [3.3, { head: -4, gaze: [-5, 0], face: "angry" }],
  [3.6, { head: 3, gaze: [4, 0], face: "angry" }],
  [4.2, { face: "flat" }],
  [5, {}],
];
/** Limei looks up at the player. */
const looksUp: Move = [
  [0, {}],
  [0.4, { head: 6, headY: 4, gaze: [0, -5], face: "flat" }],
  [1.7, { head: 6, headY: 4, gaze: [0, -5], face: "flat" }],
  [2.1, { head: -3, face: "soft" }],
  [3.1, { head: -4, face: "soft" }],
  [3.6, {}],
];
/**
 * The left arm with the open diary, the same in Idle and Idle_Sit. Neither `corrects` nor
 * `looksUp` gives `armL`, so the diary keeps its place on the arm while the other hand writes in
 * it.
 */
const book = { swing: 12, bend: -74, layer: "top", turn: -4, hold: at(14, -15, 0.86, 0, diary) } as const;

/**
 * The unnamed movement in Idle reads two lines: the gaze goes from -4 to 3, jumps back within 0.3
 * seconds, and does the same again a little lower. `corrects` runs from 7 to 12 and `looksUp` from
 * 23 to 26.6 of 33 seconds. `greeting` makes clips from Idle and Idle_Sit only, so Idle_Welcome
 * gets none of its own, and both of those names must exist here.
 */
export const Limei: Person = {
  id: "Limei",
  greets: looksUp,
  clips: {
    Idle: {
      stance: { armL: book },
      moves: [
        breath(4),
        sway(9.7, 2.2),
        [
          [0, {}],
          [1.5, { gaze: [-4, 3], head: -1 }],
          [3.4, { gaze: [3, 3], head: 1 }],
          [3.7, { gaze: [-4, 4], head: -1 }],
          [5.6, { gaze: [3, 4], head: 1 }],
          [6.4, {}],
        ],
        nowAndThen(33, { 7: corrects, 23: looksUp }),
        blinks(8.9, 2.9, 7.1),
      ],
    },
    /** On the home screen, where she has nothing to correct. */
    Idle_Welcome: {
      stance: { face: "laugh" },
      moves: [breath(4), sway(9.7, 2.2), nowAndThen(33, { 16: looksUp })],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armL: book, armR: { swing: 22, bend: -70, layer: "front" }, face: "hush" },
      moves: [breath(4.2), nowAndThen(27, { 12: looksUp }), blinks(8.3, 1.9, 6.1)],
    },
    ...troubles(),
    ...doings(),
  },
};
