/** Animations of Jizai (派哥), a courier with one last parcel. */
import { parcel } from "../art/people/heroes/Jizai";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** Jizai jogs on the spot. */
const jogs: Move = [
  [0, {}],
  ...Array.from({ length: 10 }, (_, i): Move[number] => [
    0.2 + i * 0.17,
    { y: i % 2 ? -6 : 1, lean: i % 4 < 2 ? 2 : -2, armL: { swing: 24, bend: i % 4 < 2 ? -60 : -20 } },
  ]),
  [2.2, {}],
];
/** Jizai asks somebody small in front of him whether the parcel is theirs. */
const asks: Move = [
  [0, {}],
  [0.5, { lean: 6, head: 8, headY: 4, gaze: [3, 5], face: "happy" }],
  [1.1, { lean: 7, head: 9, headY: 5, gaze: [3, 5], face: "laugh" }],
  [1.9, { lean: 4, head: 3, headY: 4, gaze: [0, 5], face: "flat" }],
  [2.9, { lean: 6, head: 9, headY: 5, gaze: [4, 5], face: "hush" }],
  [3.3, { lean: 6, head: 5, headY: 5, gaze: [4, 5], face: "hush" }],
  [3.6, { lean: 6, head: 10, headY: 5, gaze: [4, 5], face: "hush" }],
  [4.2, { head: -3, face: "worry" }],
  [5, {}],
];
/** Jizai looks for a house number, three times. */
const looks: Move = [
  [0, {}],
  [0.4, { armL: { swing: 92, bend: 108, layer: "top" }, gaze: [-5, -1], head: -7, face: "flat" }],
  [1.5, { armL: { swing: 92, bend: 108, layer: "top" }, gaze: [-5, -1], head: -8, face: "flat" }],
  [2.1, { armL: { swing: 92, bend: 108, layer: "top" }, gaze: [5, -1], head: 7, face: "flat" }],
  [3.1, { armL: { swing: 92, bend: 108, layer: "top" }, gaze: [5, -1], head: 8, face: "flat" }],
  [3.4, { armL: { swing: 50, bend: 60 }, headY: 3, face: "worry" }],
  [4.2, {}],
];
/** Jizai greets with two fingers at his helmet. */
const salutes: Move = [
  [0, {}],
  [0.2, { armL: { swing: 84, bend: 104, layer: "top" }, face: "grin", y: -4 }],
  [0.8, { armL: { swing: 84, bend: 104, layer: "top" }, face: "grin", head: 2 }],
  [1, { armL: { swing: 98, bend: 40 }, face: "laugh", head: 3 }],
  [1.4, { armL: { swing: 90, bend: 40 }, face: "laugh" }],
  [1.8, {}],
];
/**
 * The right arm with the parcel, for standing and sitting. None of the four movements above gives
 * `armR`, so the parcel stays in place on the arm while he jogs, asks, looks or salutes; a new
 * movement that moves this arm takes the parcel along. Idle_Sit spreads these values and then
 * gives its own `hold` with a smaller parcel, 0.66 instead of 0.74. That `hold` must come after
 * the spread, or the standing one would win.
 */
const held = { swing: 2, bend: -62, layer: "front", hold: at(-4, 20, 0.74, 0, parcel), turn: 0 } as const;

/**
 * Three acts share the loop of 27 seconds: `jogs` from 4 to 6.2, `asks` from 9 to 14 and `looks`
 * from 19 to 23.2. An act that is made longer must still end before the next one starts, since
 * `nowAndThen` only adds the start to each time and doesn't check for overlaps. The short loop for
 * the feet turns the left sole at 0.25 and the right one at 0.5, and is back in the stance at
 * 0.75. `salutes` sets the length of both greeting clips, 1.8 seconds.
 */
export const Jizai: Person = {
  id: "Jizai",
  greets: salutes,
  clips: {
    Idle: {
      stance: { armR: held },
      moves: [
        breath(3.1),
        sway(5.9, 3.4),
        glances(9.1, [0.7, 5, 0, 0.9], [4.2, -5, -1, 0.9], [7, 0, 5, 0.8]),
        nowAndThen(27, { 4: jogs, 9: asks, 19: looks }),
        blinks(7.3, 1.1, 3.8, 6.2),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armL: { swing: 22, bend: -48 }, armR: { ...held, hold: at(-6, 16, 0.66, 0, parcel) } },
      moves: [
        breath(3.2),
        // His feet walk on the spot meanwhile.
        [
          [0, {}],
          [0.25, { joints: { soleL: { turn: -9 } } }],
          [0.5, { joints: { soleR: { turn: 9 } } }],
          [0.75, {}],
        ],
        glances(9.9, [1.4, 5, 1], [5.5, -5, 0]),
        nowAndThen(22, { 8: looks }),
        blinks(7.9, 2, 6.6),
      ],
    },
    ...troubles({ pace: 0.85 }),
    ...doings({ pace: 0.85 }),
  },
};
