/** Pictures of the camp's stores and of the market: their backgrounds, and the guests on duty there. */
import { back } from "../../art/buttons";
import { trader } from "../../art/camp/parts";
import { CELL } from "../../art/grid";
import { itemAt } from "../../art/items";
import { glints, glow, twinkle } from "../../art/light";
import { hero, people, person } from "../../art/people";
import { coldMug } from "../../art/people/heroes/Dandan";
import { at, box, cel, clipped, cord, join, keepOutlineWidth, line, path, rect } from "../../art/shapes";
import { awning, dozing, holdingOn, parasolRoof, plannedCell, reaching } from "../../art/stores";
import { type Drawing, drawing, gradient } from "../drawing";

const { skin } = people.Dandan;

/** 小宵 holding up the item that was tapped. Her hands are at 66 and 220, 22; a frame hides all below y 240. */
const holdingUp = join(
  reaching([102, 270], [40, 150], [66, 22], "#fff3dc", skin),
  reaching([182, 270], [244, 150], [220, 22], "#fff3dc", skin),
  person("Dandan", 142, 336, 1.2, "stand", "flat", { shadow: 0, rig: { gaze: [0, -7] } }),
);
/** px of the parasol above the screen. Mini-games show them behind the host's buttons. */
export const ROOF_ABOVE = 176;

/** 小宵 asleep on duty. */
const asleep = join(
  at(110, 134, 1.16, -13, keepOutlineWidth(hero("Dandan", "head", "asleep"), 1.16)),
  dozing(202, 46),
  at(238, 172, 1, 0, coldMug),
);

/** 尤师傅 nailing on the next column of the store. */
const hammering = person("Chuichui", 74, 204, 0.98, "stand", "grin", {
  shadow: 0,
  rig: {
    armR: {
      swing: 128,
      bend: 22,
      reach: 1.5,
      layer: "top",
      hold: itemAt("hammer", -4, -20, 70, { turn: 20 }),
    },
  },
});

/** A guest who looks at the shelf as if it were a shop window. */
const visitor = (id: string, mood: "wow" | "happy" | "grin") =>
  person(id, 124, 306, 1.5, "stand", mood, { shadow: 0, rig: { gaze: [0, -9], noRing: true } });
const clippedDrawing = (w: number, h: number, picture: string): Drawing =>
  drawing(clipped(box(0, 0, w, h), picture), [w, h]);

const corner = (light: string, deep: string) =>
  drawing(
    rect(0, 9, 80, 84, 24, "#2b140559") + cel(box(3, 3, 74, 82, 24), light, deep, { dx: 0, dy: -8 }),
    [80, 94],
    [30, 30, 30, 42],
  );

export const stores = {
  // ---------- late afternoon under the parasol: the store between runs ----------
  honeySky: gradient(330, "#f7a35c", "#ffd27f 50%", "#fff0bd"),
  honeySea: gradient(70, "#5fc0b4", "#8fd6b8"),
  honeySand: gradient(400, "#f6cf93", "#dd9566 12%", "#b8674c 40%", "#8f4a40 68%", "#7a3d38"),
  honeyHills: drawing(path("M0 60q70 -56 150 -34q80 -44 150 34z", "#e0a56c"), [300, 60]),
  honeyGlints: drawing(
    glints(
      [
        [30, 16, 90],
        [250, 24, 70],
        [420, 14, 110],
        [600, 28, 80],
        [330, 40, 60],
      ],
      "#fffbe099",
      4,
    ),
    [720, 46],
  ),
  parasolRoof: drawing(at(0, ROOF_ABOVE, 1, 0, parasolRoof(138)), [720, ROOF_ABOVE + 222]),
  parasolPole: drawing(
    cord("M12 -10V60", 16, "#e9c08a", 5) + line("M7 0V50", 4, "#fff0cf"),
    [24, 50],
    [2, 10, 2, 10],
  ),

  /** Light behind the item that 小宵 holds up. */
  held: drawing(
    glow(150, 150, 150, "#fffbe6", 0.95) +
      path("M150 46a104 104 0 1 0 1 0z", "#fffdf0") +
      twinkle(62, 84, 18) +
      twinkle(236, 96, 14),
    [300, 300],
  ),
  showing: clippedDrawing(284, 252, holdingUp),
  asleep: clippedDrawing(272, 192, asleep),
  holdingOn: drawing(holdingOn([30, 186], 2, skin), [216, 24]),
  hammering: clippedDrawing(196, 150, hammering),
  strokes: drawing(line("M6 16l12 -10M14 34h16", 5, "#fff"), [36, 40]),
  window1: clippedDrawing(248, 250, visitor("Limei", "wow")),
  window2: clippedDrawing(248, 236, visitor("Bobo", "happy")),
  window3: clippedDrawing(248, 254, visitor("Chuichui", "grin")),
  reader: drawing(person("Goat", 66, 130, 0.74), [150, 140]),
  /** Note that the last delivery left. */
  note: drawing(
    rect(0, 8, 308, 150, 12, "#2b140547") +
      cel(box(3, 3, 302, 144, 12), "#fff8e6", "#e0c898", { dx: -4, dy: -7, edge: 5.5 }),
    [308, 160],
    [30, 30, 30, 40],
  ),
  /** Background of the corner that shows an upgrade: paper, or the blue of a construction plan. */
  raisingPaper: corner("#fff3d6", "#e0bd84"),
  raisingPlan: corner("#3f8fdc", "#2767b4"),
  plannedCell: drawing(plannedCell, [CELL, CELL]),

  backArrow: drawing(at(25, 26, 1.05, 0, back.replaceAll("#8a4f22", "#fff")), [50, 50]),

  // ---------- the market ----------
  stallWall: gradient(400, "#1f5f66", "#2f8583 14%", "#21616a 50%", "#174b55"),
  stallBoards: drawing(
    line("M60 0v40M180 0v40M300 0v40M420 0v40M540 0v40M660 0v40", 5, "#0000001f"),
    [720, 40],
  ),
  awning: drawing(awning, [720, 74]),
  trader: drawing(trader(64, 121, 0.9), [128, 122]),
  traderHands: drawing(holdingOn([24, 104], 2, "#f0b088"), [128, 24]),
};
