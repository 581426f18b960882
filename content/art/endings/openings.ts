/** Endings on the later islands when all survivors have gone mad: each island opens in its own way. */
import { itemAt } from "../items";
import { shadow, twinkle } from "../light";
import { snowman, winterBackdrop } from "../offSeason/shore";
import { lateBackdrop } from "../postponed/shore";
import { tortoise } from "../postponed/tortoise";
import { goose } from "../refund/goose";
import { counter, officeBackdrop } from "../refund/shore";
import { at, join, line, path, rect, shade, shape } from "../shapes";
import { word } from "../text";
import { animal } from "./album";
import { cap } from "./cap";
import type { Scene } from "./scene";

const staff: Omit<Scene, "picture"> = {
  seats: [
    [90, 846, 1.04, "Idle"],
    [230, 806, 0.94, "Idle"],
    [492, 806, -0.94, "Idle"],
    [632, 846, -1.04, "Idle"],
  ],
  hat: cap,
  skin: "crazy",
};

// ---------- 淡季岛: all sixty parasols are open ----------

const open = (x: number, y: number, size: number, light: string, dark: string, turn = 0) =>
  at(x, y, size, turn, [
    shadow(0, 0, 56, 0.2),
    line("M0 0V-120", 11) + line("M0 -4V-118", 5, "#d99f5f"),
    shape(
      "M-96 -112C-84 -182 -38 -206 0 -206S84 -182 96 -112Q72 -128 48 -112Q24 -128 0 -112Q-24 -128 -48 -112Q-72 -128 -96 -112z",
      light,
      path("M-48 -104Q-44 -170 0 -210Q-14 -160 0 -104zM48 -104Q50 -170 0 -210Q96 -190 100 -104z", dark) +
        shade("M20 -214H110V-100H40Q50 -170 20 -214z", 0.1),
      5,
    ),
    // Snow on the parasol
    path("M-66 -168Q-40 -208 0 -209T66 -168Q44 -180 22 -170T-22 -172T-66 -168z", "#ffffff"),
  ]);
export const midsummer: Scene = {
  ...staff,
  picture: join(
    winterBackdrop("Day"),
    open(300, 596, 0.62, "#fff3d6", "#3f9a9a", -3),
    open(410, 610, 0.66, "#ffd34d", "#ff9a5c", 3),
    open(60, 700, 0.92, "#ff8fb0", "#fff3d6", -4),
    open(360, 724, 0.98, "#e8574a", "#fff3d6"),
    open(664, 706, 0.92, "#4fb7e8", "#fff3d6", 4),
    shadow(362, 866, 50, 0.24),
    at(362, 866, 0.9, 0, snowman),
    itemAt("tropical-drink", 424, 812, 46, { rim: 3.5 }),
  ),
};

// ---------- 改期岛: they make the announcements ----------

export const announced: Scene = {
  ...staff,
  picture: join(
    lateBackdrop("Day"),
    at(430, 640, 1, -1, [
      line("M-92 -20V44M92 -20V44", 12) + line("M-92 -20V42M92 -20V42", 5, "#d99f5f"),
      rect(-128, -92, 256, 84, 12, "#272c46", 5.5),
      word("改到后天", 0, -50, 54, "#ffb070"),
    ]),
    shadow(352, 868, 66, 0.26),
    animal(352, 868, 0.52, tortoise("onDuty")),
    [0, 1].map((i) => [
      shadow(434 + i * 54, 880, 26, 0.26),
      itemAt("luggage", 434 + i * 54, 852, 56, { rim: 3.5 }),
    ]),
  ),
};

// ---------- 退订岛: they sit at the counter, and the sea is next in the queue ----------

export const nextPlease: Scene = {
  ...staff,
  picture: join(
    officeBackdrop("Day"),
    counter,
    line("M300 760V700M420 760V700", 9) + line("M300 706Q360 736 420 706", 12),
    line("M300 706Q360 736 420 706", 6, "#e8483a"),
    shadow(360, 866, 56, 0.26),
    animal(360, 866, 0.66, goose("smug")),
    at(428, 596, 1, 5, [rect(-40, -46, 80, 92, 5, "#fffaf0", 4.4), word("海", 0, 2, 56, "#b5341a")]),
    twinkle(474, 548, 10),
  ),
};
