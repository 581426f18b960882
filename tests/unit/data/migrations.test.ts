import { beforeEach, expect, test } from "vitest";
import { NumConvert } from "../../../src/core/numbers/NumConvert";
import { UserDataAdapter } from "../../../src/data/save/UserDataAdapter";
import { UserDataMgr } from "../../../src/data/save/UserDataMgr";
import { startGame } from "./game";

let game: ReturnType<typeof startGame>;
beforeEach(() => {
  game = startGame();
  game.user.LoadLocalSave();
});

const can = { id: "Can", count: 2, posX: 0, posY: 0, width: 1, height: 1, state: 1 };
const worth = { coin: 1500, diamond: 0, energy: 12, unlockWareSlot: 16 };
const encoded = () =>
  Object.fromEntries(Object.entries(worth).map(([name, value]) => [name, NumConvert.Encode_Num(value)]));

/** Changes of each version's save format, as far as they concern the test. */
const old: Record<number, () => object> = {
  0: () => ({
    ...worth,
    mapData: { nowMap: "Map1", MaxMap: 1, WinLevelCount: ["Map0"], MapReward: [], nowIndex: 1 },
    unlockHeroList: ["Chuichui", "Chuck"],
    spoils: [can],
    safeBox: [{ ...can, id: "Shell" }],
    globalStat: { GameOver: { End_Staff: 3 } },
  }),
  2: () => ({ today: {} }),
  3: () => {
    const data = encoded() as never;
    return { ...(data as object), sign: UserDataMgr.GenSign(data) };
  },
  4: () => ({ instituteData: { buffList: [] } }),
  6: () => ({ globalResearchList: [], unlockBuffList: ["Hunger_1"] }),
  7: () => ({ isGetServceData: false }),
};
const savedBy = (version: number) =>
  Array.from({ length: version + 1 }, (_, i) => old[i]?.()).reduce(
    (data, more) => Object.assign(data as object, more),
    { dataVersion: version },
  ) as object;

test.each([0, 1, 2, 3, 4, 5, 6, 7])("a save of version %i is converted without losses", (version) => {
  const { user } = game;
  user.LoadUserData(JSON.stringify(savedBy(version)));
  const { coin, diamond, energy, unlockWareSlot } = user;
  expect({ coin, diamond, energy, unlockWareSlot }).toEqual(worth);
  expect(user.GetData()).toMatchObject({
    dataVersion: 8,
    unlockHeroList: ["Chuichui", "Chuck"],
    spoils: [can],
    safeBox: [{ id: "Shell" }],
    mapData: { MaxMap: 1 },
    globalStat: { GameOver: { End_Staff: 3 } },
    // Fields of later versions have their default values.
    instituteData: { posList: [{ pos: 1, isUnlock: true }] },
    unlockBuffList: version < 6 ? [] : ["Hunger_1"],
    globalResearchList: version < 6 ? [{ buffId: "Hunger_1", btnType: 1 }] : [],
    isGetServceData: version < 7,
    registerTime: 0,
    talentData: { lv: 1 },
  });
});

test("a save from before the chapters is replaced by a new one", () => {
  const { user } = game;
  user.LoadUserData('{"dataVersion":0,"coin":99}');
  expect([user.energy, user.unlockWareSlot, user.coin, user.GetData().unlockHeroList.length]).toEqual([
    30, 12, 0, 4,
  ]);
});

test("a save with a negative version is converted, too", () => {
  expect(UserDataAdapter.AdaptData({ dataVersion: -1e20, mapData: {} }, 8)).toMatchObject({ dataVersion: 8 });
});

test("a save with the current version, or without a version, isn't changed", () => {
  for (const data of [{ dataVersion: 8 }, { coin: 5 }]) {
    const before = { ...data };
    expect(UserDataAdapter.AdaptData(data, 8)).toBe(data);
    expect(data).toEqual(before);
  }
});

test("LoadUserData throws for unreadable texts, and keeps the current save", () => {
  const { user } = game;
  user.coin = 70;
  const before = user.GetData();
  for (const text of [
    "",
    "{",
    "nonsense",
    "[{}]",
    '{"coin":5}',
    '{"dataVersion":2,"mapData":{},"coin":1e30}',
  ])
    expect(() => user.LoadUserData(text), text).toThrow();
  expect([user.GetData() === before, user.coin]).toEqual([true, 70]);
});
