/** Drawing of the machine on 退订岛 (refund) that ticks forms. It stands on 0, 0, and is 160 high. */
import { eyes, type Temper } from "../offSeason/eyes";
import { pen } from "../people/heroes/Limei";
import { at, box, cord, ellipse, join, line, rect, shade, shape, shine } from "../shapes";
import { word } from "../text";

/** The machine's pen writes at 66, -174. */
export const ticker = (temper: Temper) =>
  join(
    cord("M8 -156Q18 -228 50 -206", 13, "#c3d0dc", 5.5),
    at(54, -200, 0.86, 148, pen),
    shape(
      box(-54, -156, 108, 156, 20),
      "#6fc0b4",
      shade("M22 -168H68V12H8Q38 -78 22 -168z") + shine("M-42 -146H32V-138H-42z", 0.4),
      6,
    ),
    eyes(-2, -106, 22, 16, temper, { lid: "#a8dcd2" }),
    line("M-18 -78q16 15 32 0", 6),
    [-36, 32].map((x) => ellipse(x, -84, 9, 6, "#ff8f9a")),
    rect(-38, -50, 76, 34, 8, "#fffaf0", 4.5),
    word("默认", 0, -33, 29, "#2f7a72"),
  );
