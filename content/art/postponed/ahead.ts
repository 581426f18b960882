/** Drawing of 改期岛 (postponed) as seen from the raft: a pier high above the sea. */
import { rays } from "../light";
import { BACKDROP, cloud } from "../scenery";
import { at, circle, cord, down, ellipse, join, line, path, radial, rect, shade, shape } from "../shapes";
import { word } from "../text";

const { left: LEFT, top: TOP, width: WIDTH, bottom: BOTTOM } = BACKDROP;
const HORIZON = 474;

const flap = (y: number, what: string, when: string, colour: string) => [
  rect(-72, y, 66, 30, 5, "#3f4668"),
  rect(6, y, 66, 30, 5, "#3f4668"),
  word(what, -39, y + 15, 26, "#fff6dc"),
  word(when, 39, y + 15, 26, colour),
];
const pier = at(20, -20, 1, 0, [
  cord("M-120 0V-96M-44 0V-96M32 0V-96M108 0V-96", 11, "#a8692f", 4),
  path("M-126 -30h12v32h-12zM-50 -30h12v32h-12zM26 -30h12v32h-12zM102 -30h12v32h-12z", "#3f8f74"),
  cord("M-70 -100V-236M82 -100V-236", 7, "#fff3d6", 4),
  shape(
    "M-124 -246Q6 -284 136 -246L132 -224Q6 -262 -120 -224Z",
    "#2fa9a6",
    path("M-82 -290h34v90h-34zM-12 -290h34v90h-34zM58 -290h34v90h-34z", "#fff3d6"),
    5,
  ),
  at(6, 0, 1, 0, [
    rect(-86, -214, 172, 82, 10, "#272c46", 5),
    flap(-206, "日出", "准点", "#9fe86a"),
    flap(-172, "海水", "改期", "#ff9a5c"),
  ]),
  shape("M-150 -108H150V-86H-150Z", "#d99f5f", path("M-160 -96H160V-80H-160Z", "#a8692f"), 5),
]);
const buoy = at(214, -8, 0.46, -12, [
  circle(0, -196, 14, "#ffd34d", 9),
  shape("M-17 -176H17L46 -46H-46Z", "#e8483a", path("M-60 -136H60V-96H-60Z", "#fff6e4"), 9),
  shape("M-62 -50H62C66 -20 40 2 0 2C-40 2 -66 -20 -62 -50Z", "#e8483a", shade("M10 -60H80V10H8z"), 9),
]);
const island = at(360, HORIZON + 10, 1, 0, [
  path("M-300 6C-230 -40 -120 -56 0 -52S240 -50 300 6Q0 26 -300 6Z", "#d48a62"),
  path("M-280 0C-210 -40 -110 -54 0 -50S220 -48 280 0Q0 14 -280 0Z", "#f8cf95"),
  pier,
  buoy,
]);

export const lateAhead = join(
  rect(LEFT, TOP, WIDTH, 2 - TOP, 0, down("#e87f56", "#f58e5e")),
  rect(LEFT, 0, WIDTH, HORIZON + 4, 0, down("#f58e5e", "#ffb36b 50%", "#ffe39c")),
  rays(520, 390, 1000, 17, "#fff3c02e", 0.1),
  circle(520, 390, 250, radial("#fff6c8cc", "#ffe79a80 45%", "#ffe79a00")),
  circle(520, 390, 104, "#fff4bd"),
  circle(520, 390, 86, "#fffbe0"),
  cloud(110, 300, 0.7, "#ffd9a8", "#f7ad7d"),
  cloud(650, 250, 0.56, "#ffd9a8", "#f7ad7d"),
  rect(LEFT, HORIZON, WIDTH, BOTTOM - HORIZON, 0, down("#ffcf96", "#7cc0bd 12%", "#3fa0b4 50%", "#1f6f92")),
  at(360, HORIZON + 24, 1, 0, ellipse(0, 0, 300, 12, "#ffe7b880")),
  line("M40 560h70M560 540h90M90 640h50M620 690h60M30 1010h80M600 1090h90M250 1200h80", 6, "#d6f6f466"),
  island,
);
