/** Animations of Wang (花阿婆), a market woman who weighs shells and haggles. */
import { steelyard } from "../art/people/heroes/Wang";
import { at } from "../art/shapes";
import { blinks, breath, glances, type Move, nowAndThen, type Person, sway } from "./acting";
import { doings } from "./doings";
import { troubles } from "./troubles";

/** The scales never come to rest. */
const weighs: Move = [
  [0, {}],
  [0.9, { armR: { turn: 5 } }],
  [1.9, { armR: { turn: -4 } }],
  [2.8, { armR: { turn: 2 } }],
  [3.7, {}],
];
/**
 * The left arm while she argues. `haggles` takes it as it is at 1.2 seconds, then four keyframes,
 * 0.22 apart from 1.5 to 2.16, replace the bend with 62, 84, 62 and 84, so that the hand beats
 * while the head goes to and fro. The bend must come after the spread to have an effect. From 2.7
 * on the arm isn't given, so it sinks back into the stance as she steps away.
 */
const offeringArm = { swing: 62, bend: 84 };
/** Wang haggles with somebody in front of her: she walks away one step, and waits to be called back. */
const haggles: Move = [
  [0, {}],
  [0.5, { gaze: [5, 2], head: 5, face: "flat" }],
  [1.2, { armL: offeringArm, head: -4, face: "angry" }],
  ...[0, 1, 2, 3].map((i): Move[number] => [
    1.5 + i * 0.22,
    { armL: { ...offeringArm, bend: i % 2 ? 84 : 62 }, head: i % 2 ? -6 : 2, face: "angry" },
  ]),
  [2.7, { x: -6, lean: -4, head: -8, gaze: [-5, -1], face: "flat" }],
  [4.2, { x: -6, lean: -4, head: -8, gaze: [-5, -1], face: "flat" }],
  [4.5, { x: -6, lean: -3, head: -5, gaze: [5, 0], face: "flat" }],
  [5.2, { x: -2, head: 4, gaze: [4, 1], face: "smirk" }],
  [6, { head: 3, face: "laugh" }],
  [6.8, {}],
];
/** Wang checks the weight once more. */
const checks: Move = [
  [0, {}],
  [0.5, { armR: { swing: 60, bend: 92, turn: -6 }, gaze: [4, 3], head: 6, headX: 3, face: "hush" }],
  [1.3, { armR: { swing: 62, bend: 94, turn: 7 }, gaze: [5, 3], head: 8, headX: 4, face: "hush" }],
  [2.1, { armR: { swing: 60, bend: 92, turn: -2 }, gaze: [5, 3], head: 8, headX: 4, face: "smirk" }],
  [3, { face: "soft", head: -2 }],
  [3.6, {}],
];
/** Wang waves off a price, then agrees. */
const waves: Move = [
  [0, {}],
  [0.2, { armL: { swing: 70, bend: 60 }, head: -5, face: "flat" }],
  [0.45, { armL: { swing: 70, bend: 96 }, head: 3, face: "flat" }],
  [0.7, { armL: { swing: 70, bend: 60 }, head: -4, face: "flat" }],
  [1.1, { armL: { swing: 66, bend: 80 }, head: 3, y: -3, face: "laugh" }],
  [1.7, { head: 4, face: "laugh" }],
  [2.1, {}],
];

/**
 * `weighs` gives only `turn`, so it suits both stances, though the arm's swing is 36 standing and
 * 30 sitting; its turns of 5, -4 and 2 get smaller before the loop starts again. `haggles` moves
 * her by -6, and `x` is added to the stance. It is used only in Idle, and nothing listed for
 * Idle_Sit gives an `x`, so there she keeps her place at 6. The acts run from 5 to 11.8 and 21 to
 * 24.6 standing, and from 8 to 11.6 and 17 to 19.1 sitting.
 */
export const Wang: Person = {
  id: "Wang",
  greets: waves,
  clips: {
    Idle: {
      stance: { armR: { swing: 36, bend: 84, reach: 1, hold: at(0, 0, 0.62, 0, steelyard) } },
      moves: [
        breath(4.4),
        weighs,
        sway(9.9, 2),
        glances(12.3, [1.7, 4, 3, 2], [7.9, -4, 0]),
        nowAndThen(33, { 5: haggles, 21: checks }),
        blinks(8.7, 2.8, 7.1),
      ],
    },
    Idle_Sit: {
      pose: "sit",
      stance: { armR: { swing: 30, bend: 84, hold: at(0, 0, 0.56, 0, steelyard) }, x: 6 },
      moves: [
        breath(4.5),
        weighs,
        glances(11.9, [1.8, 4, 2, 2.2]),
        nowAndThen(25, { 8: checks, 17: waves }),
        blinks(9.7, 3.3, 6.8),
      ],
    },
    ...troubles({ pace: 1.1 }),
    ...doings({ pace: 1.1 }),
  },
};
