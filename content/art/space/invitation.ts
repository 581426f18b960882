/** Picture of the spaceship mode's entry dialog: the museum with its ship behind a rope, and the guide. */
import { guide } from "../fight/guides";
import { glow, shadow } from "../light";
import { person } from "../people";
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
  radial,
  rect,
  shade,
  shape,
} from "../shapes";
import { word } from "../text";
import { exhibit } from "./ship";

const [WIDTH, HEIGHT] = [404, 252];
const edge = box(2.5, 2.5, WIDTH - 5, HEIGHT - 5, 18);

const hall = [
  rect(0, 0, WIDTH, HEIGHT, 0, down("#6a58b8", "#8f6fd0 60%", "#b98ae0")),
  line("M0 70H404M0 140H404M70 0V200M334 0V200", 3, "#3f347a55"),
  path("M196 0H256L340 214H112z", down("#fff0b088", "#fff0b01a")),
  path("M0 204H404V252H0z", down("#c98a4e", "#9a6434")),
  line("M0 204H404", 4),
  line("M0 226H404M60 206L36 252M150 206L140 252M250 206L262 252M340 206L366 252", 3, "#7a4c2a88"),
];
const window = [
  circle(56, 62, 36, down("#d6e0ea", "#8d9fc0"), 5),
  clipped(
    disc(56, 62, 26),
    rect(20, 20, 80, 80, 0, radial("#4a3a9a", "#191843")),
    circle(64, 66, 14, "#ff9d6b"),
  ),
  line(disc(56, 62, 26), 4.5),
];
const post = (x: number) =>
  shadow(x, 236, 16, 0.3, 4) +
  rect(x - 5, 178, 10, 56, 4, "#ffd34d", 4) +
  circle(x, 176, 8, "#ffd34d", 4) +
  rect(x - 12, 230, 24, 8, 4, "#e0a03a", 4);

const rope = cord("M120 184Q208 232 296 186", 7, "#e2414e", 3.5);
const sign = at(206, 222, 0.74, -2, [
  shape(box(-74, -24, 148, 46, 8), "#ffd976", shade("M-80 12H80V30H-80z"), 5),
  word("请勿就坐", 0, -2, 32),
]);

export const invitation = join(
  clipped(
    edge,
    hall,
    window,
    glow(226, 130, 120, "#fff3c0", 0.6),
    shadow(226, 226, 62, 0.3, 8),
    at(170, -30, 0.29, 0, keepOutlineWidth(exhibit, 0.29)),
    post(120),
    post(296),
    rope,
    sign,
    shadow(352, 234, 36, 0.3, 6),
    at(352, 234, 0.56, 0, keepOutlineWidth(join(guide("idle")), 0.56)),
    person("Dandan", 60, 240, 0.66, "point", "yawn"),
  ),
  line(edge, 4),
);
