/** How a place is written: a still picture for each hour, and groups of things that move in front of it. */
import type { JointMove, Key } from "../../src/engine/skeleton/format";
import type { Parts } from "../art/shapes";
import type { Condition } from "../events/ruleTexts";

export interface Place<Hour extends string = string, Sky extends string = Hour> {
  /** Its files bear this name: `CDN/Map/Beach_Day.webp`. */
  name: string;
  hours: Hour[];
  /** The same place with another picture behind it; what moves in front is that of an hour. */
  otherSkies?: Sky[];
  /** What never moves, as large as BACKDROP in art/scenery.ts. Things that are laid over another place have none. */
  backdrop?(hour: Hour | Sky): Parts;
  groups: Group<Hour>[];
}

/** Things at one depth, so that people can stand before some and behind others. They make one skeleton with a clip an hour. */
export interface Group<Hour extends string = string> {
  /** Of the skeleton: `3DRes/Spine/BeachFire/BeachFire.json`. */
  name: string;
  /** Where the skeleton's 0,0 lies in the picture. */
  at: [x: number, y: number];
  /** Whose feet stand lower in the picture than this y is drawn over the group, everybody else under it. */
  depth: number;
  /** Back to front. */
  things: Thing<Hour>[];
}

export interface Thing<Hour extends string = string> {
  name: string;
  /** What it hangs on and moves with; else it stands in the picture by itself. */
  on?: string;
  /** The point that it turns round, in px: in the picture, or seen from what it hangs on. */
  at: [x: number, y: number];
  /** Drawn round that point. A thing without a picture only moves others. */
  picture?(hour: Hour): Parts;
  /** It is only there at these hours. */
  only?: Hour[];
  /** It is only there while this holds of the run: write it with `told`. */
  when?: string;
  /** Its picture is light, which is added to what lies behind. */
  light?: true;
  /** Numbers stay as they are; the rest comes round and round, each in its own time. */
  moves?: Moves;
}

/** What the run knows can be seen: `told("Sp(Sign>=6)", vacant)`. */
export const told = <const When extends string, Hour extends string>(
  when: Condition<When>,
  ...things: Thing<Hour>[]
): Thing<Hour>[] => things.map((thing) => ({ ...thing, when }));

export type Moves = Partial<Record<JointMove | "alpha", number | Round>>;

export interface Round {
  /** Seconds until it begins anew. */
  every: number;
  keys: Key[];
}

// ---------- the ways to move ----------

/**
 * Through points, each a share of the round and a value there. `start` says how much of the round is over at the
 * beginning, so that equal things aren't in step. Where the last value isn't the first one, it jumps back.
 */
export function round(every: number, points: Point[], start = 0): Round {
  const begin = start - Math.floor(start);
  const next = points.findIndex(([share]) => share > begin);
  const [[from, a], [to, b]] = points.slice(next - 1);
  const now = a + ((b - a) * (begin - from)) / (to - from);
  const late = points.slice(next);
  const early = points.slice(0, next).filter(([share]) => share < begin);
  const whole: Point[] = begin
    ? [[begin, now], ...late, ...early.map(([share, value]): Point => [share + 1, value]), [begin + 1, now]]
    : points;
  return { every, keys: whole.map(([share, value]) => [(share - begin) * every, value, "straight"]) };
}
type Point = [share: number, value: number];

/** To and fro round a middle, softly. */
export const sway = (by: number, every: number, start = 0, middle = 0) =>
  round(
    every,
    Array.from({ length: 13 }, (_, i) => [i / 12, middle + by * Math.sin((i / 6) * Math.PI)]),
    start,
  );

/** From one end to the other, then again from the first one. */
export const drift = (from: number, to: number, every: number, start = 0) =>
  round(
    every,
    [
      [0, from],
      [1, to],
    ],
    start,
  );

/** Comes and goes: nothing at both ends of the round, `most` in between. */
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
