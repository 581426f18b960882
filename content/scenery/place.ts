/** Types and functions for places: a still picture for each hour, and groups of moving things in front of it. */
import type { JointMove, Key } from "../../src/engine/skeleton/format";
import type { Parts } from "../art/shapes";
import type { Condition } from "../events/ruleTexts";

export interface Place<Hour extends string = string, Sky extends string = Hour> {
  /** Begins the names of its files: `CDN/Map/Beach_Day.webp`. */
  name: string;
  hours: Hour[];
  /** Further pictures of the same place; the moving things in front of them are those of an hour. */
  otherSkies?: Sky[];
  /** The still picture, as large as BACKDROP in art/scenery.ts. Groups that are laid over another place have none. */
  backdrop?(hour: Hour | Sky): Parts;
  groups: Group<Hour>[];
}

/**
 * Moving things at one depth, so that survivors can stand in front of some groups and behind others. Each group becomes
 * one skeleton with a clip per hour.
 */
export interface Group<Hour extends string = string> {
  /** Name of the skeleton: `3DRes/Spine/BeachFire/BeachFire.json`. */
  name: string;
  /** Point of the picture where the skeleton's 0, 0 is. */
  at: [x: number, y: number];
  /** Y for the drawing order: survivors whose feet stand lower are drawn over the group, all others under it. */
  depth: number;
  /** Back to front. */
  things: Thing<Hour>[];
}

export interface Thing<Hour extends string = string> {
  name: string;
  /** Name of the thing that it is attached to; without one it stands in the picture by itself. */
  on?: string;
  /** Pivot in px: in the picture, or relative to the thing it is attached to. */
  at: [x: number, y: number];
  /** Drawn around the pivot. A thing without a picture only moves the things attached to it. */
  picture?(hour: Hour): Parts;
  /** Hours at which it is shown; default: all. */
  only?: Hour[];
  /** Rule condition under which it is shown; write it with `shownWhile`. */
  when?: string;
  /** The picture is light, and is added to what lies behind it. */
  light?: true;
  /** Numbers are constant; animated values repeat, each with its own period. */
  moves?: Moves;
}

/** Shows things only while a condition of the run holds: `shownWhile("Sp(Sign>=6)", vacant)`. */
export const shownWhile = <const When extends string, Hour extends string>(
  when: Condition<When>,
  ...things: Thing<Hour>[]
): Thing<Hour>[] => things.map((thing) => ({ ...thing, when }));

export type Moves = Partial<Record<JointMove | "alpha", number | Round>>;

export interface Round {
  /** Period in seconds. */
  every: number;
  keys: Key[];
}

// ---------- animations ----------

/**
 * Animation through these points: each is a share of the period and the value there. `start`: share of the period that
 * is over at the beginning, so that equal things aren't in step. If the last value differs from the first one, the
 * animation jumps back.
 */
export function round(every: number, points: Point[], start = 0): Round {
  const begin = start - Math.floor(start);
  const next = points.findIndex(([share]) => share > begin);
  const [[from, a], [to, b]] = points.slice(next - 1);
  const now = a + ((b - a) * (begin - from)) / (to - from);
  const pointsAfter = points.slice(next);
  const pointsBefore = points.slice(0, next).filter(([share]) => share < begin);
  const whole: Point[] = begin
    ? [
        [begin, now],
        ...pointsAfter,
        ...pointsBefore.map(([share, value]): Point => [share + 1, value]),
        [begin + 1, now],
      ]
    : points;
  return { every, keys: whole.map(([share, value]) => [(share - begin) * every, value, "straight"]) };
}
type Point = [share: number, value: number];

/** Smooth movement to both sides of a middle value. */
export const sway = (by: number, every: number, start = 0, middle = 0) =>
  round(
    every,
    Array.from({ length: 13 }, (_, i) => [i / 12, middle + by * Math.sin((i / 6) * Math.PI)]),
    start,
  );

/** Linear movement from one value to the other, which then starts again. */
export const drift = (from: number, to: number, every: number, start = 0) =>
  round(
    every,
    [
      [0, from],
      [1, to],
    ],
    start,
  );

/** Fades in and out: `least` at both ends of the period, `most` in between. */
export const glow = (most: number, every: number, start = 0, least = 0) =>
  round(
    every,
    [
      [0, least],
      [0.3, most],
      [0.7, most],
      [1, least],
    ],
    start,
  );
