/** Things in front of the survivors: broad leaves in the lower corners, the crab, snowflakes and fireflies. */
import { type Hour, lit, looks } from "../../art/beach";
import { fireflies } from "../../art/light";
import { type Green, leaf } from "../../art/scenery";
import { path } from "../../art/shapes";
import { glow, sway, type Thing } from "../place";
import { snowfall } from "../snowfall";
import { crab } from "./crab";

const greens: Green[] = [
  ["#2a7a48", "#1f6340"],
  ["#3f9d50", "#2f8446"],
  ["#64bd55", "#4aa34c"],
];
const [LENGTH, WIDTH] = [200, 40];
const snowOnLeaf = path(
  `M0 ${-LENGTH}C${-WIDTH * 0.8} ${-LENGTH * 0.8} ${-WIDTH * 0.86} ${-LENGTH * 0.5} ${-WIDTH * 0.78} ${-LENGTH * 0.34}
    Q${-WIDTH * 0.4} ${-LENGTH * 0.42} ${-WIDTH * 0.34} ${-LENGTH * 0.58}T0 ${-LENGTH}Z`,
  "#f6fbff",
);
/** x, y, turn, length, width, green. */
const upper = [
  [-20, 1302, -18, 190, 40, 0],
  [0, 1302, 12, 210, 44, 1],
  [-10, 1302, 40, 190, 40, 0],
  [30, 1302, 62, 170, 34, 2],
  [0, 1302, -2, 130, 34, 2],
];
/** Only tall phones show these leaves, and the bush that all leaves grow from. */
const lower = [
  [-16, 1480, 4, 170, 46, 1],
  [24, 1490, 34, 190, 44, 0],
  [50, 1480, 60, 170, 38, 2],
];
const bush =
  path("M-40 8C-10 -16 34 -14 48 6C74 2 96 26 90 52C116 66 122 100 108 120V206H-40Z", "#23694a") +
  path("M-40 8C-10 -16 34 -14 48 6C30 2 -10 8 -40 28Z", "#ffffff1a");

const corner = (side: string, x: number, flip: number): Thing<Hour>[] => {
  const leaves = (name: string, places: number[][]) =>
    places.map(
      ([x, y, turn, length, width, green], i): Thing<Hour> => ({
        name: `${side}${name}${i}`,
        on: side,
        at: [x, y],
        picture: (hour) => [
          lit(hour)(0, leaf(0, 0, 0, LENGTH, WIDTH, greens[green])),
          looks[hour].snow && snowOnLeaf,
        ],
        moves: {
          turn: sway(1.6, 6, turn / 300 + (flip < 0 ? 0.4 : 0), turn),
          sizeX: width / WIDTH,
          sizeY: length / LENGTH,
        },
      }),
    );
  return [
    { name: side, at: [x, 0], moves: { sizeX: flip } },
    ...leaves("Leaf", upper),
    { name: `${side}Bush`, on: side, at: [0, 1298], picture: (hour) => lit(hour)(0, bush) },
    ...leaves("Low", lower),
  ];
};

const lights = [
  [546, 560],
  [250, 880],
  [520, 840],
  [54, 852],
  [610, 900],
  [400, 566],
].map(
  ([x, y], i): Thing<Hour> => ({
    name: `firefly${i}`,
    at: [x, y],
    only: ["Night"],
    picture: () => fireflies([[0, 0]], "#fbffb8"),
    moves: { x: sway(26, 11, i * 0.21), y: sway(15, 7, i * 0.37), alpha: glow(1, 5, i * 0.29, 0.1) },
  }),
);

export const front = [
  ...crab,
  ...corner("left", 0, 1),
  ...corner("right", 722, -1),
  ...lights,
  ...snowfall(["Snow"]),
];
