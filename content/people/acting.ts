/** How people are told to move: somebody takes a stance, and a few movements go on in it, each in its own time. */
import type { JointMove } from "../../src/engine/skeleton/format";
import type { Mood } from "../art/people/faces";
import type { Pose } from "../art/people/poses";
import type { Hero, Stance } from "../art/people/rig";
import type { states } from "../art/people/states";

export interface Person {
  /** As in `content/art/people/heroes`. */
  id: string;
  /** By the names that the game plays; the first one is how players meet them. */
  clips: Record<string, Clip>;
  /** What he does when somebody touches him. */
  greets: Move;
  /** Besides those that everybody has. */
  skins?: Record<string, Skin>;
}

/** Another look in whatever somebody does. */
export interface Skin {
  outfit?: Partial<Hero>;
  face?: Mood;
  /** The colour that this state gives to the skin. */
  tint?: keyof typeof states;
}

export interface Clip {
  /** What has happened to somebody; it brings a stance of its own. */
  state?: keyof typeof states;
  /** In place of the hero's own stance. */
  pose?: Pose;
  /** Laid over it; arms change only in what is told. */
  stance?: Stance;
  moves: Move[];
  /** Of one that is played once. */
  seconds?: number;
}

/** Through these moments and round again; the last one tells how long a round is. */
export type Move = [seconds: number, how: Moment][];

/**
 * Arms are told as they are to stand, and a face as it is to look. All else is added to the stance of the clip, so {} is
 * that stance. Joints and slots are those of `cut.ts`.
 */
export interface Moment
  extends Pick<Stance, "armL" | "armR" | "head" | "headX" | "headY" | "lean" | "x" | "y"> {
  face?: Stance["face"];
  /** These eyes are closed, whatever the face is. */
  shut?: ("eyeL" | "eyeR")[];
  gaze?: Stance["gaze"];
  joints?: Record<string, Partial<Record<JointMove, number>>>;
  /** How much of a slot is seen. */
  alpha?: Record<string, number>;
}

/** Somebody who stands or sits is touched: he breathes on, and greets. */
export const greeting = ({ clips, greets }: Person): Person["clips"] =>
  Object.fromEntries(
    ["Idle", "Idle_Sit"].map((name) => {
      const { moves, ...clip } = clips[name];
      return [`${name}_Greet`, { ...clip, moves: [moves[0], greets], seconds: greets[greets.length - 1][0] }];
    }),
  );

// ---------- what everybody does ----------

/** The chest grows by a share of itself, the head rides on it, and the arms are lifted off the sides. */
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

/** At these seconds of a round. */
export const blinks = (every: number, ...times: number[]): Move => {
  const narrow = { joints: { eyeL: { sizeY: 0.5 }, eyeR: { sizeY: 0.5 } } };
  const one = (at: number): Move => [
    [at, {}],
    [at + 0.05, { ...narrow, shut: EYES }],
    [at + 0.09, { shut: EYES }],
    [at + 0.16, narrow],
    [at + 0.22, {}],
  ];
  return [[0, {}], ...times.flatMap(one), [every, {}]];
};

/** Looks somewhere for a while: the eyes jump there, the head comes after them. x to the right, y down, up to 5. */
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

/** From one foot to the other; the head stays where it was. */
export const sway = (every: number, by = 2.5): Move => [
  [0, {}],
  [every * 0.2, { x: by, lean: by * 0.4, head: -by * 0.5 }],
  [every * 0.45, { x: by, lean: by * 0.4, head: -by * 0.4 }],
  [every * 0.7, { x: -by, lean: -by * 0.4, head: by * 0.5 }],
  [every * 0.9, { x: -by * 0.8, lean: -by * 0.3, head: by * 0.4 }],
  [every, {}],
];

/** Small acts of a few seconds, each at its time in a long round. */
export const nowAndThen = (every: number, acts: Record<number, Move>): Move => [
  [0, {}],
  ...Object.entries(acts).flatMap(([start, act]) => act.map(([at, how]): Move[number] => [+start + at, how])),
  [every, {}],
];
