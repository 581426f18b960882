/** Ending "drift": a survivor sails away on a door, and the current takes him back to his own island. */
import { bottle } from "../island";
import { shadow, twinkle } from "../light";
import { person } from "../people";
import { at, circle, cord, join, line, path, rect, shade, shape, shine } from "../shapes";
import { word } from "../text";
import { welcome } from "./rescue";
import type { Scene, Seat } from "./scene";
import { sunrise } from "./sunrise";

const dawn = sunrise({
  sky: ["#5f7fc8", "#8fa3dc 26%", "#f2b3b8 56%", "#ffdca6 80%"],
  sea: ["#ffdcb0", "#7fb3c8 12%", "#2f7fa8 75%"],
  sand: ["#f5d9b0", "#e3b582 20%", "#a97348 76%"],
  sun: [560, 596, 54],
  clouds: [
    [120, 20, 1],
    [610, 150, 1.1],
    [540, -90, 0.8],
    [640, 420, 0.7],
  ],
  air: ["#f7e3ea", "#c9a6c8"],
});

/** The door of cabin 3 as a boat, with a towel as sail. */
const sail = join(
  cord("M540 800V196", 9, "#b0733f"),
  cord("M430 232H650", 7, "#b0733f", 3.5),
  shape(
    "M438 236H642Q658 372 634 520Q540 494 446 520Q422 372 438 236Z",
    "#fff6e4",
    path("M400 276H680V298H400zM400 430H680V452H400z", "#7fc4d8") +
      shade("M572 220H680V540H560Q604 380 572 220Z", 0.1),
    5,
  ),
  word("木门号", 540, 364, 62, "#2c6f8f"),
  shape("M540 196L594 212L540 230Z", "#f0433f", "", 4.4),
);
const raft = join(
  path("M66 846Q360 880 668 846L640 872H100Z", "#2b14054d"),
  shape("M112 838H620V862Q366 872 112 862Z", "#7d4d27", "", 5),
  shape(
    "M150 778H588L626 840H106Z",
    "#c98a4f",
    path("M190 790H352L346 828H168zM384 790H548L574 828H388z", "#a96f38") +
      shine("M156 782H584L588 788H152z", 0.35),
    5,
  ),
  circle(570, 812, 8, "#ffd34d", 4),
  rect(342, 842, 46, 24, 5, "#fff3d6", 3.6),
  word("3", 365, 854, 21, "#7a3312"),
);
const crew: Seat[] = [
  [216, 806, 0.98, "Sleep"],
  [328, 806, 0.98, "Idle_Sit"],
  [448, 806, -0.98, "Idle_Sit"],
  [568, 806, -0.98, "Idle_Sit"],
];

/** A bottle with a letter, washed ashore. */
const post = at(664, 868, 0.8, 58, bottle(0), line("M-8 -34q8 -8 16 0", 5, "#fffdf4"));

export const drift: Scene = {
  picture: join(
    dawn,
    at(-34, -10, 0.98, 0, welcome),
    sail,
    raft,
    shadow(664, 874, 34),
    post,
    person("Goat", 84, 892, 1.12, "", "flat", {}),
    twinkle(690, 826, 12),
  ),
  seats: crew,
};
