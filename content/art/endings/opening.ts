/** Ending on the first island when all survivors have gone mad: they open the resort, and are its staff and guests. */
import { crab } from "../crab";
import { banner } from "../island";
import { shadow, twinkle } from "../light";
import { person } from "../people";
import { softPalm } from "../scenery";
import { at, down, join, line, path, rect, shade, shape, shine } from "../shapes";
import { word } from "../text";
import { cap } from "./cap";
import type { Scene } from "./scene";
import { sunrise } from "./sunrise";

const morning = join(
  sunrise({
    sky: ["#e8705c", "#f58f63 26%", "#ffc27a 56%", "#fff0bd 82%"],
    sea: ["#ffdf9a", "#7cc3b4 14%", "#2f8f9d 75%"],
    sand: ["#ffe3a8", "#f0c07c 22%", "#c58548 76%"],
    sun: [360, 590, 74],
    clouds: [
      [120, 30, 0.9],
      [620, -60, 1.1],
      [660, 470, 0.7],
      [40, 500, 0.6],
    ],
    air: ["#fff1e0", "#f3b08c"],
  }),
  softPalm(-26, 760, 210, 22, 1.5),
  softPalm(748, 760, 214, 22, 1.5, -1),
);

/** Red carpet down to the sea. */
const carpet = join(
  path("M330 706H390L560 1480H160Z", "#8f1f1d"),
  path("M333 706H387L548 1480H172Z", down("#e5483a", "#b92a25")),
  line("M339 706L196 1480M381 706L524 1480", 4, "#ffd36b"),
);

const post = (x: number) =>
  shape(
    `M${x - 14} 250H${x + 14}L${x + 16} 770H${x - 16}Z`,
    "#b0733f",
    shade(`M${x + 3} 240H${x + 40}V780H${x + 3}Z`, 0.2),
  ) +
  shape(`M${x - 22} 236H${x + 22}V258H${x - 22}Z`, "#ffd36b", "", 4.4) +
  line(`M${x - 15} 420q15 9 31 0M${x - 15} 560q15 9 31 0`, 4, "#e5483a");
const balloon = (x: number, y: number, colour: string, to: number) =>
  line(`M${x} ${y + 34}Q${(x + to) / 2 + 12} ${y + 90} ${to} 258`, 3, "#7a3a2a") +
  shape(
    `M${x} ${y + 34}C${x - 34} ${y + 14} ${x - 30} ${y - 32} ${x} ${y - 32}C${x + 30} ${y - 32} ${x + 34} ${y + 14} ${x} ${y + 34}Z`,
    colour,
    shine(`M${x - 17} ${y - 6}q1 -13 12 -17q-7 9 -7 19z`, 0.6),
  );
const gate = join(
  balloon(64, 130, "#ffd34d", 104),
  balloon(124, 92, "#4fb7e8", 104),
  balloon(656, 130, "#7ccf5f", 616),
  balloon(596, 92, "#ff8fb0", 616),
  shadow(104, 770, 46),
  shadow(616, 770, 46),
  post(104),
  post(616),
  banner(360, 306, 470, 104, "下周盛大开业", { sag: 20, size: 62, rope: 22 }),
  // The word 今天 ("today"), pasted over the banner
  at(214, 322, 1, -5, [
    rect(-76, -36, 152, 72, 6, "#fffaf0", 4.4),
    word("今天", 0, -1, 58, "#b5261a"),
    rect(-18, -48, 36, 20, 0, "#f6d98ad9"),
  ]),
);

// ---------- the first guest, and the survivors' places ----------

/** The first guest, the crab, with its luggage. */
const guest = join(
  shadow(498, 884, 52, 0.3),
  at(540, 884, 1, 6, rect(-24, -38, 48, 40, 7, "#8a5530", 4.6), line("M-9 -38v-10h18v10M-24 -20h48", 4)),
  crab(492, 862, 0.72, { look: [-3, -1], up: [12, 2] }),
);
const ceremony = join(
  morning,
  carpet,
  gate,
  guest,
  person("Goat", 322, 872, 1.06, "", "soft", { paper: false }),
  twinkle(236, 180, 14),
  twinkle(520, 170, 10),
);
export const grandOpening: Scene = {
  picture: ceremony,
  seats: [
    [90, 850, 1.08, "Idle"],
    [222, 796, 0.94, "Idle"],
    [500, 796, -0.94, "Idle"],
    [632, 850, -1.06, "Idle"],
  ],
  hat: cap,
  skin: "crazy",
};
