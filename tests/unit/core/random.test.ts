import { afterEach, expect, test, vi } from "vitest";
import { StringHash } from "../../../src/core/crypto/StringHash";
import { lateImports } from "../../../src/core/lateImports";
import { RandomPick } from "../../../src/core/random/RandomPick";
import { SeededRandom } from "../../../src/core/random/SeededRandom";
import { WeightedRandomTable } from "../../../src/core/random/WeightedRandomTable";

Object.assign(lateImports, { GameCore: { Random: () => Math.random() } });
afterEach(() => vi.restoreAllMocks());

test.each([
  { seed: 0, numbers: [0.322845458984375, 0.580596923828125, 0.218536376953125] },
  { seed: 12345, numbers: [0.8402184322476387, 0.38103761803358793, 0.22967282822355628] },
  {
    seed: StringHash.Get("2023/01/05"),
    numbers: [0.07976680435240269, 0.019332543946802616, 0.0363653632812202],
  },
])("the seed $seed always gives the same numbers", ({ seed, numbers }) => {
  const random = new SeededRandom();
  for (let round = 0; round < 2; round++) {
    random.SetSeed(seed);
    expect(numbers.map(() => random.Random())).toEqual(numbers);
  }
});

test.each([
  { roll: 0, id: "a", data: 1 },
  { roll: 0.24, id: "a", data: 1 },
  { roll: 0.25, id: "b", data: null },
  { roll: 1, id: "b", data: null },
])("from the weights 1, 0 and 3 the random number $roll draws $id", ({ roll, id, data }) => {
  vi.spyOn(Math, "random").mockReturnValue(roll);
  const table = new WeightedRandomTable<number>();
  table.AddWeightItem("a", 1, 1);
  table.AddWeightItem("never", 0, 2);
  table.AddWeightItem("b", 3);
  expect([table.RandomItem(), table.RandomItemData()]).toEqual(["", null]);
  table.Calculate();
  expect([table.RandomItem(), table.RandomItemData()]).toEqual([id, data]);
});

test("RandomGetAndClear gives each element once, and undefined for an empty list", () => {
  const left = ["a", "b", "c", "d"];
  const taken = [1, 2, 3, 4, 5].map(() => RandomPick.RandomGetAndClear(left));
  expect(taken.slice(0, 4).sort()).toEqual(["a", "b", "c", "d"]);
  expect([taken[4], RandomPick.RandomGet(left), RandomPick.RandomObjectValue({})]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
