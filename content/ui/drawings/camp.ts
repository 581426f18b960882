/** Pictures of the camp's screens: name signs with a yellow tag for the level, slips of paper, and the notice board. */
import { itemAt } from "../../art/items";
import { at, box, cel, circle, down, line, path, rect, shape, stroke } from "../../art/shapes";
import { text, word } from "../../art/text";
import { type Drawing, drawing, item } from "../drawing";

/** Wooden sign with a shaded lower edge. */
const wood = (light: string, dark: string) =>
  drawing(
    rect(3, 11, 74, 58, 18, "#2b140559") + cel(box(3, 3, 74, 58, 18), light, dark, { dx: 0, dy: -9 }),
    [80, 72],
    [24, 24, 24, 30],
  );
const tag = shape(
  "M3 3H60Q77 3 77 21V43Q77 61 60 61H3L14 32z",
  "#ffdf7a",
  path("M0 53H80V70H0z", "#e8ad3c"),
  5,
);
const slip = (colour: string) =>
  drawing(rect(2, 2, 60, 60, 20, colour, 0, stroke(3.5, "#d9b27a")), [64, 64], [26, 26, 26, 26]);
const levels = ["#e9d9b8", "#e9d9b8", "#d3efb0", "#bfe2f7", "#e3cdfa", "#ffd0a8", "#ffc2c6"];
/** Strip behind a name, coloured by level. */
const strip = (colour: string) => drawing(rect(2, 2, 60, 44, 14, colour), [64, 48], [22, 20, 22, 20]);

/** Roof of the notice board; its tip is in the middle. */
const roof =
  at(0, 10, 1, 0, path("M2 72L376 6L750 72V116L376 48L2 116z", "#2b140540")) +
  cel("M0 68L376 0L752 68V110L376 42L0 110z", "#9bd45c", "#5a9a36", { dx: 0, dy: -12, edge: 6 }) +
  line("M56 68L356 14", 5, "#d6f2a0");

/** Poster on the notice board: 羊主管 looks for a ship, and asks for hints. */
const poster =
  rect(10, 14, 228, 292, 8, "#2b140540") +
  cel(box(6, 8, 228, 292, 8), "#ffe9a8", "#e0bd74", { dx: -5, dy: -6 }) +
  word("寻船", 120, 66, 74, "#a3301c") +
  itemAt("passenger-ship", 120, 166, 140, { rim: 4 }) +
  text("往返票的另一半", 120, 258, 24, "#5a3013", { align: "middle" }) +
  circle(120, 16, 11, "#e2473a", 4);

export const camp = {
  campSign: wood("#b5713a", "#85501f"),
  lockedSign: wood("#8d879c", "#625d73"),
  headSign: wood("#d99f5f", "#a8692f"),
  levelTag: drawing(tag, [80, 64], [18, 20, 22, 24]),
  ...(Object.fromEntries(levels.map((colour, level) => [`TittleLevel_${level}`, strip(colour)])) as Record<
    `TittleLevel_${0 | 1 | 2 | 3 | 4 | 5 | 6}`,
    Drawing
  >),

  Icon_Research: item("signResearch", 130),
  Icon_Workbench: item("signWorkbench", 130),
  Icon_BlackMarket: item("signBlackMarket", 130),
  Icon_SpoilsWare: item("signSpoilsWare", 130),
  Icon_SafeBox: item("signSafeBox", 130),
  Icon_Entrust: item("signEntrust", 130),

  slip: slip("#fffaf0"),
  slipReady: slip("#fff0a8"),
  slipRunning: slip("#ffe2b0"),

  hourglass: item("hourglass-not-done", 40, { rim: 2.5 }),
  becomes: drawing(line("M6 18h34M30 6l12 12l-12 12", 8, "#e0862a"), [48, 36]),
  knob: drawing(
    circle(32, 36, 28, "#2b14054d") + circle(32, 32, 27, down("#fff8e6", "#f0cf8e"), 5),
    [64, 68],
  ),
  seal: drawing(
    at(48, 48, 1, 9, [
      circle(0, 4, 42, "#0f2f6066"),
      circle(0, 0, 42, "#ffdf7a", 5),
      circle(0, 0, 33, "none", 0, `${stroke(3, "#e0a03a")}stroke-dasharray="7 6"`),
    ]),
    [96, 100],
  ),
  worldMap: item("world-map", 72),
  tools: item("hammer-and-wrench", 48, { rim: 3 }),

  // ---------- the notice board ----------
  roof: drawing(roof, [752, 130]),
  boards: drawing(
    cel(box(3, 3, 94, 94, 18), "#c98a4e", "#8f5a2c", { dx: 0, dy: -12, edge: 6 }),
    [100, 100],
    [30, 30, 30, 36],
  ),
  planks: drawing(line("M4 4H672M4 154H672M4 304H672M4 434H672", 4, "#a56a38"), [676, 440]),
  poster: drawing(poster, [246, 312]),
  pin: drawing(circle(13, 13, 10, "#e2473a", 4) + circle(10, 9, 3, "#ffffffcc"), [26, 26]),
  turtle: item("turtle", 48, { rim: 3, flip: true }),
};
