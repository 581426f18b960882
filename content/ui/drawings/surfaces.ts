/** Pictures of panels, ribbons, signs and other backgrounds. Each is drawn small, and stretched between its corners. */
import { frame, GRADIENT_MARGIN, panel, pill, ribbon, sheet, sign } from "../../art/panels";
import { box, cel, circle, disc, down, INK, line, path, rect, shape, stroke } from "../../art/shapes";
import { type Drawing, drawing } from "../drawing";

/** Height of the shadow under panels, in px; it lies below the given area. */
export const PANEL_SHADOW = 7;

/**
 * Panel with corners of this radius. Its colour gradient lies in the middle part, which is the one that is stretched.
 */
function stretched(round: number): Drawing {
  const [edge, size] = [round + GRADIENT_MARGIN, 2 * (round + GRADIENT_MARGIN) + 16];
  return drawing(
    panel(1, 1, size - 2, size - 2, round), // the transparent px around it keeps its edge smooth when it is rotated
    [size, size + PANEL_SHADOW],
    [edge, edge, edge, edge + PANEL_SHADOW],
  );
}

const flat = (fill: string, edge: string, round: number) =>
  rect(2, 2, 60, 60, round, fill, 0, stroke(3, edge));
/** White paper with a dark edge: speech bubbles, badges, plates. */
const plate = (w: number, h: number) =>
  rect(0, 6, w, h, 26, "#2a160838") + rect(2.5, 2.5, w - 5, h - 5, 23.5, "#fffaf0", 5);
const smallLabel = (light: string, deep: string) => rect(2.5, 2.5, 43, 33, 11, down(light, deep), 4.5);

/** Ribbon with folded ends, for the title on the upper edge of a panel. */
const titleRibbon =
  shape("M43 22l-38 10 15 26-15 26 66 4z", "#a8351f", "", 5) +
  shape("M137 22l38 10-15 26 15 26-66 4z", "#a8351f", "", 5) +
  rect(38, 3, 104, 68, 18, down("#ff8f5f", "#dc4f30"), 6) +
  rect(52, 11, 76, 11, 5.5, "#ffffff59");

/** A light board with a nail at each end. */
const board =
  cel(box(3, 3, 94, 70, 18), "#d99f5f", "#a8692f", { dx: 0, dy: -9 }) +
  circle(21, 37, 6, "#ffe3ad", 3.5) +
  circle(79, 37, 6, "#ffe3ad", 3.5);

export const tabEdge = "M3 84V23Q3 3 23 3H77Q97 3 97 23V84";
/** Closed tab; lies behind the panel. */
const tab = path(tabEdge, down("#c98d52", "#96602f")) + line(tabEdge, 5);
/** Open tab, in front of the panel: its lower end covers the panel's frame and ends on the paper. */
const openTab =
  path("M3 71V23Q3 3 23 3H77Q97 3 97 23V71H93V84H7V71z", "#fff5dc") +
  line("M3 70V23Q3 3 23 3H77Q97 3 97 23V70", 5) +
  line("M7 84V24Q7 7 24 7H76Q93 7 93 24V84", 3, "#d3a566");

export const surfaces = {
  /** Paper in a wooden frame, for screens and dialogs. */
  panel: stretched(34),
  /** Smaller panel, for small things on a picture. */
  card: stretched(22),
  /** Frame with a transparent middle, laid over a picture. */
  frame: drawing(frame(1, 1, 58, 58, 20), [60, 60], [26, 26, 26, 26]),
  /** Sheet of paper with hand-cut edges. */
  sheet: drawing(
    path(sheet(8, 14, 226, 136, 3, 8), "#160a0447") +
      shape(sheet(6, 6, 226, 136, 3, 8), down("#fffaf0 24%", "#f7e6c2 76%"), "", 5),
    [240, 154],
    [40, 40, 40, 46],
  ),
  plate: drawing(plate(66, 66), [66, 72], [30, 30, 30, 36]),
  /** Tip of a speech bubble; it covers the bubble's lower edge. */
  tip: drawing(
    path("M3 0H41L22 32z", "#fffaf0") + line("M5 3L22 30L39 3", 5) + path("M7 0H37V3.5H7z", "#fffaf0"),
    [44, 34],
  ),
  /** A darker area on paper. */
  field: drawing(flat("#ecd7a8", "#cfae72", 20), [64, 64], [26, 26, 26, 26]),
  /** Reddish area on paper, for values that go down or are missing. */
  badField: drawing(flat("#f7cdb9", "#e3a48c", 20), [64, 64], [26, 26, 26, 26]),
  /** Background of one row of a list. */
  row: drawing(flat("#ffe3a3", "#b07a3e", 20), [64, 64], [26, 26, 26, 26]),

  ribbon: drawing(ribbon(4, 3, 100, 62), [108, 68], [42, 30, 42, 30]),
  /** White, because code tints it. */
  whiteRibbon: drawing(ribbon(3, 3, 74, 48, ["#ffffff", "#dcdcdc"]), [80, 54], [32, 24, 32, 24]),
  titleRibbon: drawing(titleRibbon, [180, 92], [80, 40, 80, 40]),
  sign: drawing(sign(3, 3, 160, 74), [166, 80], [40, 30, 40, 30]),
  board: drawing(board, [100, 76], [34, 30, 34, 34]),
  label: drawing(smallLabel("#fff3d6", "#e6c48a"), [48, 38], [18, 16, 18, 16]),
  steelLabel: drawing(smallLabel("#e9f1f4", "#b9cad3"), [48, 38], [18, 16, 18, 16]),
  /** Dark capsule behind white numbers. */
  pill: drawing(pill(0, 0, 64, 54), [64, 54], [28, 25, 28, 25]),
  tab: drawing(tab, [100, 82], [30, 30, 30, 8]),
  openTab: drawing(openTab, [100, 84], [30, 30, 30, 20]),

  /** Dotted line across a panel, as if it could be torn off there. */
  dots: drawing(line("M4 3h616", 4, "#c99a5b", 'stroke-dasharray="2 14"'), [624, 6]),

  // ---------- bars: background and fill ----------
  barGround: drawing(rect(0, 0, 52, 36, 18, INK), [52, 36], [20, 16, 20, 16]),
  ...fills({
    green: ["#b4e768", "#68b833"],
    orange: ["#ffc56b", "#ec8a22"],
    red: ["#ff9482", "#dd3b33"],
    blue: ["#8bdaf9", "#3ea3dc"],
    yellow: ["#ffe14d", "#f59a2b"],
  }),
  /** Large bar in a wooden frame with a dark channel. */
  barFrame: drawing(
    rect(3, 11, 104, 58, 29, "#00000044") +
      rect(3, 3, 104, 58, 29, "#7b4a26", 6) +
      rect(14, 14, 82, 36, 18, INK),
    [110, 70],
    [48, 30, 48, 38],
  ),

  // ---------- switches ----------
  switchOff: drawing(toggle("#8d7a63", 35), [104, 66]),
  switchOn: drawing(toggle("#67b930", 69), [104, 66]),
};

function fills<C extends string>(colours: Record<C, [light: string, deep: string]>) {
  const entries = Object.entries<[string, string]>(colours).map(([name, [light, deep]]) => [
    `${name}Bar`,
    drawing(
      rect(0, 0, 40, 26, 13, down(light, deep)) + rect(7, 3, 26, 6, 3, "#ffffff80"),
      [40, 26],
      [16, 12, 16, 12],
    ),
  ]);
  return Object.fromEntries(entries) as Record<`${C}Bar`, Drawing>;
}

function toggle(ground: string, knob: number) {
  return (
    rect(3, 9, 98, 52, 26, ground, 5) +
    path(disc(knob, 39, 29), "#2b140540") +
    circle(knob, 33, 27, down("#fffaf0", "#f1d8a6"), 5)
  );
}
