/**
 * Moving things in the spaceship's cabin: the heater that survivors sit around, floating coffee, the guide, and
 * characters who have become friends.
 */
import { vacuum, vending } from "../art/fight/aboard";
import { door, guide } from "../art/fight/guides";
import { robot } from "../art/fight/resort";
import { itemAt } from "../art/items";
import { shadow } from "../art/light";
import {
  at,
  box,
  circle,
  ellipse,
  join,
  keepOutlineWidth,
  line,
  type Parts,
  path,
  radial,
  rect,
  shade,
  shape,
} from "../art/shapes";
import { type Group, glow, type Moves, type Place, sway, type Thing } from "./place";

/**
 * Drawn from back to front, with the floor at y 0: glow, shadow, ribs, bars, knob. The ribs are 26
 * wide and 28 apart, which leaves a gap of 2: the first spans -55 to -29, and the next begins at
 * -27.
 */
const heater = [
  ellipse(0, -30, 130, 70, radial("#ffb25a66", "#ff904000")),
  shadow(0, 0, 66, 0.3),
  [-42, -14, 14, 42].map((x) =>
    shape(box(x - 13, -74, 26, 70, 11), "#fff3d6", shade(`M${x + 2} -80h14v80h-14z`, 0.16), 4.5),
  ),
  line("M-58 -62H58M-58 -18H58", 7),
  circle(62, -62, 9, "#e2503a", 4),
];

/** Drops of coffee that float out of a mug. */
const afloat: Thing[] = [
  {
    name: "mug",
    at: [252, 604],
    // Drawn round 0, 0 and placed by `at`, so that `turn` tilts the mug on the spot instead of
    // swinging it round the corner of the scene.
    picture: () => itemAt("hot-beverage", 0, 0, 54, { rim: 3.5 }),
    moves: { x: sway(14, 7.4), y: sway(10, 5.2, 0.3), turn: sway(16, 9) },
  },
  ...[
    [294, 570, 9],
    [314, 548, 6],
    [286, 542, 5],
  ].map(
    ([x, y, r], i): Thing => ({
      name: `drop${i}`,
      at: [x, y],
      // The highlight scales with the drop: for a radius of 9 it lies at -2.7, -3.15 with a radius
      // of 2.52. Below, `i` lengthens the periods, so the drops drift apart instead of moving as
      // one.
      picture: () => circle(0, 0, r, "#8a5330", 4) + circle(-r * 0.3, -r * 0.35, r * 0.28, "#ffd9a8"),
      moves: { x: sway(12, 6 + i, i / 3), y: sway(14, 5 + i, i / 4) },
    }),
  ),
];

/**
 * Shrinks a figure round the point between its feet. `keepOutlineWidth` must get the same size as
 * `at`, since it makes up for the scaling: at 0.5, a line of 6 would otherwise come out as 3.
 */
const machine = (size: number, who: Parts) => at(0, 0, size, 0, keepOutlineWidth(join(who), size));
/**
 * The printed food is drawn last, over the body, whose top edge is at -96. Food should end close
 * to that to stand on the printer: the square apple spans -137 to -95, and the menu ends at -94.
 */
const printerOf = (...printed: Parts[]) => [
  shape(box(-60, -96, 120, 92, 16), "#6fb0e0", shade("M20 -100H64V0H0Q24 -50 20 -100z"), 6),
  rect(-42, -84, 84, 34, 8, "#fffaf0", 5),
  line("M-22 -72v10M22 -72v10M-10 -58q10 8 20 0", 6),
  rect(-44, -36, 88, 12, 5, "#2b3266", 4),
  printed,
];
export const printer = printerOf(itemAt("red-apple", 0, -116, 42, { rim: 3.5 }));
/** Food printer that makes everything square. */
export const squarePrinter = printerOf(
  line("M0 -136q2 -8 8 -11", 4.5),
  shape(box(-21, -137, 42, 42, 5), "#e8443a", shade("M8 -140H24V-92H0Q14 -116 8 -140z"), 4.5),
  shape("M6 -142q12 -8 20 0q-10 8 -20 0z", "#6fbf4a", "", 3),
);
/** Food printer with a menu. */
export const menuPrinter = printerOf(
  shape("M-30 -140L0 -132V-94L-30 -102z", "#fffaf0", "", 4),
  shape("M30 -140L0 -132V-94L30 -102z", "#f2e4c6", "", 4),
  line("M-22 -126l14 4M-22 -116l14 4M22 -126l-14 4M22 -116l-14 4", 3),
);
/**
 * The order matters: the teeth go over the dark mouth and hang from its upper edge at -58. Both
 * pupils are 2 to the right of the middle of their eyes, so it looks to the right.
 */
export const eater = [
  shape("M-52 -4L-62 -92H62L52 -4z", "#7fd08a", shade("M20 -100H70V0H0Q24 -50 20 -100z"), 6),
  path("M-50 -58H50L44 -24H-44z", "#2b3266"),
  line("M-50 -58L-38 -44L-26 -58L-14 -44L-2 -58L10 -44L22 -58L34 -44L48 -58", 5, "#fffaf0"),
  circle(-24, -78, 9, "#fff", 4.5),
  circle(24, -78, 9, "#fff", 4.5),
  circle(-22, -77, 3.5, "#2b1a14"),
  circle(26, -77, 3.5, "#2b1a14"),
];
/** Vacuum cleaner that cleans the window from outside. */
export const cleaner = [
  line("M0 -120V-60", 6, "#8397ab"),
  shape(box(-40, -62, 80, 60, 22), "#ffd34d", shade("M12 -66H44V4H0z"), 5.5),
  line("M-20 -38q8 8 16 0M6 -38q8 8 16 0M-8 -20h18", 5),
  line("M40 -30L70 -52", 8),
  shape("M58 -74L98 -60L88 -36L52 -50z", "#fffaf0", "", 5),
];

/** By the key that tells whether a character is a friend: place of his feet, depth, and his movement. */
const friends: [key: string, at: [number, number], depth: number, picture: Parts, moves?: Moves][] = [
  ["Vending", [40, 728], 600, machine(0.62, vending("idle"))],
  ["Door", [690, 728], 600, machine(0.66, door("home"))],
  ["Queue", [176, 724], 602, machine(0.5, robot("idle"))],
  ["Printer", [540, 722], 604, machine(0.78, printer)],
  ["Eater", [620, 724], 605, machine(0.7, eater)],
  ["Sweeper", [352, 876], 876, machine(0.4, vacuum("home")), { x: sway(60, 14), y: sway(3, 7) }],
  ["Cleaner", [236, 330], 590, machine(0.8, cleaner), { x: sway(16, 8), turn: sway(5, 6) }],
  [
    "Stone",
    [500, 330],
    590,
    itemAt("rock", 0, 0, 62, { rim: 4 }) + line("M-16 -2q6 -7 12 0M4 -2q6 -7 12 0", 4.5),
    { x: sway(12, 9), y: sway(9, 6.4), turn: sway(8, 11) },
  ],
];
/**
 * Keys without the prefix that `nameOf` adds, in the order of the table.
 */
export const friendNames = friends.map(([key]) => key);
/**
 * The prefix is shared with the fixed groups below, so a friend must not have the key `Fire`,
 * `Things` or `Guide`, or two groups would get the same name.
 */
const nameOf = (key: string) => `Aboard${key}`;

/**
 * `at` and the places of the things are both given in the scene's coordinates, not one relative to
 * the other: the heater has 345, 796 in both.
 */
const group = (name: string, [x, y]: [number, number], depth: number, things: Thing[]): Group => ({
  name,
  at: [x, y],
  depth,
  things,
});

/**
 * Each friend gets a group of his own, so that he can be told apart by name, while the drops and
 * the mug share one. The place from the table is used twice, for the group and for its single
 * thing.
 */
export const aboard: Place = {
  name: "Aboard",
  hours: ["Day"],
  groups: [
    group("AboardFire", [345, 796], 796, [
      { name: "heater", at: [345, 796], picture: () => join(heater) },
      {
        name: "warmth",
        at: [345, 760],
        // A thing apart from the heater, so that its alpha can pulse while the heater stays solid.
        // The gradient ends fully transparent, which hides the edge of the ellipse.
        picture: () => ellipse(0, 0, 120, 60, radial("#ff9a4066", "#ff7a3000")),
        light: true,
        moves: { alpha: glow(0.8, 3.2, 0, 0.3) },
      },
    ]),
    group("AboardThings", [360, 640], 606, afloat),
    group("AboardGuide", [350, 738], 608, [
      {
        name: "guide",
        at: [350, 738],
        // The shadow is outside `machine`, so its 44 isn't scaled by 0.6. It belongs to the same
        // picture and therefore sways along, which a turn of 1 hardly shows.
        picture: () => shadow(0, 0, 44, 0.3) + machine(0.6, guide("home")),
        moves: { turn: sway(1, 5) },
      },
    ]),
    ...friends.map(([key, place, depth, picture, moves]) =>
      group(nameOf(key), place, depth, [{ name: "friend", at: place, picture: () => join(picture), moves }]),
    ),
  ],
};
