/**
 * Types in which people's animations are written, and movements that several people share. In a clip somebody takes a
 * stance, and a few movements loop in it, each with its own length.
 */
import type { JointMove } from "../../src/engine/skeleton/format";
import type { Mood } from "../art/people/faces";
import type { Pose } from "../art/people/poses";
import type { Hero, Stance } from "../art/people/rig";
import type { states } from "../art/people/states";

export interface Person {
  /** Id of the hero in `content/art/people/heroes`. */
  id: string;
  /** Clips, by the names that the game plays. The first one is the default. */
  clips: Record<string, Clip>;
  /** Movement when the player taps the person. */
  greets: Move;
  /** Looks besides the ones that everybody has. */
  skins?: Record<string, Skin>;
}

/** A look that is the same in all clips. */
export interface Skin {
  outfit?: Partial<Hero>;
  face?: Mood;
  /** State whose skin colour is used. */
  tint?: keyof typeof states;
}

export interface Clip {
  /** State that the clip shows; it brings its own stance. */
  state?: keyof typeof states;
  /** Pose that replaces the hero's own stance. */
  pose?: Pose;
  /** Changes to the pose. Of an arm, only the values that are given change. */
  stance?: Stance;
  moves: Move[];
  /** Length of a clip that doesn't loop. */
  seconds?: number;
}

/** Keyframes of a movement that loops. The time of the last one is the movement's length. */
export type Move = [seconds: number, how: Moment][];

/**
 * A keyframe. Arms and faces are absolute; all other values are added to the clip's stance, so {} is the stance itself.
 * Joints and slots are those of `cut.ts`.
 */
export interface Moment
  extends Pick<Stance, "armL" | "armR" | "head" | "headX" | "headY" | "lean" | "x" | "y"> {
  face?: Stance["face"];
  /** Eyes that are closed, whatever the face is. */
  shut?: ("eyeL" | "eyeR")[];
  gaze?: Stance["gaze"];
  joints?: Record<string, Partial<Record<JointMove, number>>>;
  /** Opacity of slots, from 0 to 1. */
  alpha?: Record<string, number>;
}

/** Clips for being tapped while standing or sitting: the person keeps breathing and greets. */
export const greeting = ({ clips, greets }: Person): Person["clips"] =>
  Object.fromEntries(
    ["Idle", "Idle_Sit"].map((name) => {
      const { moves, ...clip } = clips[name];
      return [`${name}_Greet`, { ...clip, moves: [moves[0], greets], seconds: greets[greets.length - 1][0] }];
    }),
  );

// ---------- what everybody does ----------

/** Breathing: the chest grows by the share `depth`, the head moves with it, and the arms are lifted a little. */
export const breath = (every: number, depth = 0.03): Move => {
  const chest = { sizeY: 1 + depth, sizeX: 1 - depth / 4 };
  const lift = 90 * depth;
  return [
    [0, {}],
    [every * 0.42, { head: -0.6, joints: { chest, armL: { turn: lift }, armR: { turn: -lift } } }],
    [every, {}],
  ];
};

export const EYES: Moment["shut"] = ["eyeL", "eyeR"];

/** Blinks at the given seconds of a loop. */
export const blinks = (every: number, ...times: number[]): Move => {
  const narrow = { joints: { eyeL: { sizeY: 0.5 }, eyeR: { sizeY: 0.5 } } };
  const blinkAt = (at: number): Move => [
    [at, {}],
    [at + 0.05, { ...narrow, shut: EYES }],
    [at + 0.09, { shut: EYES }],
    [at + 0.16, narrow],
    [at + 0.22, {}],
  ];
  return [[0, {}], ...times.flatMap(blinkAt), [every, {}]];
};

/**
 * Looks in a direction for a while; the eyes move first and the head follows. `x` is to the right, `y` down, both up to
 * 5.
 */
export const glances = (
  every: number,
  ...looks: [at: number, x: number, y: number, seconds?: number][]
): Move => [
  [0, {}],
  ...looks.flatMap(
    ([at, x, y, seconds = 1.4]): Move => [
      [at, {}],
      [at + 0.12, { gaze: [x, y] }],
      [at + 0.5, { gaze: [x, y], head: x * 0.5, headX: x * 0.4, headY: y * 0.4 }],
      [at + seconds, { gaze: [x, y], head: x * 0.5, headX: x * 0.4, headY: y * 0.4 }],
      [at + seconds + 0.5, {}],
    ],
  ),
  [every, {}],
];

/** Shifts the weight from one foot to the other; the head stays where it is. */
export const sway = (every: number, by = 2.5): Move => [
  [0, {}],
  [every * 0.2, { x: by, lean: by * 0.4, head: -by * 0.5 }],
  [every * 0.45, { x: by, lean: by * 0.4, head: -by * 0.4 }],
  [every * 0.7, { x: -by, lean: -by * 0.4, head: by * 0.5 }],
  [every * 0.9, { x: -by * 0.8, lean: -by * 0.3, head: by * 0.4 }],
  [every, {}],
];

/** A long loop with short movements that begin at the given seconds. */
export const nowAndThen = (every: number, acts: Record<number, Move>): Move => [
  [0, {}],
  ...Object.entries(acts).flatMap(([start, act]) => act.map(([at, how]): Move[number] => [+start + at, how])),
  [every, {}],
];
