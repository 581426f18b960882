/** The leaflet of the island: where the camp is, and what lies round it. */
import { itemAt } from "./items";
import { cloud, gull } from "./scenery";
import { at, box, cord, down, ellipse, line, type Place, path, rect, shape } from "./shapes";

/** Where the areas are, by their ids; the middle of each. */
export const areasOnChart = { Forest: [196, 300], Jungle: [530, 372], Seafront: [512, 668] } satisfies Record<
  string,
  Place
>;
const camp: Place = [196, 690];

const shore =
  "M120 196C190 132 300 168 372 160S560 138 622 214 650 330 640 400 690 520 654 620 640 770 560 800 440 806 380 836 220 858 140 812 46 700 68 600 34 470 52 372 58 250 120 196Z";
const land =
  "M140 226C200 170 300 200 372 192S548 176 596 238 612 336 606 404 616 470 580 520 440 560 400 620 330 700 300 742 180 800 138 752 86 690 100 604 74 470 88 380 92 268 140 226Z";

const tree = (name: string, places: [x: number, y: number, size: number][]) =>
  places.map(
    ([x, y, size]) =>
      ellipse(x, y + size * 0.46, size * 0.36, size * 0.1, "#2b140540") +
      itemAt(name, x, y, size, { rim: 3 }),
  );

const planks = [0, 1, 2, 3, 4].map((i) => `M0 ${24 + i * 25}h58`).join("");
const pier = at(478, 764, 1, -6, [
  cord("M6 46v92M52 46v92", 10, "#7b4a26", 3),
  shape(box(0, 0, 58, 140, 6), "#d99f5f", line(planks, 3, "#a8692f"), 4),
]);
/** Footprints of those who went before. */
const way = (d: string) =>
  line(d, 7, "#fff3d6", 'stroke-dasharray="2 19"') + line(d, 3, "#b98346", 'stroke-dasharray="2 19"');

const waves = [
  [60, 96],
  [600, 112],
  [26, 900],
  [640, 860],
  [350, 920],
  [20, 460],
  [690, 300],
  [60, -110],
  [470, -70],
  [30, 1180],
  [610, 1140],
  [330, 1270],
  [40, 1400],
  [520, 1420],
].map(([x, y]) => line(`M${x} ${y}q14 -10 28 0t28 0`, 5, "#ffffff73"));

export const chart = [
  rect(-20, -200, 760, 1680, 0, down("#8fdcf0", "#4fb9e0 45%", "#2f8fc4")),
  waves,
  path(shore, "#ffffff66", 'transform="translate(-14 -10) scale(1.04 1.03)"'),
  shape(shore, "#ffe3a4", "", 6),
  shape(land, "#9ed06a", path("M90 600C200 640 260 560 420 560S560 470 620 420V900H60z", "#7fb94f66"), 0),
  way(`M${camp.join(" ")}C250 560 170 470 206 400`),
  way(`M${camp.join(" ")}C330 600 400 520 480 460`),
  way(`M${camp.join(" ")}C300 760 400 740 470 716`),
  tree("evergreen-tree", [
    [120, 262, 96],
    [270, 250, 92],
    [194, 236, 112],
    [140, 330, 92],
    [262, 332, 96],
  ]),
  itemAt("door", 200, 330, 44, { height: 62, rim: 3 }),
  tree("palm-tree", [
    [470, 300, 104],
    [586, 296, 100],
    [528, 280, 118],
    [460, 392, 92],
    [598, 392, 96],
  ]),
  itemAt("hibiscus", 530, 384, 48, { rim: 3 }),
  pier,
  itemAt("beach-with-umbrella", 486, 650, 112, { rim: 3.5 }),
  itemAt("spiral-shell", 590, 650, 40, { rim: 3 }),
  itemAt("tent", camp[0] - 6, camp[1] - 14, 128, { rim: 3.5 }),
  itemAt("campfire", camp[0] + 92, camp[1] + 14, 46, { rim: 2.6 }),
  gull(508, 898, 0.5),
  cloud(610, 120, 0.5),
  // Only tall phones show so much sea.
  cloud(120, -84, 0.8),
  ellipse(566, 1392, 96, 12, "#ffffff59"),
  itemAt("spouting-whale", 566, 1340, 124, { rim: 3.5 }),
  itemAt("ring-buoy", 150, 1356, 50, { rim: 3 }),
];
