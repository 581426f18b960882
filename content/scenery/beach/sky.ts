/** Moving sky of the beach: high clouds, two gulls by day, and stars at night. */
import { type Hour, looks } from "../../art/beach";
import { twinkle } from "../../art/light";
import { cloud } from "../../art/scenery";
import { at, line } from "../../art/shapes";
import { drift, glow, sway, type Thing } from "../place";

const clouds = [
  { y: 206, size: 1, every: 150, start: 0.27 },
  { y: 112, size: 0.56, every: 200, start: 0.46 },
  { y: 158, size: 0.74, every: 170, start: 0.8 },
].map(
  ({ y, size, every, start }, i): Thing<Hour> => ({
    name: `cloud${i}`,
    at: [0, y],
    picture: (hour) => {
      const [colour, dark] = looks[hour].clouds;
      return cloud(0, 0, 1, colour, dark, hour === "Night" ? 0.75 : 0.92);
    },
    moves: { x: drift(-120, 840, every, start), sizeX: size, sizeY: size },
  }),
);

const gulls = [
  { y: 262, size: 1, flap: 1.1 },
  { y: 236, size: 0.74, flap: 0.9 },
].flatMap(({ y, size, flap }, i): Thing<Hour>[] => [
  {
    name: `flight${i}`,
    at: [i * 42, y],
    only: ["Day"],
    moves: { x: drift(-80, 780, 64, 0.4), y: sway(9, 8, i * 0.3) },
  },
  {
    name: `gull${i}`,
    on: `flight${i}`,
    at: [0, 0],
    only: ["Day"],
    picture: () => line("M-18 0q10 -12 18 -2q8 -10 18 2", 5, "#ffffff"),
    moves: { sizeX: size, sizeY: sway(0.3 * size, flap, i * 0.5, 0.8 * size) },
  },
]);

const stars = [
  [250, 206, 1],
  [400, 152, 0.9],
  [522, 300, 1],
  [116, 96, 0.7],
  [580, 60, 0.8],
  [310, 40, 0.6],
].map(
  ([x, y, size], i): Thing<Hour> => ({
    name: `star${i}`,
    at: [x, y],
    only: ["Night"],
    picture: () => twinkle(0, 0, 12, "#fff6d8"),
    moves: { sizeX: size, sizeY: size, alpha: glow(1, 4.5, i * 0.37, 0.15) },
  }),
);

/** Stars that form a ship, with the moon as its sail. Its lines appear only now and then. */
const hull = [
  [344, 306],
  [376, 352],
  [492, 354],
  [556, 298],
  [432, 314],
];
const starShip: Thing<Hour>[] = [
  {
    name: "route",
    at: [432, 300],
    only: ["Night"],
    light: true,
    picture: () =>
      at(-432, -300, 1, 0, [
        line(
          "M344 306L376 352L492 354L556 298L432 314ZM432 314V290M344 306L380 240M556 298L484 240",
          3,
          "#8fb4ff",
        ),
      ]),
    moves: { alpha: glow(0.6, 14, 0.2) },
  },
  ...hull.map(
    ([x, y], i): Thing<Hour> => ({
      name: `hull${i}`,
      at: [x, y],
      only: ["Night"],
      picture: () => twinkle(0, 0, 14, "#fffbe0"),
      moves: { alpha: sway(0.2, 3.4, i * 0.23, 0.8) },
    }),
  ),
];

export const sky = [...starShip, ...stars, ...clouds, ...gulls];
