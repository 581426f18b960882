/** Postcard of 改期岛 (postponed): the sun without the sea, and the postman. */
import { rays, shadow } from "../light";
import { expressLetter, tortoise } from "../postponed/tortoise";
import { at, circle, cord, down, ellipse, keepOutlineWidth, line, path, rect, shape } from "../shapes";
import { word } from "../text";
import { postcard } from "./ground";

const flap = (y: number, what: string, when: string, colour: string) => [
  rect(-58, y, 54, 28, 4, "#3f4668"),
  rect(4, y, 54, 28, 4, "#3f4668"),
  word(what, -31, y + 14, 23, "#fff6dc"),
  word(when, 31, y + 14, 23, colour),
];
const board = at(94, 0, 1, 0, [
  cord("M-44 246V96M44 246V96", 7, "#fff3d6", 4),
  shape(
    "M-82 100Q0 72 82 100L79 118Q0 90 -79 118Z",
    "#2fa9a6",
    path("M-54 70h22v50h-22zM-10 70h22v50h-22zM34 70h22v50h-22z", "#fff3d6"),
    4.5,
  ),
  rect(-70, 126, 140, 78, 9, "#272c46", 4.6),
  flap(134, "日出", "准点", "#9fe86a"),
  flap(168, "海水", "改期", "#ff9a5c"),
]);

export const newDate = postcard(
  rect(0, 0, 316, 210, 0, down("#f58e5e", "#ffb36b 50%", "#ffe39c")),
  rays(226, 176, 420, 15, "#fff3c02e", 0.1),
  circle(226, 178, 66, "#fff4bd"),
  circle(226, 178, 54, "#fffbe0"),
  rect(0, 196, 316, 230, 0, down("#f2b57e", "#e39a6c 30%", "#d48a62")),
  rect(0, 192, 316, 8, 0, "#46b7c4"),
  ellipse(268, 222, 30, 5, "#5cc4c9"),
  line("M150 216q20 -5 40 0t40 0", 3.5, "#b9694c66"),
  path("M-4 240Q150 216 320 236V420H-4z", down("#f8cf95", "#d48a62")),
  shadow(94, 248, 62, 0.22, 8),
  board,
  shadow(226, 278, 58, 0.26, 8),
  at(222, 276, 0.4, 0, keepOutlineWidth(tortoise("onDuty", expressLetter), 0.4)),
);
