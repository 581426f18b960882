/** Drawing of the guest details: the picture on a boat ticket, a beach for the guest to stand on. */
import { crab } from "../crab";
import { itemAt } from "../items";
import { glints, shadow } from "../light";
import { cloud, softPalm, tuft } from "../scenery";
import { at, circle, down, ellipse, path, rect } from "../shapes";

/** Size of the picture; the guest's feet are at 196, 452. */
export const SCENE = { width: 596, height: 512 };
const steps = [
  [34, 386],
  [60, 400],
  [28, 422],
  [62, 438],
];
export const beach = [
  rect(0, 0, 596, 330, 0, down("#4fc0ea", "#bdeff0 80%", "#fff3cf")),
  circle(214, 230, 232, "#fff6cc99"),
  circle(214, 230, 182, "#fffbe6"),
  cloud(538, 216, 0.5),
  cloud(50, 70, 0.56),
  path("M358 320q60 -52 130 -24q50 -32 130 10v40H358z", "#86cbbf"),
  rect(0, 312, 596, 60, 0, down("#3fb2cf", "#8fe0d8")),
  glints([
    [34, 330, 50],
    [498, 340, 70],
    [378, 352, 50],
  ]),
  softPalm(564, 370, 190, -18, 0.86, -1),
  path("M0 366q160 -20 300 -6t300 -4v200H0z", down("#ffe6ad", "#f0c078")),
  // Footprints
  steps.map(([x, y], i) =>
    ellipse(x, y, 12, 6, "#c9904a80", 0, `transform="rotate(${i % 2 ? 14 : -10} ${x} ${y})"`),
  ),
  tuft(32, 482, 1),
  shadow(196, 454, 110, 0.24, 20),
  shadow(476, 444, 84, 0.26, 12),
  // The crab takes notes
  crab(474, 406, 1.4, {
    look: [-4, -3],
    up: [4, 16],
    inClaw: at(-8, -30, 1, 34, itemAt("pen", 0, 0, 26, { height: 62, upright: -45, rim: 3.2 })),
  }),
];
