/** Animations of Paname (潘先生), a magician who makes things vanish. */
import { silks } from "../art/people/heroes/Paname";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Moment, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/**
 * Makes the slot of the held thing invisible. A keyframe without it goes back to the stance, where
 * the silks are visible, so each one from 1.34 to 5.5 has to repeat it.
 */
const hideHeldThing: Moment["alpha"] = { "armR-top-hold": 0 };
/**
 * The right hand while the trick happens. It is the same on both sides of the vanishing, at 1.3
 * and 1.34, and of the return, at 5.5 and 5.55, so the silks go and come back in a hand that
 * doesn't move.
 */
const fist = { swing: 66, bend: 74 };
/** Paname makes a thing in his hand vanish, and then looks for it. */
const vanishes: Move = [
  [0, {}],
  [0.5, { armL: { swing: 40, bend: 96 }, head: 3, gaze: [4, 1], face: "smirk" }],
  [1, { armL: { swing: 48, bend: 76 }, armR: fist, head: 4, gaze: [4, 1], face: "smirk" }],
  [1.3, { armL: { swing: 40, bend: 100 }, armR: fist, head: 4, gaze: [4, 1], face: "smirk" }],
  [1.34, { armL: { swing: 60, bend: 60 }, armR: fist, alpha: hideHeldThing, y: -5, face: "grin" }],
  [2.6, { armL: { swing: 70, bend: 56 }, armR: { swing: 70, bend: 56 }, alpha: hideHeldThing, face: "grin" }],
  [3.2, { armR: { swing: 60, bend: 50 }, alpha: hideHeldThing, gaze: [4, 2], face: "oops" }],
  [3.9, { armR: { swing: 54, bend: 40 }, alpha: hideHeldThing, gaze: [-5, 1], head: -7, face: "oops" }],
  [
    4.7,
    { armR: { swing: 54, bend: 40 }, alpha: hideHeldThing, gaze: [0, 5], headY: 4, lean: 4, face: "worry" },
  ],
  [5.5, { armR: fist, alpha: hideHeldThing, gaze: [4, 0], head: 3, face: "flat" }],
  [5.55, { armR: fist, y: -6, gaze: [4, 0], head: 3, face: "wow" }],
  [6.4, { face: "laugh", head: -2 }],
  [7.2, {}],
];
/** Paname listens for applause. */
const listens: Move = [
  [0, {}],
  [0.5, { armL: { swing: 78, bend: 118, layer: "top" }, head: -8, gaze: [-4, 0], face: "hush" }],
  [2.2, { armL: { swing: 78, bend: 118, layer: "top" }, head: -10, gaze: [-5, 0], face: "hush" }],
  [2.8, { headY: 3, face: "sad" }],
  [3.6, {}],
];
/**
 * Paname rises a little first, then bends forward while the left arm sweeps from a bend of 20 to
 * -92. From 0.7 to 1.3 he sinks only slightly further, which holds the bow. The right arm isn't
 * given and keeps the silks.
 */
const bows: Move = [
  [0, {}],
  [0.25, { armL: { swing: 76, bend: 20 }, headY: -3, y: -3, face: "grin" }],
  [0.7, { armL: { swing: 30, bend: -92 }, lean: 9, head: 9, headY: 6, face: "soft" }],
  [1.3, { armL: { swing: 30, bend: -92 }, lean: 10, head: 10, headY: 7, face: "soft" }],
  [1.8, { armL: { swing: 60, bend: 40 }, face: "grin" }],
  [2.2, {}],
];
/**
 * The silks at their standing size. Idle_Sit places its own smaller ones, 0.6 instead of 0.72.
 */
const silk = at(0, 0, 0.72, 0, silks);

/**
 * The unnamed movement in Idle gives only `turn`, so the silks swing between 9 and -3 around the
 * stance's 4 while the arm keeps its swing and bend. `vanishes` takes 7.2 seconds, so it runs from
 * 6 to 13.2 standing and from 8 to 15.2 sitting, and in both clips `listens` starts later. `bows`
 * is used only as the greeting.
 */
export const Paname: Person = {
  id: "Paname",
  greets: bows,
  clips: {
    Idle: {
      stance: {
        armL: { swing: 18, bend: -12 },
        armR: { swing: 24, bend: 84, turn: 4, hold: silk },
        face: "happy",
      },
      moves: [
        breath(3.9),
        sway(8.9, 2.8),
        [
          [0, {}],
          [1.7, { armR: { turn: 9 } }],
          [4.1, { armR: { turn: -3 } }],
          [5.3, {}],
        ],
        glances(13.1, [1.3, 5, 1], [7.7, -5, 0, 1]),
        nowAndThen(31, { 6: vanishes, 21: listens }),
        blinks(8.5, 2.5, 6.7),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armR: { swing: 20, bend: 70, turn: 6, hold: at(0, 0, 0.6, 0, silks) } },
      moves: [
        breath(4.2),
        glances(11.7, [2, 4, 1, 2]),
        nowAndThen(29, { 8: vanishes, 20: listens }),
        blinks(9.1, 1.6, 5.7),
      ],
    },
    ...troubles(),
    ...doings(),
  },
};
