/** Running game: picture for the card with the rules, 600 x 320. */
import { itemAt } from "../items";
import { glow, rays, shadow } from "../light";
import { bubble } from "../panels";
import { at, down, ellipse, INK, join, keepOutlineWidth, line, path, random, rect } from "../shapes";
import { word } from "../text";
import { cassowary } from "./cassowary";
import { ground } from "./meadow";

const nextRandom = random(3);
const straw = Array.from({ length: 26 }, () => {
  const [x, y] = [-84 + nextRandom() * 150, -26 + nextRandom() * 24];
  return `M${x} ${y}l${14 + nextRandom() * 20} ${-6 + nextRandom() * 12}`;
}).join("");
/** The nest, with one egg missing. */
const nest = join(
  shadow(0, 2, 110, 0.25, 12),
  ellipse(0, -16, 96, 22, "#a8703a", 5),
  itemAt("egg", -44, -44, 50, { turn: -10, rim: 4 }),
  line("M-12 -36q0 -40 26 -40t26 40", 4, "#fff6df", 'stroke-dasharray="8 8"'),
  path("M-98 -20Q0 14 98 -20Q92 18 0 18T-98 -20z", "#c98f4a"),
  line("M-98 -20Q0 14 98 -20Q92 18 0 18T-98 -20z", 5, INK),
  line(straw, 4, "#f0cf98"),
);

export const invitation = join(
  rect(0, 0, 600, 320, 0, down("#ffb65a", "#ffe29a")),
  rays(452, 210, 620, 22, "#ffffff3a"),
  at(-60, 262, 1, 0, ground),
  glow(452, 210, 110, "#fff0a0", 0.7),
  shadow(150, 274, 110, 0.25, 12),
  at(146, 272, 0.56, 0, keepOutlineWidth(cassowary[0], 0.8)),
  at(462, 272, 1, 0, nest),
  bubble(300, 24, 262, 106, [262, 96]),
  word("您好，", 322, 55, 32, "#5a2f14", { align: "start" }),
  word("蛋还没结账。", 322, 99, 32, "#c93a26", { align: "start" }),
);
