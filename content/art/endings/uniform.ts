/** What the resort gives its staff: there has always been one in your size. */
import type { Hero } from "../people/rig";
import { circle, join, line, path, shade, shape } from "../shapes";

const RED = "#b52f2c";
export const uniform: Partial<Hero> = {
  top: RED,
  pants: "#3d3148",
  shoe: "#2f2634",
  footwear: undefined,
  shorts: 1,
  sock: undefined,
  sleeve: { length: 0.9, colour: RED, cuff: "#ffd34d" },
  collar: undefined,
  around: undefined,
  clothes: ({ neck }) =>
    line(`M0 ${neck}V12`, 3.4) +
    [-46, -32, -18].map((y) => circle(-8, y, 3, "#ffd34d") + circle(8, y, 3, "#ffd34d")).join("") +
    path("M-60 -6H60V3H-60Z", "#ffd34d") +
    shade(`M18 ${neck - 10}H70V20H12Q26 -20 18 ${neck - 10}Z`, 0.16),
};
/** It never fits the hair. */
export const cap = join(
  shape("M-21 6L-17 -17Q0 -23 17 -17L21 6Q0 12 -21 6Z", RED, shade("M5 -24H26V14H9Z", 0.16), 4.4),
  line("M-20 0Q0 6 20 0", 4, "#ffd34d"),
);
