/** Endings of the daily challenges: the island is measured, and the fourth breakfast is eaten. */
import { glow } from "../light";
import { eyes } from "../offSeason/eyes";
import { person } from "../people";
import { gull, palm, tuft } from "../scenery";
import {
  at,
  box,
  cel,
  circle,
  clipped,
  cord,
  disc,
  down,
  ellipse,
  join,
  line,
  path,
  rect,
  shade,
  shape,
  shine,
} from "../shapes";
import { word } from "../text";
import { ship } from "./ferry";
import { onSand, type Scene, type Seat } from "./scene";
import { sunrise } from "./sunrise";

const sea = ["#ffe9b8", "#7fd0cc 12%", "#2f9fb8 75%"];
const sand = ["#ffe9b4", "#f3cd88 22%", "#c98f52 76%"];

// ---------- measured: the island had pulled in its stomach ----------

const BODY = "M96 640C96 470 214 356 360 356S624 470 624 640z";
const belt = "M84 548Q360 640 640 540";
const tapeEnd = "M606 552C670 520 640 452 690 440C724 432 736 470 712 482";
const tape = (outline: string) => [
  line(outline, 40),
  line(outline, 28, "#ffd93b"),
  path(outline, "none", 'stroke="#8a5a12" stroke-width="28" stroke-dasharray="4 22"'),
];
const relieved = join(
  ellipse(360, 636, 330, 26, "#ffffff99"),
  palm(250, 420, 0.78, { height: 190, flip: -1 }),
  palm(462, 424, 0.78, { height: 176 }),
  palm(350, 384, 0.92, { height: 206 }),
  shape(
    BODY,
    down("#9bdc62", "#6cbf45 34%", "#f3d28c 36%", "#e3b566"),
    shade("M470 340H700V660H420Q560 520 470 340z", 0.12) +
      shine("M150 520q30 -96 120 -132q-60 50 -84 140z", 0.3),
    7,
  ),
  tuft(214, 440, 0.7),
  tuft(520, 452, 0.7),
  eyes(360, 478, 74, 30, "happy", { lid: "#6cbf45", edge: 8 }),
  ellipse(252, 512, 26, 15, "#ff9a8299"),
  ellipse(468, 512, 26, 15, "#ff9a8299"),
  shape(disc(360, 522, 17, 20), "#7a2f2a", "", 6),
  clipped(BODY, tape(belt)),
  tape(tapeEnd),
  // The things that it had hidden
  at(592, 386, 1, 0, [
    ellipse(0, 0, 62, 44, "#ffffff", 5),
    circle(-74, 40, 15, "#ffffff", 4.5),
    circle(-104, 64, 8, "#ffffff", 4),
    word("呼", 0, 2, 58, "#3f7fb8"),
  ]),
);
const boards = [40, 150, 250, 330, 390, 470, 570, 680].map((x) => `M${x} 724L${360 + (x - 360) * 2.4} 1500`);
const rail = join(
  path("M-20 720H740V1500H-20z", down("#c98a52", "#8f5a34 60%")),
  line(boards.join(""), 4, "#8a5530"),
  cord("M-20 690H740M-20 726H740M120 690V760M360 690V760M600 690V760", 12, "#fff6e2", 4.5),
);
const leavingIt = join(
  sunrise({
    sky: ["#3f9fdc", "#7fd3ee 40%", "#fff0bd 80%"],
    sea,
    sand,
    sun: [360, 540, 80],
    clouds: [
      [110, 120, 1],
      [640, 60, 1.1],
      [330, -80, 0.9],
    ],
  }),
  at(0, -20, 1, 0, relieved),
  rail,
  gull(150, 690, 0.7),
);
export const measured: Scene = { picture: leavingIt, seats: onSand, hasChairs: true };

// ---------- breakfast: four chairs for four survivors ----------

const steam = (x: number) =>
  line(`M${x + 30} 700q-10 -12 0 -24t0 -24M${x + 50} 704q-10 -12 0 -24t0 -24`, 7, "#fffdf2cc");
const bowl = (x: number) =>
  at(x, 744, 1, 0, [
    cel("M-46 -24H46C44 14 24 28 0 28S-44 14 -46 -24z", "#fff6e2", "#d9bd90", { dx: -6, dy: -5, edge: 5 }),
    ellipse(0, -24, 46, 11, "#fff0c4", 5),
    circle(-12, -26, 8, "#ffb52e", 3),
    circle(14, -24, 8, "#ffb52e", 3),
  ]);
const places = [96, 272, 448, 624];
const table = join(
  rect(70, 830, 34, 190, 8, "#a8692f", 6),
  rect(616, 830, 34, 190, 8, "#a8692f", 6),
  cel(box(8, 752, 704, 98, 24), "#e0a766", "#a8692f", { dx: 0, dy: -22, edge: 7 }),
  line("M60 786H300M380 800H660M120 812H240", 4, "#b97a3e"),
  places.map(bowl),
  places.map(steam),
);
const breakfast = join(
  sunrise({
    sky: ["#ff9f73", "#ffc98a 34%", "#fff0bd 80%"],
    sea,
    sand,
    sun: [360, 500, 92],
    clouds: [
      [90, 60, 1],
      [640, 140, 1],
      [420, -90, 0.9],
    ],
    air: ["#fff3dc", "#ffc7a0"],
  }),
  at(470, 596, 0.82, 0, ship("慢慢吃", "#ffe27a")),
  person("Captain", 250, 596, 0.7, "", "happy", { shadow: 0 }),
  path("M-20 706q200 -40 400 -22t360 -10v810h-760z", down(...sand)),
  glow(360, 620, 300, "#fff3c4", 0.4),
);
const atTable: Seat[] = places.map((x, i) => [x, 792, i < 2 ? 1.06 : -1.06, i % 2 ? "Cheer" : "Idle"]);
export const seated: Scene = { picture: breakfast, front: table, seats: atTable, hasChairs: true };
