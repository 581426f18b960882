/** What the settings and the days of signing in are made of. */
import { person } from "../../art/people";
import { box, circle, clipped, darker, line, path, rect } from "../../art/shapes";
import { type Drawing, drawing, item } from "../drawing";

/** The upper half of somebody who stands behind a panel. */
const behind = (height: number, width: number, who: string) =>
  drawing(clipped(box(0, 0, width, height), who), [width, height]);

// ---------- days of the calendar ----------

const SIZE = 160;
/** Where the coloured head of a sheet ends. */
const HEAD = 50;
const [FIRST, LAST] = [3, SIZE - 3];
const whole = box(FIRST, FIRST, SIZE - 6, SIZE - 6, 18);
/** 羊主管 was here: the lower right corner is gone. */
const eaten = `M21 ${FIRST}H${LAST - 18}Q${LAST} ${FIRST} ${LAST} 21V${LAST - 58}q-17 -4 -19 12q-20 -3 -19 16q-18 0 -16 17q-8 2 -7 13H21Q${FIRST} ${LAST} ${FIRST} ${LAST - 18}V21Q${FIRST} ${FIRST} 21 ${FIRST}Z`;

const sheet = (outline: string, paper: string, head: string): Drawing =>
  drawing(
    `<g transform="translate(0 6)">${path(outline, "#2a160838")}</g>` +
      clipped(
        outline,
        rect(0, 0, SIZE, SIZE, 0, paper),
        rect(0, 0, SIZE, HEAD, 0, head),
        line(`M0 ${HEAD}H${SIZE}`, 4),
        [26, SIZE - 26].map((x) => circle(x, 17, 6, darker(head, 0.55))),
      ) +
      line(outline, 5),
    [SIZE, SIZE + 6],
    [40, 58, 68, 74],
  );

const RED = "#cf3a20";
export const progression = {
  // ---------- the settings ----------
  /** 静姨 hears music. */
  hush: behind(236, 220, person("Brenwick", 92, 300, 1.16, "", "", { shadow: 0 })),
  pleased: behind(
    236,
    220,
    person("Brenwick", 92, 300, 1.16, "", "happy", {
      shadow: 0,
      rig: { armL: { draw: undefined, layer: "back", swing: 14, bend: -4 } },
    }),
  ),
  radio: item("radio", 72),

  // ---------- signing in ----------
  /** 羊主管 files what is over. */
  filing: behind(190, 220, person("Goat", 98, 254, 1.3, "", "happy", { shadow: 0 })),
  dayLater: sheet(whole, "#fffaf0", "#d9b27a"),
  dayNow: sheet(whole, "#fff1b8", "#f0663c"),
  dayGone: sheet(eaten, "#f0dfb8", "#bfa277"),
  stamp: drawing(line(box(4, 4, 112, 56, 14), 5, RED) + line(box(12, 12, 96, 40, 8), 2.5, RED), [120, 64]),
};
