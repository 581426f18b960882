/** Drawing of 退订岛 (refund) as seen from the raft: cliffs of paper, and a lamp at window 3. */
import { glints, rays } from "../light";
import { BACKDROP, cloud } from "../scenery";
import { at, circle, down, ellipse, join, path, radial, rect, shade, shape } from "../shapes";
import { word } from "../text";
import { calendar, dayOff, pile, sprout } from "./papers";

const { left: LEFT, top: TOP, width: WIDTH, bottom: BOTTOM } = BACKDROP;
const HORIZON = 474;

const office = at(168, 0, 1, 0, [
  rect(-58, -118, 116, 118, 8, "#e9c9a0", 5),
  rect(-40, -92, 80, 58, 6, "#ffd98a", 4.5),
  shape("M-66 -34H66V-18H-66Z", "#d99f5f", shade("M-66 -26H66V-14H-66z"), 4.5),
  shape(
    "M-70 -132H70V-100Q58 -88 47 -100Q35 -88 23 -100Q12 -88 0 -100Q-12 -88 -23 -100Q-35 -88 -47 -100Q-58 -88 -70 -100Z",
    "#fff6e4",
    path("M-47 -136h24v60h-24zM0 -136h23v60h-23zM47 -136h30v60h-30z", "#e8433c"),
    4.5,
  ),
  rect(-62, -168, 124, 40, 10, "#7d4d27", 4.5),
  word("三号窗口", 0, -148, 27, "#ffe9bd"),
]);
const island = at(360, HORIZON + 10, 1, 0, [
  path("M-310 8C-240 -34 -120 -46 0 -44S250 -40 310 8Q0 28 -310 8Z", "#e2a9a8"),
  path("M-290 0C-220 -34 -110 -44 0 -42S230 -38 290 0Q0 14 -290 0Z", "#fbdcc6"),
  at(0, -24, 1, 0, [
    sprout(-226, -142, 0.6),
    pile(-224, 70, -140, 0, 21),
    pile(-6, 58, -112, 0, 8),
    pile(-110, 124, -214, 0, 34),
    sprout(-84, -226, 0.56),
    at(-176, -190, 0.66, -3, calendar),
    office,
  ]),
]);

export const officeAhead = join(
  rect(LEFT, TOP, WIDTH, 2 - TOP, 0, down("#dd5f88", "#ef6f93")),
  rect(LEFT, 0, WIDTH, HORIZON + 4, 0, down("#ef6f93", "#ffa3ae 50%", "#ffe9cf")),
  rays(470, 380, 1000, 17, "#fff3e02e", 0.1),
  circle(470, 380, 240, radial("#fffbe6d9", "#fff0c880 45%", "#fff0c800")),
  circle(470, 380, 76, "#fffdf0"),
  cloud(110, 250, 0.7, "#fff3ee", "#ffc4c6"),
  cloud(640, 220, 0.6, "#fff3ee", "#ffc4c6"),
  at(330, 150, 0.5, 14, dayOff(10)),
  at(520, 110, 0.42, -16, dayOff(12)),
  at(606, 320, 0.34, 22, dayOff(14)),
  rect(LEFT, HORIZON, WIDTH, BOTTOM - HORIZON, 0, down("#f4c0cf", "#a79be2 12%", "#8684dc 50%", "#5a5ab4")),
  at(360, HORIZON + 24, 1, 0, ellipse(0, 0, 310, 12, "#fff0e880")),
  glints(
    [
      [40, 560, 70],
      [560, 540, 90],
      [90, 640, 50],
      [620, 690, 60],
      [30, 1010, 80],
      [600, 1090, 90],
      [250, 1200, 80],
    ],
    "#ffffff66",
    6,
  ),
  island,
);
