/** Animations of Linke (卡仔), who plays on his game console. */
import { keyboard } from "../art/people/heroes/Linke";
import { at } from "../art/shapes";
import { blinks, breath, type Moment, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** Both hands press buttons, nearly at the same time, in a combination that repeats. */
const types: Move = [
  [0, {}],
  ...[0, 1, 0, 1, 1, 0, 1, 0, 0, 1, 0, 1].map((side, i): Move[number] => [
    0.1 + i * 0.11,
    { armL: { bend: side ? -70 : -61 }, gaze: [side ? -2 : 2, 4] },
  ]),
  [1.5, {}],
  [2.3, {}],
];
/** Linke freezes while the game loads, then catches up. */
const loads: Move = [
  [0, {}],
  [0.06, { face: "flat", gaze: [0, -3] }],
  [2.6, { face: "flat", gaze: [0, -3] }],
  ...[3, -4, 4, -3, 2].map((by, i): Move[number] => [
    2.7 + i * 0.08,
    { x: by, head: -by, gaze: [by, 2], y: i % 2 ? -3 : 0, face: "wow" },
  ]),
  [3.3, { face: "sleepy" }],
  [3.8, {}],
];
/**
 * The top of a jump, with the left arm up; a negative `y` is upwards. `wins` uses it at 0.5 and
 * 1.1, and lands between and after with `y: 0`, which makes two jumps with the arm still raised.
 * The right arm isn't given, so it goes on holding the keyboard.
 */
const cheers: Moment = { armL: { swing: 132, bend: 26, reach: 1.25 }, y: -8, face: "laugh", headY: -3 };
/** Linke cheers after a win. */
const wins: Move = [
  [0, {}],
  [0.2, { headY: 4, y: 3, face: "wow" }],
  [0.5, cheers],
  [0.8, { ...cheers, y: 0, head: 5 }],
  [1.1, cheers],
  [1.5, { ...cheers, y: 0, head: -4 }],
  [2.2, { face: "grin" }],
  [2.7, {}],
];
/** Linke raises one hand without looking up. */
const waits: Move = [
  [0, {}],
  [0.2, { armL: { swing: 84, bend: 88 }, face: "flat" }],
  [1.1, { armL: { swing: 84, bend: 88 }, face: "flat", gaze: [-1, 3] }],
  [1.3, { armL: { swing: 84, bend: 88 }, face: "smirk", head: -4, gaze: [-2, -2] }],
  [1.8, { face: "smirk", head: -3 }],
  [2.1, {}],
];
/**
 * Nods twice in each loop, with the head tilted to one side and then to the other. All times are
 * shares of `every`, so another length keeps the rhythm: with 1.04 the head is down at 0.312 and
 * 0.832, and up at 0.52 and 1.04.
 */
const beat = (every: number): Move => [
  [0, {}],
  [every * 0.3, { headY: 2.4, head: 2 }],
  [every * 0.5, { headY: 0 }],
  [every * 0.8, { headY: 2.4, head: -2 }],
  [every, {}],
];
/**
 * Both arms at the keyboard. `size` changes only the keyboard, 0.8 standing and 0.74 sitting, and
 * the hands stay where they are.
 */
const playing = (size: number) =>
  ({
    armL: { swing: 8, bend: -62, layer: "top" },
    armR: { swing: 6, bend: -64, layer: "front", turn: 0, hold: at(-16, -2, size, 0, keyboard) },
  }) as const;

/**
 * The blinks at 4.9 and 5.2 make a double blink. One blink takes 0.22 seconds, so the first ends
 * at 5.12; closer together, their keyframes would be out of order. `loads` runs from 6 to 9.8 and
 * `wins` from 17 to 19.7, or from 9 to 12.8 and 18 to 20.7 when he sits.
 */
export const Linke: Person = {
  id: "Linke",
  greets: waits,
  clips: {
    Idle: {
      stance: { ...playing(0.8), gaze: [0, 3], head: 0, lean: 0 },
      moves: [
        breath(2.9, 0.022),
        beat(1.04),
        types,
        sway(8.1, 2),
        nowAndThen(26, { 6: loads, 17: wins }),
        blinks(12.7, 4.9, 5.2, 11.3),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { ...playing(0.74), gaze: [0, 3], face: "sleepy" },
      moves: [breath(3, 0.022), beat(1.04), types, nowAndThen(25, { 9: loads, 18: wins }), blinks(11.9, 5.1)],
    },
    ...troubles({ pace: 0.9 }),
    ...doings({ pace: 0.9 }),
  },
};
