/**
 * Drawings of the daily challenge's tasks, by the kind of challenge: a place of 396 x 236 with characters in front of
 * it, who may reach over its upper edge.
 */
import { rays } from "../light";
import { hero, person } from "../people";
import { steam } from "../people/heroes/Dandan";
import { tuft } from "../scenery";
import { at, box, cel, circle, cord, down, ellipse, line, type Parts, path, rect, shape } from "../shapes";

export const AIM = { width: 396, height: 236, above: 60 };

const flag = (x: number, y: number, colour: string) =>
  at(x, y, 1, 0, cord("M0 0V-54", 4, "#fff3d6", 3), shape("M2 -54L34 -42L2 -30z", colour, "", 4));
const meadow = [
  rect(0, 0, 396, 236, 0, down("#69c9ea", "#c9f1e4 70%")),
  rays(198, 190, 360, 16, "#ffffff4d", 0.1),
  path("M-2 152Q138 120 258 148T398 140V240H-2z", "#8fd05a"),
  path("M-2 186Q198 156 398 180V240H-2z", "#6cbf45"),
  flag(48, 156, "#f0573f"),
  flag(204, 148, "#ffc93f"),
  flag(374, 146, "#58b4ea"),
  tuft(22, 216, 0.5),
  tuft(384, 222, 0.5),
];

/** Path of the measuring tape, which 羊主管 holds at one end. */
const tapeWay = "M154 152Q216 190 274 141";
const surveyors = [
  person("Chuichui", 86, 212, 0.86, "", "grin", {
    hold: circle(0, 0, 16, "#f0573f", 4.5) + circle(0, 0, 6, "#ffd93b", 3),
    rig: { armR: { swing: 64, bend: 30 } },
  }),
  person("Goat", 316, 216, 0.86, "", "", { paper: false }),
  line(tapeWay, 21),
  line(tapeWay, 12, "#ffd93b"),
  path(tapeWay, "none", 'stroke="#8a5a12" stroke-width="12" stroke-dasharray="3 13"'),
];

const breakfastRoom = [
  rect(0, 0, 396, 236, 0, down("#ffd98f", "#fff0c4 70%")),
  rays(330, 40, 420, 16, "#ffffff66", 0.1),
  path("M-2 132Q120 116 240 130T398 122V240H-2z", "#6fd0c6"),
  path("M-2 156Q198 140 398 154V240H-2z", "#f6d390"),
];
const bowl = (x: number) =>
  at(x, 184, 0.9, 0, [
    cel("M-24 -12H24C22 8 12 14 0 14S-22 8 -24 -12z", "#fff6e2", "#d9bd90", { dx: -4, dy: -3, edge: 4 }),
    ellipse(0, -12, 24, 6, "#fff0c4", 4),
  ]);
const chair = at(330, 188, 1, 0, [
  cel(box(-34, -112, 68, 84, 12), "#e8705c", "#b34a44", { dx: -5, dy: -5, edge: 5 }),
  line("M-14 -98V-44M14 -98V-44", 5, "#b34a44"),
]);
/** Steam of the late breakfast, drifting to the door. */
const lateBreakfast = at(330, 160, 1, 0, [at(-4, 60, 1.5, 0, steam)]);
const waiting = [
  chair,
  at(60, 206, 0.72, 0, hero("Limei", "stand", "happy")),
  at(150, 208, 0.72, 0, hero("Bobo", "stand", "worry")),
  at(240, 208, 0.72, 0, hero("Dandan", "stand", "yawn")),
  cel(box(10, 186, 376, 40, 12), "#d99f5f", "#a8692f", { dx: 0, dy: -9, edge: 5 }),
  [60, 150, 240, 330].map(bowl),
  lateBreakfast,
];

export const aims: Record<string, { place: Parts; people: Parts }> = {
  RegionalSurvey: { place: meadow, people: surveyors },
  SearchRescue: { place: breakfastRoom, people: waiting },
};
