/**
 * Scenery of 改期岛's beach (postponed): the tortoise that carries the mail, a fish on the platform, and a departure
 * board.
 */
import { crab } from "../art/crab";
import { shell, starfish } from "../art/island";
import { passengerParts } from "../art/postponed/passenger";
import { type LateHour, lateBackdrop, lateLit, lateShade } from "../art/postponed/shore";
import { expressLetter, HEAD, tortoiseParts } from "../art/postponed/tortoise";
import { at, ellipse, keepOutlineWidth, line, type Parts, path, rect, shape } from "../art/shapes";
import { word } from "../art/text";
import { drift, glow, type Moves, type Place, round, shownWhile, sway, type Thing } from "./place";

const hours: LateHour[] = ["Day", "Dusk", "Night"];
type Things = Thing<LateHour>[];
const litThing = (
  name: string,
  place: [x: number, y: number],
  picture: Parts,
  moves?: Moves,
  { on, keep = 0.1 }: { on?: string; keep?: number } = {},
): Thing<LateHour> => ({ name, on, at: place, picture: (hour) => lateLit(hour)(keep, picture), moves });

// ---------- the postman ----------

const TORTOISE_SCALE = 0.56;
const tortoisePart = (name: string, [x, y]: readonly [number, number], picture: string, moves?: Moves) =>
  litThing(
    `postman${name}`,
    [x * TORTOISE_SCALE, y * TORTOISE_SCALE],
    at(0, 0, TORTOISE_SCALE, 0, keepOutlineWidth(picture, TORTOISE_SCALE)),
    moves,
    {
      on: "postman",
    },
  );
const blinkRound = round(7, [
  [0, 1],
  [0.93, 1],
  [0.931, 0],
  [0.96, 0],
  [0.961, 1],
  [1, 1],
]);
const shutEyes = round(7, [
  [0, 0],
  [0.93, 0],
  [0.931, 1],
  [0.96, 1],
  [0.961, 0],
  [1, 0],
]);
/** The tortoise moves forty steps in two minutes, which is longer than a player stays on one page. */
const postman: Things = [
  { name: "postman", at: [488, 584], moves: { x: drift(16, -30, 120, 0.2), y: sway(0.8, 2.4) } },
  {
    name: "postmanShadow",
    on: "postman",
    at: [6, 2],
    picture: (hour) => lateShade(hour)(0, 0, 72, 0.3, 10),
  },
  ...shownWhile(
    "Sp(M3_Post<4)",
    tortoisePart("Letter", [16, -204], at(0, 0, 1, -5, expressLetter), { turn: sway(2.4, 2.4) }),
  ),
  tortoisePart("Body", [0, 0], tortoiseParts.body),
  tortoisePart("Head", HEAD, tortoiseParts.head, { x: sway(2, 2.4, 0.25) }),
  tortoisePart("Awake", HEAD, tortoiseParts.face("onDuty"), { x: sway(2, 2.4, 0.25), alpha: blinkRound }),
  tortoisePart("Shut", HEAD, tortoiseParts.face("asleep"), { x: sway(2, 2.4, 0.25), alpha: shutEyes }),
  tortoisePart("Cap", HEAD, tortoiseParts.cap, { x: sway(2, 2.4, 0.25) }),
];
/** A leaf that overtakes the tortoise. */
const leaf = litThing(
  "leaf",
  [0, 560],
  [path("M-14 0Q-4 -12 14 -4Q6 10 -14 0Z", "#e8604f"), line("M-20 2L8 -2", 2.5, "#8a3a2a")],
  { x: drift(780, -60, 21, 0.3), y: sway(18, 3.8), turn: sway(44, 2.7) },
);

// ---------- on the platform ----------

const passenger: Things = [
  litThing("luggage", [284, 470], passengerParts.luggage),
  litThing("bowl", [284, 470], passengerParts.water),
  // The fish looks out for the sea, on one side and then on the other.
  litThing("fish", [286, 388], passengerParts.fish, {
    x: round(9, [
      [0, -9],
      [0.4, -9],
      [0.5, 9],
      [0.9, 9],
      [1, -9],
    ]),
    y: sway(3, 2.6),
    sizeX: round(9, [
      [0, -1],
      [0.4, -1],
      [0.45, 1],
      [0.9, 1],
      [0.95, -1],
      [1, -1],
    ]),
  }),
  litThing("glass", [284, 470], passengerParts.glass),
];
/** Last line of the departure board; it turns over now and then. */
const ship = (when: string, colour: string) =>
  litThing(
    `ship${when}`,
    [174, 421],
    [rect(-46, -17, 92, 34, 5, "#3f4668"), line("M-46 0h92", 2, "#23283f"), word(when, 0, 0, 29, colour)],
    {
      sizeY: round(11, [
        [0, 1],
        [0.86, 1],
        [0.88, 0.04],
        [0.9, 1],
        [0.93, 1],
        [0.95, 0.04],
        [0.97, 1],
        [1, 1],
      ]),
    },
    { keep: 0.7 },
  );
/** The line depends on whether the run has a ticket or a letter. */
const ships: Things = [
  ship("改期", "#ff9a5c"),
  ...shownWhile("Sp(M3_Yest>=2)", ship("昨天", "#ffd34d")),
  ...shownWhile("Sp(M3_Post>=4)", ship("今天", "#9fe86a")),
];

// ---------- in front of the survivors ----------

const ring = shape(
  "M-44 -20Q0 10 44 -20Q54 6 0 10Q-54 6 -44 -20Z",
  "#ff8fb0",
  path("M-28 -16l10 8l-4 14l-12 -4zM20 -8l12 -6l4 14l-12 6z", "#fff7e6"),
  4.4,
);
/** The lifeguard crab, in the last puddle of the sea. */
const lifeguard: Things = [
  litThing(
    "puddle",
    [580, 1006],
    [ellipse(0, 4, 92, 26, "#b9694c"), ellipse(0, 0, 88, 24, "#49bcd0"), ellipse(0, -4, 80, 18, "#7fdce0")],
  ),
  litThing("glint", [580, 1008], line("M-68 4h34M40 8h30", 4, "#e4fbf6"), { alpha: glow(1, 3.4, 0, 0.3) }),
  litThing("lifeguard", [580, 984], crab(0, 0, 0.8), { y: sway(2.4, 3.2), turn: sway(2, 3.2, 0.25) }),
  litThing("ring", [580, 1006], ring, { y: sway(2.4, 3.2), turn: sway(2, 3.2, 0.25) }),
];
const coral = (height: number) =>
  `M0 0V${-height}M0 ${-height * 0.35}Q-34 ${-height * 0.45} -34 ${-height * 0.68}M0 ${-height * 0.5}Q32 ${-height * 0.58} 32 ${-height * 0.84}` +
  `M0 ${-height * 0.72}Q-20 ${-height * 0.8} -20 ${-height * 0.96}`;
const corals: [x: number, turn: number, height: number, colour: string][] = [
  [0, -22, 210, "#e8604f"],
  [30, 4, 250, "#f07a5c"],
  [64, 26, 190, "#d84f4c"],
];
const corner = (side: string, x: number, flip: number): Things => [
  { name: side, at: [x, 1290], moves: { sizeX: flip } },
  ...corals.map(([dx, turn, height, colour], i) =>
    litThing(
      `${side}Coral${i}`,
      [dx, 0],
      line(coral(height), 19, colour),
      // Moves as if under water
      { turn: sway(2.2, 6.4, i / 3 + (flip < 0 ? 0.4 : 0), turn) },
      { on: side },
    ),
  ),
];

export const postponed: Place<LateHour> = {
  name: "Postponed",
  hours,
  backdrop: lateBackdrop,
  groups: [
    {
      name: "BeachPostponed",
      at: [360, 640],
      depth: 0,
      things: [...ships, leaf, ...postman],
    },
    { name: "BeachFish", at: [360, 640], depth: 1, things: passenger },
    {
      name: "BeachPostponedFront",
      at: [360, 640],
      depth: 900,
      things: [
        litThing("starfish", [150, 1040], starfish(0, 0, 0.95, -14)),
        litThing("shell", [430, 1060], shell(0, 0, 0.9, 16)),
        ...lifeguard,
        ...corner("left", -4, 1),
        ...corner("right", 724, -1),
      ],
    },
  ],
};
