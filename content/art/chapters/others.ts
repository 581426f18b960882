/** Postcards of 满房岛 (full house) and 退订岛 (refund), and of modes that are no chapters (long stay, museum). */
import { glints, rays, shadow, stars } from "../light";
import { softPalm, tuft } from "../scenery";
import { at, box, cel, circle, cord, disc, down, ellipse, line, path, rect, shape } from "../shapes";
import { title, word } from "../text";
import { pane } from "./first";
import { coast, postcard } from "./ground";

// ---------- 满房岛: all lights are on, and all rooms are empty ----------

const slippers = (x: number, y: number, colour: string) =>
  [-1, 1].map((side) =>
    at(x + side * 8, y, 1, side * 6, [
      ellipse(0, 0, 6.5, 11, "#fff3dc", 3.5),
      path("M-5 -3q5 -7 10 0v5q-5 -4 -10 0z", colour),
    ]),
  );
const lit = ["#ffd95a", "#ffe68a", "#ffcf4a"];
const fullHouse = postcard(
  rect(0, 0, 316, 260, 0, down("#2b2f6e", "#7a4f96", "#f08a72")),
  stars(26, 0, 0, 316, 110, { seed: 5 }),
  softPalm(40, 244, 150, 18, 0.8),
  softPalm(290, 246, 170, -22, 0.84),
  cel(box(72, 62, 176, 184, 5), "#e8b9a0", "#b57f7c", { dx: -14, dy: 0 }),
  ...[84, 122, 160].flatMap((y, row) =>
    [88, 122, 156, 190, 222].map((x, i) => pane(x, y, lit[(i + row) % 3])),
  ),
  cel("M142 246V212Q142 200 160 200T178 212V246z", "#ffd95a", "#f0a63c", { dx: -5, dy: 0, edge: 4.5 }),
  cord("M108 62V44M212 62V44", 5, "#8a7a86", 3.5),
  rect(92, 12, 136, 44, 12, "#3b1f4e", 5),
  rays(160, 34, 120, 12, "#ff7a8a1f"),
  title("满房", 160, 34, 33, { fill: "#ff8f9e", ink: "#5c1630", spacing: 10 }),
  path("M-4 244Q150 232 320 242V420H-4z", "#8f6a86"),
  path("M130 240H190L236 420H84z", "#c99a9a"),
  slippers(120, 276, "#58b4ea"),
  slippers(164, 268, "#ff8a5e"),
  slippers(208, 278, "#7cc653"),
);

// ---------- 退订岛: the closed counter ----------

const barrier = (x: number, y: number) =>
  ellipse(x, y + 2, 12, 5, "#8a6a2e", 4) +
  cord(`M${x} ${y}V${y - 40}`, 5, "#ffd25a", 3.6) +
  circle(x, y - 42, 6, "#ffe9a0", 4);
const counter = at(206, 236, 1, 0, [
  shadow(0, 3, 84, 0.3, 11),
  cel(box(-76, -116, 152, 116, 6), "#6aa7a0", "#3f7a7c", { dx: -10, dy: 0 }),
  cel("M-90 -112L-76 -148H76L90 -112z", "#ffe3ad", "#e0b36c", { dx: 0, dy: -8 }),
  path("M-52 -148L-60 -112H-30L-26 -148zM0 -148V-112H30L26 -148zM52 -148L60 -112H88L76 -148z", "#e8705c"),
  line("M-90 -112L-76 -148H76L90 -112z", 5),
  rect(-50, -92, 100, 52, 22, "#2f4d58", 5),
  line("M-42 -78h84M-46 -66h92M-42 -54h84", 3.5, "#54808a"),
  cel(box(-66, -38, 132, 14, 4), "#d99f5f", "#a8692f", { dx: 0, dy: -4, edge: 4 }),
  at(0, -70, 1, 4, [rect(-46, -16, 92, 32, 6, "#fffaf0", 4), word("第七天来", 0, 0, 19, "#b5341a")]),
]);
const refund = postcard(
  coast({
    sky: ["#4b7fb0", "#9ec7cf", "#f6e7c4"],
    sea: "#3d8fa4",
    sand: ["#e6d7b4", "#c9ae80"],
    sun: [70, 150],
  }),
  circle(70, 152, 26, "#fff3c4"),
  rect(0, 172, 130, 60, 0, "#3d8fa4"),
  glints([
    [50, 184, 40],
    [30, 200, 60],
    [70, 214, 36],
  ]),
  path("M-4 230Q150 208 320 224V420H-4z", down("#e6d7b4", "#c9ae80")),
  counter,
  cord("M26 262Q60 284 96 262M96 262Q132 284 168 262", 4, "#d8392b", 3),
  [26, 96, 168].map((x) => barrier(x, 300)),
  shape("M40 338l30 -12l30 12l-8 14h-44z", "#fffaf0", line("M70 326v26", 3, "#c9b48a"), 4),
);

// ---------- modes that are no chapters ----------

const longStay = postcard(
  coast({
    sky: ["#f0775a", "#ffb46b", "#ffe7a8"],
    sea: "#d9775f",
    sand: ["#f3c08a", "#d99a66"],
    sun: [160, 172],
  }),
  circle(160, 176, 44, "#fff3b8"),
  rect(0, 176, 316, 44, 0, "#c96a62"),
  path("M-4 222Q150 200 320 216V420H-4z", down("#f3c08a", "#d99a66")),
  softPalm(48, 262, 190, 10, 0.9),
  softPalm(272, 262, 200, -14, 0.9, -1),
  cord("M56 150Q160 176 262 150", 4, "#e8c48a", 3),
  cel("M70 154Q160 176 248 154Q226 226 160 226T70 154z", "#ffb63d", "#d9832b", {
    dy: -8,
    details: path("M110 150L124 240H146L140 150zM182 150L176 240H200L214 150z", "#fff6df"),
  }),
  at(160, 286, 1, 0, [
    cel(box(-5, -6, 10, 44, 2), "#a56a38", "#774620", { dx: -4, dy: 0 }),
    cel("M-32 -6V-26Q-32 -40 -18 -40H18Q32 -40 32 -26V-6z", "#58a7d8", "#2f76a8"),
    path(disc(-16, -22, 9), "#2f5f88"),
    cord("M32 -30h12v-14", 4, "#e8503f", 3),
  ]),
);

/** 太空馆: the museum with its real spaceship. */
const museum = postcard(
  rect(0, 0, 316, 420, 0, down("#1a1746", "#3c2f7a", "#7a4f96")),
  stars(50, 0, 0, 316, 240, { seed: 9 }),
  circle(252, 66, 30, "#ffc98a", 5),
  cord("M206 76Q252 92 298 52", 5, "#ffe3ad", 3),
  path("M-4 262Q150 244 320 258V420H-4z", "#5b4a86"),
  at(142, 254, 1, 8, [
    shadow(0, 8, 70, 0.34, 11),
    cel("M-34 -40L-66 4L-40 2L-26 -14zM34 -40L66 4L40 2L26 -14z", "#e8503f", "#a8322a", { dx: -4, dy: -4 }),
    cel("M0 -196C40 -160 46 -90 36 -8H-36C-46 -90 -40 -160 0 -196z", "#f4f6fb", "#b4bdd6", {
      dx: -12,
      dy: 0,
    }),
    cel("M0 -196C20 -178 30 -156 35 -134H-35C-30 -156 -20 -178 0 -196z", "#ff8a5e", "#d65a34", {
      dx: -8,
      dy: 0,
    }),
    circle(0, -98, 19, "#ffd25a", 5),
    circle(0, -98, 11, "#7fd0f2", 4),
    line("M-22 -40h44M-24 -26h48", 4, "#93a0c4"),
  ]),
  cord("M214 292Q256 306 304 292", 4, "#d8392b", 3),
  [214, 304].map((x) => barrier(x, 326)),
  at(80, 318, 1, -4, [rect(-54, -18, 108, 36, 7, "#fff6e0", 4), word("请勿坐下", 0, 0, 21, "#7a3312")]),
  tuft(262, 372, 0.5, ["#7a68b4", "#54478a", "#2b2358"]),
);

export const others = { fullHouse, refund, longStay, museum };
