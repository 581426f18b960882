/**
 * Drawing of the passage to the first island, before a run's first day: the sea in the morning, and a raft with four
 * seats.
 */
import { hotel } from "./chapters/first";
import { banner } from "./island";
import { rays } from "./light";
import { BACKDROP, cloud, palm } from "./scenery";
import {
  at,
  box,
  cel,
  circle,
  cord,
  down,
  ellipse,
  join,
  line,
  type Parts,
  path,
  radial,
  rect,
  shade,
  shape,
} from "./shapes";
import { word } from "./text";

const { left: LEFT, top: TOP, width: WIDTH, bottom: BOTTOM } = BACKDROP;

// ---------- the sea and the island ahead ----------

const HORIZON = 474;
/** The island ahead; small enough for the words above it and the raft below. */
export const island = at(392, HORIZON + 7, 0.8, 0, [
  path("M-250 4C-210 -34 -150 -30 -110 -46Q20 -66 130 -44C180 -36 220 -26 250 4Q0 22 -250 4z", "#5fae4a"),
  path("M-268 10Q-230 -12 -150 -10T120 -10T268 10Q0 30 -268 10z", "#ffe3a0"),
  at(-150, -206, 0.9, 0, hotel),
  banner(-4, -98, 214, 34, "下周盛大开业", { sag: 7, turn: -2, rope: 6, size: 25 }),
  palm(-186, -14, 0.56),
  at(190, -12, [-0.62, 0.62], 0, palm(0, 0, 1)),
]);

export const ahead = join(
  rect(LEFT, TOP, WIDTH, 2 - TOP, 0, down("#1d8fd6", "#2fa8e2")),
  rect(LEFT, 0, WIDTH, HORIZON + 4, 0, down("#2fa8e2", "#8fdcf0 64%", "#fff2bd")),
  rays(392, HORIZON, 1000, 20, "#ffffff26", 0.07),
  circle(392, HORIZON, 400, radial("#fff7c9", "#fff0a000")),
  cloud(96, 322, 0.8),
  cloud(664, 318, 0.6),
  rect(LEFT, HORIZON, WIDTH, BOTTOM - HORIZON, 0, down("#6fd3da", "#36a9cc 22%", "#1f83b4 60%", "#17618f")),
  at(392, HORIZON + 13, 1, 0, ellipse(0, 0, 220, 12, "#ffffff73")),
  island,
);

// ---------- the raft: its middle is at 0, 0 on the deck ----------

/** Seats, from left to right. */
export const seats = [-228, -78, 78, 228].map((x, i) => [x, i % 3 ? 12 : 0] as const);

const wood = (d: string, dx = 0, dy = -7) => cel(d, "#e2ab68", "#b27638", { dx, dy });
/** One cushion per seat. */
const cushions = seats.map(([x, y], i) =>
  at(
    x,
    y,
    1,
    0,
    cel(
      "M-52 -6C-56 -22 56 -22 52 -6C58 12 -58 12 -52 -6z",
      ["#ff8f5f", "#ffd34d", "#7fd08a", "#7cc4f0"][i],
      "#3b104033",
      {
        dx: 0,
        dy: -5,
        edge: 4,
      },
    ),
    word("一二三四"[i], 0, -5, 24, "#fffaf0"),
  ),
);
const tyre = (x: number): Parts => [circle(x, 66, 27, "#4a4050", 4.6), circle(x, 66, 11, "#1f6f9f", 4)];

/** The raft in layers: rails and posts are behind the survivors. */
export const raft = {
  behind: join(
    cord("M-270 -66V-226M270 -66V-226", 9, "#d9a05c", 2),
    cord("M-270 -132Q-135 -116 0 -130T270 -132", 4.4, "#f3d9a4", 2.6),
    wood("M-282 -70H282L326 36H-326z"),
    line("M-296 -42H296M-310 -12H310", 3, "#b27638"),
  ),
  places: join(cushions),
  before: join(
    wood("M-328 36H328L318 92Q0 108 -318 92z"),
    line("M-200 42V92M-104 42V96M104 42V96M200 42V92", 3, "#8f5a28"),
    tyre(-262),
    tyre(262),
    rect(-86, 44, 172, 44, 8, "#fff3d6", 4.6),
    word("单程号", 0, 66, 31, "#b5341a"),
    shade("M-320 82Q0 96 320 82L318 94Q0 110 -318 94z", 0.16),
  ),
};
/** Pennant on the left post. */
export const pennant = shape("M0 0L66 12L0 30z", "#e8503f", shade("M0 20H70V40H0z"), 4.6);
export const bell = at(0, 0, 1, 0, [
  line("M0 -10V2", 4),
  shape("M-13 18C-13 -4 13 -4 13 18L18 24H-18z", "#ffd25a", "", 4.2),
  circle(0, 28, 5, "#b27638", 3.4),
]);
/**
 * White water in front of the raft, on one side of its middle. It is level and opaque in the middle, so that both sides
 * join without a seam.
 */
export const bowWave = (flip: number) =>
  at(
    0,
    0,
    [flip, 1],
    0,
    path("M-1 2C50 2 80 8 140 8Q240 8 336 -10Q300 24 190 28C110 31 70 22 -1 22z", "#eef8fb"),
  );
export const wake = path(box(-46, -3, 92, 6, 3), "#ffffff8c");
