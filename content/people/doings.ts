/** Clips that everybody has: sleeping, cheering, standing quietly, getting ready, walking. */
import { circle, shine } from "../art/shapes";
import { blinks, breath, type Clip, glances, type Move } from "./acting";

/** Bubble at the tip of the nose, which grows with the breath. */
export const bubble = circle(23, 32, 12, "#d6f1ff99", 3.2) + shine("M15 30q2 -7 8 -7q-4 3 -5 8z", 0.9);
const bubbleSize = (size: number) => ({ sizeX: size, sizeY: size, x: 12 * (1 - size), y: 25 * (1 - size) });
export const snores: Move = [
  [0, { headY: -1, joints: { marks: bubbleSize(0.35) } }],
  [2.3, { headY: 3, head: 3, joints: { marks: bubbleSize(1.1) } }],
  [4.8, { headY: -1, joints: { marks: bubbleSize(0.35) } }],
];

const jumps: Move = [
  [0, { y: 3, joints: { skull: { sizeX: 1.04, sizeY: 0.95 } } }],
  [0.2, { y: -10, headY: -3, joints: { skull: { sizeX: 0.97, sizeY: 1.04 }, onHead: { y: -3 } } }],
  [0.42, { y: 3, joints: { skull: { sizeX: 1.04, sizeY: 0.95 } } }],
];

/** Walking on the spot: one foot is on the ground and moves back, while the other one swings forward. */
const steps: Move = [
  [0, { y: 1, lean: 1, joints: { footL: { x: 15, y: 0 }, footR: { x: -15, y: 0, turn: 10 } } }],
  [0.15, { y: -3, joints: { footL: { x: 0 }, footR: { x: -2, y: -8, turn: 16 } } }],
  [0.3, { y: 1, lean: -1, joints: { footL: { x: -15, y: 0, turn: 10 }, footR: { x: 15, y: 0 } } }],
  [0.45, { y: -3, joints: { footL: { x: -2, y: -8, turn: 16 }, footR: { x: 0 } } }],
  [0.6, { y: 1, lean: 1, joints: { footL: { x: 15, y: 0 }, footR: { x: -15, y: 0, turn: 10 } } }],
];

/** Looks down at the things to be packed. */
const looksDown = glances(9.3, [1.2, -3, 5, 2.2], [5.8, 3, 5, 1.6]);

/** `pace` stretches all times; 1 is normal, more is slower. */
export const doings = ({ pace = 1 } = {}): Record<string, Clip> => ({
  Sleep: {
    pose: "sit",
    stance: {
      armL: { swing: 20, bend: -56 },
      armR: { swing: 20, bend: -56, layer: "front" },
      face: "asleep",
      head: 8,
      headY: 3,
      marks: bubble,
    },
    moves: [breath(4.8 * pace, 0.04), snores],
  },
  Cheer: {
    pose: "cheer",
    stance: { armL: { reach: 1.25 }, armR: { reach: 1.25 }, face: "laugh" },
    moves: [jumps],
    seconds: 1.68,
  },
  /** Beside an empty place. */
  Quiet: {
    pose: "stand",
    stance: { face: "hush" },
    moves: [breath(4.4 * pace), glances(8.3, [2.4, -5, 1, 2.6]), blinks(5.9, 1.3)],
  },
  Ready: {
    pose: "ready",
    stance: { face: "smirk" },
    moves: [breath(3.6 * pace), looksDown, blinks(7.9, 1.7, 5.2)],
  },
  Walk: { pose: "walk", stance: { face: "smirk" }, moves: [steps] },
});
