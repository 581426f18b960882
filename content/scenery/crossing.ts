/** Passage scene before a run's first day: the raft, which fills up with the invited survivors. */
import { ahead, bell, bowWave, pennant, raft, seats, wake } from "../art/crossing";
import { at, box, clipped, line } from "../art/shapes";
import { goat } from "../people/goat";
import { ORIGIN } from "../scenes/prefab";
import { drift, glow, type Place, sway, type Thing } from "./place";

/** Place of the raft's deck, high enough to leave room for the choices below it. */
const RAFT: [x: number, y: number] = [360, 700];

const wavePlaces = [
  [50, 556, 0],
  [300, 530, 0.4],
  [560, 582, 0.7],
  [660, 530, 0.2],
  [180, 610, 0.55],
  [470, 606, 0.1],
  [60, 850, 0.3],
  [600, 880, 0.8],
  [330, 940, 0.6],
  [140, 1030, 0.15],
  [520, 1080, 0.45],
  [260, 1170, 0.7],
].map(
  ([x, y, start], i): Thing => ({
    name: `wake${i}`,
    at: [x, y],
    picture: () => wake,
    moves: { y: drift(-10, 26, 5, start), alpha: glow(1, 5, start), sizeX: 0.5 + (y - 500) / 700 },
  }),
);

/** 羊主管, who checks the tickets. */
const conductor: Thing[] = [
  { name: "conductor", on: "raft", at: [4, -58], moves: { sizeX: 0.84, sizeY: 0.84 } },
  ...goat.things.map(({ only, ...thing }): Thing => {
    const [name, on] = [`goat ${thing.name}`, thing.on ? `goat ${thing.on}` : "conductor"];
    const isIdle = !only || only.includes("Idle");
    return isIdle ? { ...thing, name, on } : { name, on, at: thing.at };
  }),
];

/** A picture of the raft in two halves, because the whole one is too wide for an atlas page. */
const halves = (name: string, picture: string) =>
  [-170, 170].map(
    (x, i): Thing => ({
      name: `${name}${i}`,
      on: "raft",
      at: [x, 0],
      picture: () => clipped(box(i ? -170 : -180, -240, 351, 380), at(-x, 0, 1, 0, picture)),
    }),
  );

const things: Thing[] = [
  ...wavePlaces,
  {
    name: "gull",
    at: [0, 206],
    picture: () => line("M-18 0q10 -12 18 -2q8 -10 18 2", 5, "#ffffff"),
    moves: { x: drift(-90, 810, 26, 0.3), y: sway(12, 5) },
  },
  { name: "raft", at: RAFT, moves: { y: sway(5, 4.4), turn: sway(0.7, 6.2) } },
  ...halves("behind", raft.behind),
  { name: "pennant", on: "raft", at: [-268, -224], picture: () => pennant, moves: { turn: sway(8, 1.7) } },
  { name: "bell", on: "raft", at: [270, -116], picture: () => bell, moves: { turn: sway(12, 2.2) } },
  ...conductor,
  ...halves("places", raft.places),
  ...halves("before", raft.before),
  ...[-1, 1].map(
    (side): Thing => ({
      name: `bow${side}`,
      at: [RAFT[0] + side * 165, RAFT[1] + 92],
      picture: () => at(-side * 165, 0, 1, 0, bowWave(side)),
      moves: { sizeY: sway(0.12, 2.6, 0, 1), y: sway(2, 2.6) },
    }),
  ),
  // Places of the invited survivors
  ...seats.map(([x, y], i): Thing => ({ name: `seat${i + 1}`, on: "raft", at: [x, y] })),
];

export const crossing: Place = {
  name: "Crossing",
  hours: ["Day"],
  backdrop: () => ahead,
  groups: [{ name: "Crossing", at: ORIGIN, depth: 0, things }],
};
