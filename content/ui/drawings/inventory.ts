/**
 * Pictures of the inventory screens: signs for what an item does (small on its tile, larger beside numbers), the bag,
 * the map, and packing for an outing.
 */
import { rotate } from "../../art/buttons";
import { CELL, materials, well } from "../../art/grid";
import { stars } from "../../art/light";
import { cloud } from "../../art/scenery";
import {
  at,
  circle,
  cord,
  disc,
  down,
  ellipse,
  INK,
  line,
  path,
  radial,
  rect,
  shade,
  shape,
  stroke,
} from "../../art/shapes";
import { type Drawing, drawing, gradient, item } from "../drawing";

/** Signs of an item's values, by the column of the item table. */
const signs = {
  Food: "food",
  Water: "water",
  Energy: "energy",
  Mood: "mood",
  Cold: "snowflake",
  Hot: "sun",
  Fuel: "fire",
  RecoMat: "gear",
} as const;
type ValueName = keyof typeof signs;
export const valueNames = Object.keys(signs) as ValueName[];

const each = <P extends string>(prefix: P, draw: (picture: string) => Drawing) =>
  Object.fromEntries(valueNames.map((name) => [prefix + name, draw(signs[name])])) as Record<
    `${P}${ValueName}`,
    Drawing
  >;

/**
 * Clouds over a place on the map that hasn't been visited; there is room on them for the name of the place that leads
 * there.
 */
const mist = at(130, 124, 1.32, 0, [
  shape(
    "M-88 14C-100 -12 -72 -30 -56 -22C-50 -52 -14 -58 0 -40C14 -58 52 -52 56 -24C76 -30 98 -8 86 14C84 30 60 34 46 26C32 38 8 38 -2 28C-16 40 -42 38 -50 26C-66 34 -86 30 -88 14z",
    "#ffffff",
    path("M-100 12Q-60 26 -30 14T30 16T100 6V50H-100z", "#dbe9f6"),
    4,
  ),
]);

const mapPin = at(62, 160, 1, 0, [
  shape(
    "M0 0C-14 -26 -56 -44 -56 -98A56 56 0 1 1 56 -98C56 -44 14 -26 0 0Z",
    down("#ffd566", "#f5952b"),
    shade("M24 -156H70V0H0Q50 -60 24 -156z", 0.14),
    6,
  ),
  circle(0, -98, 44, "#fff6dc", 4.5),
]);

const POCKET_CELL = CELL * 0.75;
const pocket =
  rect(0, 0, 2 * POCKET_CELL + 12, 3 * POCKET_CELL + 12, 16, INK) +
  rect(3.5, 3.5, 2 * POCKET_CELL + 5, 3 * POCKET_CELL + 5, 13, materials.canvas.ground) +
  well(6, 6, "canvas", 2 * POCKET_CELL, 3 * POCKET_CELL);

export const inventory = {
  // ---------- the bag by the fire ----------
  /** Stars on a third of the sky's width. */
  duskStars: drawing(stars(9, 4, 4, 232, 222, { seed: 3, colour: "#fff3c9" }), [240, 230]),
  bigFire: item("campfire", 98, { height: 104, rim: 3.2 }),
  bigLuggage: item("luggage", 104, { rim: 3.2, upright: -22 }),
  /** Raindrops on the guests who look into the bag. */
  drops: drawing(
    [
      [10, 24, 1, -16],
      [76, 8, 0.8, 12],
      [90, 50, 1.05, 8],
    ]
      .map(([x, y, size, turn]) =>
        at(x, y, size, turn, shape("M0 -13c8 9 8 17 0 18s-10 -9 0 -18z", "#8fdcff", "", 3.4)),
      )
      .join(""),
    [100, 70],
  ),
  /** Cords that a sign hangs on. */
  cords: drawing(cord("M6 2v26M86 2v26", 4, "#e8c58a", 2.5), [92, 30]),
  /** The evening sky in space; at its lower edge it blends into the planet that the ship has landed on. */
  outerSpace: gradient(400, "#120c2c", "#2a1950 45%", "#4a2560 80%", "#2c1540"),
  /** Left strap of the bag; the right one is mirrored. */
  strap: drawing(cord("M38 12C10 38 10 212 38 238", 10, "#c9452f", 5), [48, 250]),

  // ---------- the map ----------
  mist: drawing(mist, [260, 220]),
  /** Map pin: its tip marks where the guest stands, and his head is shown in it. */
  mapPin: drawing(mapPin, [124, 162]),
  /** Ring around the chosen destination. */
  aim: drawing(
    circle(100, 100, 96, "#fff8c9b3") + line(disc(100, 100, 96), 5, "#fffdf0", 'stroke-dasharray="18 14"'),
    [200, 200],
  ),
  /** One step of the way; tinted by code, like `risk`. */
  step: drawing(circle(10, 10, 7, "#fff", 5), [20, 20]),
  risk: drawing(path("M12 4L21 20H3z", "#fff", stroke(4, "#fff")), [24, 24]),

  // ---------- packing ----------
  /** Pocket for a carried item, with smaller cells than other grids. */
  pocket: drawing(pocket, [146, 212]),
  /** Dims a place's picture under the grids, without changing its colours. */
  placeShade: gradient(400, "#2a2a5000", "#2a2a504d 20%", "#2a1f4080"),
  post: drawing(cord("M11 6v140", 16, "#a9713f", 5), [32, 152]),
  warning: item("warning", 62),
  boot: item("hiking-boot", 108),

  /** Lobby under the open sky, with sand for a floor. */
  lobby: gradient(400, "#6fcdec", "#d9f4ee 22%", "#ffe3a4 25%", "#e0b06a"),

  cloud: drawing(cloud(92, 58, 0.9, "#ffffff", "#c8ecf5"), [176, 90]),
  /** Head of an item's card; tinted by code. */
  cardHead: drawing(
    path("M0 25Q0 0 25 0h528q25 0 25 25v62q-289 46-578 0z", down("#ffffff", "#dcdcdc")) +
      line("M29 8h520", 4, "#ffffff"),
    [578, 112],
  ),

  // ---------- things ----------
  ...each("mark", (picture) => item(picture, 27, { rim: 2.6 })),
  ...each("sign", (picture) => item(picture, 44, { rim: 3 })),
  /** Background of an item that is in a trade, in place of its tile. */
  dealt: drawing(
    rect(3, 3, 83, 83, 14, "#2b1a10") + rect(7, 7, 75, 50, 10, "#f9efd8", 0, stroke(3, "#b98d58")),
    [89, 89],
    [20, 20, 20, 40],
  ),
  penny: item("penny", 22, { rim: 2 }),
  /** Shadow under an item that floats. */
  softShadow: drawing(ellipse(64, 20, 62, 18, radial("#1e1206a6", "#1e120673 45%", "#1e120600")), [128, 40]),
  leave: item("wastebasket", 50, { rim: 2.6 }),
  magnifier: item("magnifying-glass-tilted-left", 104, { rim: 4 }),
  leaflet: item("world-map", 104),
  turn: drawing(at(25, 25, 0.84, 0, rotate), [50, 50]),
  burn: item("campfire", 50, { rim: 2.6 }),
};
