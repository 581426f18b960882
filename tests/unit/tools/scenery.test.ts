/** Tests the moving things of places: repeated movements without jumps, and their skeletons. */
import { describe, expect, test } from "vitest";
import { circle } from "../../../content/art/shapes";
import { beach } from "../../../content/scenery/beach";
import { drift, type Group, type Round, round, sway, type Thing } from "../../../content/scenery/place";
import { createTrack, valueAt } from "../../../src/engine/skeleton/Clip";
import { sceneSkeleton } from "../../../tools/content/scenery";

const valueIn = ({ keys }: Round, seconds: number) => valueAt(createTrack(0, keys), seconds);

describe("a repeated movement", () => {
  const points: [number, number][] = [
    [0, 0],
    [0.25, 8],
    [1, 2],
  ];
  test.each([0.1, 0.25, 0.7, 1.6, -0.3])("that starts at %d goes through the same values", (start) => {
    const [from, shifted] = [round(4, points), round(4, points, start)];
    for (const seconds of [0, 0.55, 1.7, 2.9, 3.95])
      expect(valueIn(shifted, seconds)).toBeCloseTo(valueIn(from, (seconds + start * 4 + 8) % 4), 5);
    expect(shifted.keys.at(-1)?.[0]).toBe(4);
  });
});

/** The moments at which a value jumps, with the values before and after. */
function jumps({ every, keys }: Round) {
  const steps = keys
    .slice(1)
    .map(([at, value], i) => ({ at, from: keys[i][1], to: value, took: at - keys[i][0] }));
  const again = { at: every, from: keys[keys.length - 1][1], to: keys[0][1], took: 0 };
  return [...steps, again].filter(({ from, to, took }) => took === 0 && Math.abs(from - to) > 0.01);
}

test("nothing on the beach jumps visibly when its movement repeats", () => {
  const screen: Record<string, [least: number, most: number]> = { x: [-80, 780], y: [-205, 1485] };
  const seen: string[] = [];
  for (const { name, moves = {} } of beach.groups.flatMap(({ things }): Thing[] => things)) {
    const { alpha = 1 } = moves;
    const strength = (at: number) =>
      typeof alpha === "number" ? alpha : valueIn(alpha, (at + alpha.every) % alpha.every);
    for (const [move, how] of Object.entries(moves)) {
      if (typeof how === "number") continue;
      const [least, most] = screen[move] ?? [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];
      for (const { at, from, to } of jumps(how)) {
        const inside = [from, to].some((value) => value > least && value < most);
        if (inside && Math.max(strength(at), strength(at - 0.001)) > 0.01)
          seen.push(`${name}: ${move} at ${at} s`);
      }
    }
  }
  expect(seen).toEqual([]);
});

test("a group becomes a skeleton with a clip for each hour", async () => {
  const dot = (colour: string) => circle(0, 0, 5, colour);
  const group: Group = {
    name: "Pond",
    at: [100, 50],
    depth: 0,
    things: [
      {
        name: "lily",
        on: "leaf",
        at: [3, -4],
        picture: (hour) => dot(hour === "Day" ? "#ffffff" : "#8888cc"),
      },
      { name: "leaf", at: [120, 60], picture: () => dot("#44aa44"), moves: { y: sway(2, 3), sizeX: 2 } },
      {
        name: "moon",
        at: [0, 0],
        only: ["Night"],
        light: true,
        picture: () => dot("#ffffff"),
        moves: { x: drift(0, 9, 3), alpha: 0.5 },
      },
    ],
  };
  const { file } = await sceneSkeleton(group, ["Day", "Night"]);
  expect(file.joints).toEqual([
    { name: "picture", x: -100, y: -50 },
    { name: "leaf", parent: "picture", x: 120, y: 60 },
    { name: "lily", parent: "leaf", x: 3, y: -4 },
    { name: "moon", parent: "picture", x: 0, y: 0 },
  ]);
  expect(file.slots.map(({ name, light }) => [name, light])).toEqual([
    ["lily", undefined],
    ["leaf", undefined],
    ["moon", true],
  ]);
  const { Day, Night } = file.clips;
  expect(Object.keys(Day.show)).toEqual(["lily", "leaf"]);
  expect(Night.show.moon).toBe(Day.show.lily); // equal pictures are kept once
  expect(Night.show.leaf).toBe(Day.show.leaf);
  expect(Night.show.lily).not.toBe(Day.show.lily);
  const movedAt = (hour: typeof Day) => hour.with?.flatMap((clip) => Object.keys(file.clips[clip].joints));
  expect(movedAt(Day)).toEqual(["leaf", "leaf"]);
  expect(movedAt(Night)).toEqual(["leaf", "leaf", "moon"]);

  const lost = { ...group, things: [{ ...group.things[0], on: "log" }] };
  await expect(sceneSkeleton(lost, ["Day"])).rejects.toThrow('lily: hangs on "log", which isn\'t there');
});
