// Hats for 尤师傅 (lift repairman): a helmet, a lift's display, a folded receipt.
import { circle, join, line, path, rect, shade, shape, shine } from "../shapes";
import { word } from "../text";

const dome = "M-59 -20C-65 -62 -36 -88 0 -88C36 -88 65 -62 59 -20Q0 -40 -59 -20Z";
const helmet = join(
  shape(
    dome,
    "#e8362c",
    shade("M22 -96H74V0H44Q50 -50 22 -96Z", 0.2) + shine("M-46 -40q4 -28 26 -38q-12 16 -13 34z", 0.5),
  ),
  shape("M-10 -40V-90Q0 -96 10 -90V-40Q0 -42 -10 -40Z", "#ff6a4f"),
  shape(
    "M-68 -14Q0 -46 68 -14Q70 -3 60 -3Q0 -28 -60 -3Q-70 -3 -68 -14Z",
    "#e8362c",
    shade("M20 -50H80V0H30Z", 0.16),
  ),
  circle(0, -54, 20, "#ffd24c", 4.2),
  word("吉", 0, -54, 26, "#b5261a"),
);

const liftCap = join(
  shape(
    "M-58 -26L-54 -80Q0 -96 54 -80L58 -26Q0 -44 -58 -26Z",
    "#37507f",
    shade("M24 -96H70V0H30Z", 0.2) + line("M-60 -74Q0 -90 60 -74", 4, "#ffd24c"),
  ),
  rect(-34, -74, 68, 34, 6, "#2b1a10", 4.2),
  word("十八", -8, -57, 25, "#ff7a5a"),
  path("M24 -67L32 -55H16Z", "#8bf07a"),
  shape(
    "M-56 -26Q0 -48 56 -26Q54 -12 40 -14Q0 -30 -40 -14Q-54 -12 -56 -26Z",
    "#2b2a38",
    shine("M-40 -24q14 -7 28 -8q-12 6 -22 10z", 0.4),
  ),
);

/** Hat of folded paper. */
const paperHat = join(
  shape(
    "M-60 -30L0 -108L60 -30Q0 -50 -60 -30Z",
    "#fffaf0",
    shade("M0 -110L64 -20H8Z", 0.1) + line("M-14 -78H18M-22 -66H26", 3, "#c9b48c"),
  ),
  shape(
    "M-74 -22L-52 -58Q0 -72 52 -58L74 -22Q0 -48 -74 -22Z",
    "#fff3d6",
    line("M-44 -48q20 -7 40 -8M-50 -38q20 -7 40 -9", 3, "#c9a06a") + shade("M16 -70H80V0H30Z", 0.1),
  ),
  line("M10 -60L48 -54L46 -34L8 -41Z", 3.2, "#d0392b"),
  word("已修", 28, -47, 18, "#d0392b", { turn: 9 }),
);

export const Chuichui = {
  Chuichui_SpringFestival: helmet,
  Chuichui_TopFloor: liftCap,
  Chuichui_Receipt: paperHat,
};
