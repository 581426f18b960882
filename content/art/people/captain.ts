// Character: the captain of the survey ship.
import { circle, line, path, shade, shape, shine } from "../shapes";
import { sideShade } from "./clothes";
import type { Hero } from "./rig";

export const captain: Hero = {
  id: "Captain",
  name: "船长",
  skin: "#e2a376",
  hair: "#8f8a8c",
  top: "#2f4a7c",
  pants: "#fffaf0",
  shoe: "#3f3a44",
  sleeve: { length: 0.88, colour: "#2f4a7c", cuff: "#ffd34d" },
  build: { leg: 38, torso: 60, shoulder: 27, hem: 32, belly: 8, arm: 50 },
  face: { mouthY: 24, brow: "#6f6a6c" },
  crown: [0, -62],
  beard: ({ who }) =>
    shape(
      `M-55 2C-50 16 -44 20 -32 18C-22 12 -10 12 0 15C10 12 22 12 32 18C44 20 50 16 55 2C60 28 46 52 24 55
        C12 59 -12 59 -24 55C-46 52 -60 28 -55 2Z`,
      who.hair,
      shine("M-42 26q6 16 18 20q-4 -12 -4 -20q-8 2 -14 0z", 0.25) +
        shade("M20 0H70V90H-10Q40 60 20 0Z", 0.18),
    ) + path("M-16 27C-16 20 16 20 16 27C16 37 11 40 0 40C-11 40 -16 37 -16 27Z", who.skin),
  hairFront: ({ who }) =>
    path(
      "M-54 6C-57 -6 -54 -18 -48 -22H-40Q-46 -8 -50 6ZM54 6C57 -6 54 -18 48 -22H40Q46 -8 50 6Z",
      who.hair,
    ) +
    shape(
      "M-50 -22C-66 -40 -52 -66 0 -66C52 -66 66 -40 50 -22Q0 -36 -50 -22Z",
      "#fffaf0",
      shade("M20 -70H70V-10H36Q46 -40 20 -70Z", 0.14),
    ) +
    shape("M-50 -24Q0 -40 50 -24L48 -10Q0 -26 -48 -10Z", "#2f4a7c", "") +
    shape(
      "M-40 -12Q0 -28 40 -12Q22 -4 0 -5Q-22 -4 -40 -12Z",
      "#2b2a38",
      shine("M-28 -13q12 -5 26 -6q-10 5 -20 8z", 0.4),
    ) +
    circle(0, -36, 9, "#ffd34d", 3.6) +
    line("M0 -41V-31M-4 -33q4 4 8 0", 2.6),
  clothes: ({ neck }) =>
    path(`M-12 ${neck - 4}L0 ${neck + 24}L12 ${neck - 4}Z`, "#fffaf0") +
    line(`M-13 ${neck - 4}L0 ${neck + 25}L13 ${neck - 4}M0 ${neck + 25}V12`, 3.6) +
    [-26, -12].map((y) => circle(-8, y, 3, "#ffd34d") + circle(8, y, 3, "#ffd34d")).join("") +
    sideShade(neck),
  pose: { face: "happy" },
};
