/**
 * Boarding scene before a flight with the spaceship (太空馆): the survivors sit down on four chairs in the museum's ship.
 */
import { guide } from "../art/fight/guides";
import { itemAt } from "../art/items";
import { shadow, stars } from "../art/light";
import { BACKDROP } from "../art/scenery";
import {
  at,
  box,
  circle,
  clipped,
  cord,
  disc,
  down,
  join,
  keepOutlineWidth,
  line,
  path,
  rect,
  shade,
  shape,
  shine,
} from "../art/shapes";
import { word } from "../art/text";
import { ORIGIN } from "../scenes/prefab";
import { glow, type Place, type Thing } from "./place";

const { left: LEFT, top: TOP, width: WIDTH, bottom: BOTTOM } = BACKDROP;
/** Middle of the bench; as high as the raft in crossing.ts. */
const BENCH: [x: number, y: number] = [360, 700];
const seats = [-228, -78, 78, 228];

const hull = "M-380 60C-392 -96 -250 -190 -40 -196C180 -200 330 -120 420 40V120H-380z";
const cabin = "M-306 -96Q0 -132 306 -96Q330 -30 322 70H-322Q-330 -30 -306 -96z";
const ship = at(...BENCH, 1, 0, [
  shape(
    "M-372 -20C-430 -90 -460 -190 -452 -280C-380 -250 -330 -200 -296 -140z",
    "#e8574a",
    shade("M-460 -290L-400 -60H-300L-420 -290z", 0.1),
    6,
  ),
  shape(
    hull,
    "#f7f0e2",
    path("M300 -220H440V130H330Q376 -40 300 -220z", "#e8574a") +
      shine("M-300 -120C-220 -176 -80 -186 60 -184V-172C-80 -172 -210 -160 -290 -108z", 0.7),
    6,
  ),
  shape(cabin, "#2b3266", path("M-330 -10H330V80H-330z", "#3d4788"), 6),
  [-250, -170, -90, -10, 70, 150, 230].map((x, i) =>
    circle(x, -78 - (1 - (x / 300) ** 2) * 16, 7, ["#ff5b4a", "#ffd34d", "#6fd05a"][i % 3], 4),
  ),
  seats.map((x, i) => [
    shape(
      box(x - 50, -84, 100, 96, 22),
      ["#ff8f5f", "#ffd34d", "#7fd08a", "#7cc4f0"][i],
      shade(`M${x + 20} -90h40v110h-50z`, 0.14),
      5,
    ),
    shape(box(x - 58, -4, 116, 30, 14), ["#e8703f", "#e8ac1e", "#55ad66", "#4f9fd8"][i], "", 5),
  ]),
]);

const post = (x: number, y: number) => [
  shadow(x, y + 2, 34, 0.3),
  rect(x - 8, y - 104, 16, 104, 6, "#ffd34d", 5),
  circle(x, y - 110, 14, "#ffd34d", 5),
  rect(x - 24, y - 8, 48, 14, 7, "#e0a03a", 5),
];
const hall = join(
  rect(LEFT, TOP, WIDTH, BOTTOM - TOP, 0, down("#4a3a8a", "#6a58b8 30%", "#8f6fd0 50%", "#8f6fd0")),
  line(`M-20 160H740M-20 330H740M120 ${TOP}V620M600 ${TOP}V620`, 5, "#3f347a66"),
  path("M250 -200H330L250 640H20z", "#fff0b026"),
  path("M470 -200H390L470 640H700z", "#fff0b026"),
  circle(360, 330, 128, "#c3cde0", 6),
  clipped(disc(360, 330, 108), circle(360, 330, 112, "#191843"), stars(40, 250, 220, 220, 220, { seed: 12 })),
  clipped(
    disc(360, 330, 106),
    at(360, 348, 1, 0, [circle(0, 0, 50, "#ff9d6b", 5), line("M-78 10Q0 44 78 -10", 10, "#ffd98a")]),
  ),
  line(disc(360, 330, 108), 6),
  rect(LEFT, 790, WIDTH, BOTTOM - 790, 0, down("#c98a4e", "#8a5a34 30%", "#5e3a20")),
  line("M-20 792H740M-20 862H740M-20 960H740M-20 1090H740", 5, "#5b361c88"),
  shadow(360, 838, 380, 0.3),
  ship,
);

/** The ship's side in two halves, because the whole one is too wide for an atlas page. */
const side = join(
  shape(
    "M-388 40H420C410 96 350 134 250 138H-250C-340 134 -384 96 -388 40z",
    "#f7f0e2",
    path("M-400 84H430V104H-400z", "#e8574a") + shade("M-400 112H430V150H-400z", 0.14),
    6,
  ),
  [-330, -250, -170, 170, 250, 330].map((x) => circle(x, 62, 5, "#b7a98c", 3)),
  at(0, 74, 1, -2, [
    shape(box(-118, -32, 236, 62, 10), "#ffd976", shade("M-120 18H120V34H-120z"), 5),
    word("请勿就坐", 0, -2, 42, "#7a3312"),
  ]),
);
const halves = [-200, 200].map(
  (x, i): Thing => ({
    name: `side${i}`,
    on: "ship",
    at: [x, 0],
    picture: () => clipped(box(i ? -200 : -200, 30, 401, 120), at(-x, 0, 1, 0, side)),
  }),
);

const boardingThings: Thing[] = [
  { name: "ship", at: BENCH },
  ...halves,
  // The button under the fourth chair
  {
    name: "button",
    on: "ship",
    at: [228, 62],
    picture: () => circle(0, 0, 20, "#8397ab", 5) + circle(0, -3, 14, "#ff4a3d", 4.5),
  },
  {
    name: "light",
    on: "ship",
    at: [228, 60],
    picture: () => circle(0, 0, 26, "#ff6a5a66"),
    light: true,
    moves: { alpha: glow(1, 1.6, 0, 0.2) },
  },
  {
    name: "guide",
    at: [64, 930],
    picture: () => shadow(0, 0, 50, 0.35) + at(0, 0, 0.84, 0, keepOutlineWidth(join(guide("move")), 0.84)),
  },
  { name: "post1", at: [210, 950], picture: () => join(post(0, 0)) },
  { name: "post2", at: [520, 950], picture: () => join(post(0, 0)) },
  {
    name: "rope",
    at: [365, 850],
    picture: () => cord("M-145 -8Q0 70 145 -8", 11, "#e2414e", 5),
  },
  {
    name: "camera",
    at: [640, 950],
    picture: () =>
      shadow(0, 0, 44, 0.3) +
      itemAt("camera-with-flash", 0, -150, 96) +
      line("M0 -104L-34 0M0 -104L34 0M0 -104V0", 8),
  },
  // Places of the invited survivors
  ...seats.map((x, i): Thing => ({ name: `seat${i + 1}`, on: "ship", at: [x, 26] })),
];

export const boarding: Place = {
  name: "Boarding",
  hours: ["Day"],
  backdrop: () => hall,
  groups: [{ name: "Boarding", at: ORIGIN, depth: 0, things: boardingThings }],
};
