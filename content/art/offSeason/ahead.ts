/** Drawing of 淡季岛 (off season) as seen from the raft. */
import { BACKDROP, cloud } from "../scenery";
import { at, circle, cord, down, ellipse, join, line, path, radial, rect, shape } from "../shapes";
import { word } from "../text";
import { folded, parasol } from "./parasol";

const { left: LEFT, top: TOP, width: WIDTH, bottom: BOTTOM } = BACKDROP;
const HORIZON = 474;

const restaurant = at(0, 4, 0.42, 0, [
  shape("M-84 -170H84V0Q0 10 -84 0Z", "#b98a6a", "", 9),
  rect(-40, -70, 80, 46, 6, "#ffd987", 8),
  cord("M0 -456V-424", 9, "#d9a05c", 8),
  folded("#f6e7d2", "#c9545a", 9),
  word("淡季", 0, -274, 40, "#7a3312"),
]);
const island = at(360, HORIZON + 8, 1, 0, [
  path("M-250 0C-200 -40 -110 -54 -30 -50S180 -56 250 0Z", "#b5cbe8"),
  path(
    "M-240 -4C-190 -40 -110 -52 -30 -50S170 -54 236 -6C160 -26 60 -10 -20 -22S-180 -20 -240 -4Z",
    "#f7fbff",
  ),
  at(-130, -22, 0.26, -4, parasol("#f6e7d2", "#3f9a9a")),
  at(132, -24, 0.28, 5, parasol("#f6e7d2", "#c9545a")),
  at(0, -30, 1, 0, restaurant),
]);
const floes = [
  [90, 560, 46],
  [620, 540, 38],
  [690, 640, 50],
  [40, 980, 60],
  [650, 1040, 66],
  [210, 1180, 50],
].map(([x, y, r]) => [ellipse(x, y + 6, r, r * 0.26, "#3f6fa4"), ellipse(x, y, r, r * 0.26, "#f4fbff")]);

export const winterAhead = join(
  rect(LEFT, TOP, WIDTH, 2 - TOP, 0, down("#4f78b8", "#5f86c4")),
  rect(LEFT, 0, WIDTH, HORIZON + 4, 0, down("#5f86c4", "#a3c0e0 60%", "#f4e6bd 88%", "#ffe08a")),
  circle(520, HORIZON - 6, 240, radial("#fff0b8cc", "#ffd98a55 40%", "#ffd98a00")),
  circle(520, HORIZON - 6, 44, "#fffbe0"),
  cloud(110, 300, 0.7, "#f4f8fb", "#c9d9e6"),
  cloud(640, 260, 0.6, "#f4f8fb", "#c9d9e6"),
  rect(LEFT, HORIZON, WIDTH, BOTTOM - HORIZON, 0, down("#b9d3e6", "#6f9cc4 16%", "#41709f 60%", "#2c527f")),
  line(`M${LEFT} ${HORIZON}H${LEFT + WIDTH}`, 5, "#fff0b0"),
  island,
  floes,
);
