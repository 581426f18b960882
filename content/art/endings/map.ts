/**
 * Ending with the new map: a sea chart on which the island is a tiny dot, and the view of the ship that believed it.
 */
import { person } from "../people";
import { gull } from "../scenery";
import { at, box, circle, clipped, cord, down, join, line, path, rect, shape, shine } from "../shapes";
import { word } from "../text";
import { ship } from "./ferry";
import { onSand, type Scene } from "./scene";

const PEN = "#5b4a6a";
const RED = "#d0392b";

// ---------- the sea chart ----------

const grid = [
  ...[110, 250, 390, 530, 670].map((x) => `M${x} -440V420`),
  ...[-400, -260, -120, 20, 160, 300].map((y) => `M-20 ${y}H740`),
].join("");
const point = (turn: number, r: number) =>
  at(
    0,
    0,
    1,
    turn,
    path(`M0 ${-r}L9 -9L0 0Z`, PEN),
    path(`M0 ${-r}L-9 -9L0 0Z`, "#fff8e6"),
    line(`M0 ${-r}L9 -9L0 0L-9 -9Z`, 2.6, PEN),
  );
const rose = at(92, 128, 1, 0, [
  circle(0, 0, 44, "#fff8e6", 0),
  line("M-44 0a44 44 0 1 0 88 0a44 44 0 1 0 -88 0", 3, PEN),
  [45, 135, 225, 315].map((turn) => point(turn, 38)),
  [0, 90, 180, 270].map((turn) => point(turn, 60)),
]);
/** The mainland, which everybody wants to reach. */
const mainland = at(0, 40, 1, 0, [
  shape(
    "M760 -500H590Q540 -300 520 -210Q500 -120 548 -60T560 40Q590 96 660 92T760 130Z",
    "#f3dca6",
    line("M760 150Q650 116 640 112Q568 104 540 44", 9, "#d9b878"),
    4,
    PEN,
  ),
  word("家", 650, 30, 62, PEN),
]);
const neighbour = at(330, 70, 1, 0, [
  shape("M-62 4C-60 -24 -20 -34 10 -28C44 -34 74 -14 62 10C50 30 -50 34 -62 4Z", "#f3dca6", "", 3.6, PEN),
  word("淡季岛", 0, 1, 32, PEN),
]);
const chart = join(
  rect(-20, -440, 760, 880, 0, down("#d2ebe6", "#b3dbdc")),
  line(grid, 2, "#7fb3b8"),
  mainland,
  neighbour,
  rose,
  line("M296 240Q440 220 552 132", 5, RED, 'stroke-dasharray="3 13"'),
  word("三厘米", 404, 176, 36, RED, { turn: -14 }),
  circle(270, 248, 4.5, RED),
  line("M270 226q24 -4 24 20q-2 24 -26 22q-24 -4 -20 -26q4 -18 26 -18", 4.4, RED),
  word("下周岛", 154, 254, 50, RED),
);

// ---------- the same chart, enlarged ----------

const house = (x: number, w: number, h: number, name: string) =>
  join(
    shape(`M${x} 596V${596 - h}H${x + w}V596Z`, "#fffaf0", "", 3.6, PEN),
    line(`M${x - 8} ${596 - h}L${x + w / 2} ${564 - h}L${x + w + 8} ${596 - h}Z`, 3.6, PEN),
    word(name, x + w / 2, 596 - h / 2, 30, PEN),
  );
const lighthouse = (x: number) =>
  join(
    shape(
      `M${x - 16} 640L${x - 10} 520H${x + 10}L${x + 16} 640Z`,
      "#fffaf0",
      path(`M${x - 30} 550h60v22h-60zM${x - 30} 594h60v22h-60z`, "#f0a398"),
      3.6,
      PEN,
    ),
    shape(`M${x - 13} 520V500H${x + 13}V520Z`, "#ffe9a0", "", 3.6, PEN),
    line(`M${x - 16} 500L${x} 484L${x + 16} 500Z`, 3.6, PEN),
    line(`M${x - 24} 506l-22 -8M${x - 24} 514h-24M${x + 24} 506l22 -8M${x + 24} 514h24`, 3.6, PEN),
  );
const SHEET = box(-40, 392, 800, 1200);
/** The harbour, drawn in pen, and the ship that came for it. */
const harbour = join(
  path("M262 266L-20 396H740L280 266Z", "#fff8e680"),
  line("M248 262L-20 388M292 262L740 388", 3.4, RED, 'stroke-dasharray="12 9"'),
  clipped(
    SHEET,
    rect(-20, 380, 760, 1200, 0, down("#fffaf0", "#fdf0d0 16%")),
    house(56, 88, 74, "邮局"),
    house(580, 88, 66, "集市"),
    word("天然良港", 262, 470, 46, PEN, { spacing: 4 }),
    line("M170 506q12 -10 24 0t24 0t24 0t24 0t24 0t24 0t24 0", 3.6, PEN),
    path("M-20 596H740V800H-20Z", "#a9dbe6"),
    line("M-20 596H740", 3.6, PEN),
    line(
      [
        [150, 620],
        [530, 626],
        [40, 664],
        [620, 670],
      ]
        .map(([x, y]) => `M${x} ${y}q12 -10 24 0t24 0`)
        .join(""),
      3.4,
      "#5f9fb8",
    ),
    lighthouse(24),
    lighthouse(694),
    path("M-20 716q200 -28 400 -14t360 -8V1500H-20Z", "#ffffffb3"),
    path("M-20 728q200 -28 400 -14t360 -8V1500H-20Z", down("#ffe9b4", "#f3cd88 20%", "#c98f52 70%")),
  ),
  line(SHEET, 6),
);

const glass = join(
  cord("M0 6V-24", 8, "#8a5530", 3.4),
  circle(0, -52, 27, "#d8f1fbb3", 5),
  circle(0, -52, 23, "#ffffff00", 0),
  shine("M-16 -58q4 -12 16 -13q-9 6 -10 17z", 0.9),
);

const harbourDay = join(
  chart,
  harbour,
  at(352, 598, 0.74, -1, ship("测量船", "#ffe27a")),
  path("M120 690q30 -12 60 0t60 0t60 0t60 0t60 0t60 0t60 0v16h-420z", "#ffffff99"),
  gull(474, 386, 0.62),
  person("Captain", 358, 856, 1, "", "happy", {
    rig: { armL: { swing: 50, bend: -80 }, armR: { swing: 62, bend: 78, layer: "top", hold: glass } },
  }),
);
export const onTheMap: Scene = { picture: harbourDay, seats: onSand, hasChairs: true };
