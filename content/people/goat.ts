/** Animations of 羊主管, the goat: it reads papers, and looks up now and then. */
import type { Key } from "../../src/engine/skeleton/format";
import { goatParts, HEAD } from "../art/people/goat";
import { at, join, rect, shape } from "../art/shapes";
import { type Group, type Round, round, sway, type Thing } from "../scenery/place";

/**
 * Taking `head` out leaves body pieces alone in `parts`, so the types stop `part` from naming a
 * piece of the head and `onHead` from naming a piece of the body.
 */
const { head, ...parts } = goatParts();
const [x, y, turn] = HEAD;
/**
 * Joint for `nod` and `head`. Things on the head are placed relative to it, so moving this point
 * changes what the head turns round but not where it rests.
 */
const NECK = [-12, -86] as const;

/** A part of the body that turns round `pivot`. */
const part = (name: keyof typeof parts, pivot: [x: number, y: number], moves?: Thing["moves"]): Thing => ({
  name,
  at: pivot,
  // The shift by minus the pivot cancels the thing's own place. The tail stands at 72, -84 and its
  // picture is moved by -72, 84, so at rest it lies where it was drawn, but turns round its root.
  picture: () => at(-pivot[0], -pivot[1], 1, 0, parts[name]),
  moves,
});
/**
 * Like `part`, but the place is counted from the joint at the neck. For `earL` it is x + 12 - 24
 * and y + 86 - 12, with `x` and `y` from `HEAD`.
 */
const onHead = (
  name: keyof typeof head,
  [px, py]: [x: number, y: number],
  moves?: Thing["moves"],
): Thing => ({
  name,
  on: "head",
  at: [x - NECK[0] + px, y - NECK[1] + py],
  // The inner shift has to come first: it brings the pivot to 0, 0, and only then does the head's
  // tilt turn the picture round that point.
  picture: () => at(0, 0, 1, turn, at(-px, -py, 1, 0, head[name])),
  moves,
});

/** A part moves to and fro, twice at each of these seconds. */
const flicks = (every: number, by: number, ...times: number[]): Round => {
  // Five keys, 0.1 s apart, take 0.4 s; the second swing has 70% of the first. Start times must
  // ascend and lie more than 0.4 s apart, or the keys of two flicks overlap. The tail's 1.2 ends
  // at 1.6, just before 1.7.
  const one = [0, by, 0, by * 0.7, 0];
  return { every, keys: [[0, 0], ...times.flatMap((at) => one.map((turn, i): Key => [at + i * 0.1, turn]))] };
};
/** Chewing, with a pause. */
const chews = (by: number): Round => ({
  every: 8.1,
  keys: [...Array(19).keys()].map((i) => [i * 0.32, i % 2 ? by : 0]),
});
/** The goat looks up from its paper, and waits. */
const looksUp = round(17, [
  [0, 0],
  [0.3, 2],
  [0.56, 2],
  [0.59, -7],
  [0.76, -7],
  [0.8, 0],
  [1, 0],
]);
/**
 * Times are shares of the 6.3 s: the eyes begin to close after about 3 s and stay narrow for about
 * 0.2 s. They stop at 0.4 of their height.
 */
const blink = round(6.3, [
  [0, 1],
  [0.47, 1],
  [0.49, 0.4],
  [0.52, 0.4],
  [0.55, 1],
  [1, 1],
]);

/** The goat stamps a paper twice. */
const stamps = round(2.4, [
  [0, 0],
  [0.16, -12],
  [0.28, 15],
  [0.36, 15],
  [0.5, -9],
  [0.6, 15],
  [0.7, 15],
  [0.86, 0],
  [1, 0],
]);
const stamp = join(
  rect(-5, 2, 10, 22, 4, "#d99f5f", 3.6),
  shape("M-15 22H15L18 36H-18z", "#e8503f", "", 3.8),
);

/**
 * `nod` and `head` share one point, because each carries its own `y`: the stamping adds to the
 * slow sway instead of replacing it. Everything on the head follows both.
 */
export const goat: Group = {
  name: "Goat",
  at: [0, 0],
  depth: 0,
  things: [
    part("farLegs", [0, 0]),
    part("tail", [72, -84], { turn: flicks(7.3, -26, 1.2, 1.7, 5.1) }),
    part("body", [24, -40], { sizeY: sway(0.012, 4.6, 0, 1.012) }),
    part("nearLegs", [0, 0]),
    part("badge", [-14, -84], { turn: sway(3, 5.3) }),
    { name: "nod", at: [...NECK], only: ["Stamp"], moves: { y: stamps } },
    { name: "head", on: "nod", at: [0, 0], moves: { y: sway(0.8, 4.6), turn: looksUp } },
    onHead("horns", [0, 0]),
    onHead("earL", [-24, -12], { turn: flicks(9.7, 22, 2.3, 6.8) }),
    onHead("earR", [24, -12], { turn: flicks(8.3, -22, 4.4) }),
    onHead("beard", [0, 30], { turn: chews(7) }),
    onHead("skull", [0, 0]),
    onHead("eyes", [0, -3], { sizeY: blink }),
    onHead("nose", [0, 14]),
    { ...onHead("mouth", [0, 24], { turn: chews(5), x: chews(2.5) }), only: ["Idle"] },
    {
      name: "stamp",
      on: "head",
      at: [x - NECK[0], y - NECK[1] + 24],
      only: ["Stamp"],
      // Drawn upright, without the tilt from `HEAD` that `onHead` gives its pictures. It takes the
      // place of the mouth, which is limited to `Idle`.
      picture: () => stamp,
    },
  ],
};
