import { expect, test, vi } from "vitest";
import type { Facility } from "../../../../src/rules/camp/Facility";
import { Guides } from "../../../../src/rules/Guides";
import { openCamp } from "./camp";

const step = (type: string, level: number, Cost: string[], Time = 15) => ({
  ID: `${type}_${level}`,
  Enable: true,
  Conditions: `Research(${type}=${level})`,
  Cost: Cost as `${string}*${number}`[],
  Time,
});
const needsOf = (facility: Facility) =>
  facility.needs.map(({ id, given, count }) => `${id} ${given}/${count}`);

test("an upgrade takes items bit by bit and coins at once, and raises the level when its time is over", () => {
  const { camp, user, data, wait, setItems, things, restart } = openCamp([
    step("SafeBox", 1, ["Wood*3", "Coin*500"]),
    step("SafeBox", 2, ["Coin*900"]),
  ]);
  data().research.SafeBox = 1;
  const box = camp.facility("SafeBox");
  setItems({ Wood: 5 });
  user.coin = 499;

  expect([box.give("Wood", 1), box.give("Wood", 9), box.give("Wood", 1), box.give("Rope", 1)]).toEqual([
    1, 2, 0, 0,
  ]);
  expect([needsOf(box), things()]).toEqual([["Wood 3/3"], { Wood: 2 }]);
  expect([box.lacks, box.begin(), user.coin]).toEqual([{ things: false, coins: true }, false, 499]);
  user.coin = 501;
  expect([box.begin(), box.begin(), user.coin, box.state]).toEqual([true, false, 1, "upgrade"]);

  restart();
  wait(15 * 60 - 1);
  expect([box.finishWhenDue(), box.level, box.secondsLeft]).toEqual([false, 1, 1]);
  wait(1);
  expect([camp.finishDue(camp.facilities).map(({ type }) => type), box.level, box.isRunning]).toEqual([
    ["SafeBox"],
    2,
    false,
  ]);
  expect([box.needs, box.coins, box.finishWhenDue()]).toEqual([[], 900, false]);
});

test.each([
  [900, 60],
  [16, 2],
  [15, 1],
  [0.5, 1],
  [0, 0],
  [-30, 0],
])(
  "%d seconds before the end, finishing the work costs %d diamonds; the price is never negative",
  (left, price) => {
    const { camp, user, data, controls } = openCamp([step("SafeBox", 1, []), step("SafeBox", 2, [])]);
    Object.assign(data().research, {
      SafeBox: 1,
      SafeBox_Upgrade: 1,
      SafeBox_1_Time: controls.now + left * 1000,
    });
    const box = camp.facility("SafeBox");
    expect(box.price).toBe(price);
    user.diamond = Math.max(0, price - 1);
    if (price) expect([box.finishNow(), user.diamond, box.level]).toEqual([false, price - 1, 1]);
    user.diamond = price;
    expect([box.finishNow(), box.finishNow(), user.diamond, box.level]).toEqual([true, false, 0, 2]);
  },
);

test("only the steps that the guide shows to new players are free, and only during the guide", () => {
  const { camp, user, data, setItems } = openCamp();
  Object.assign(data().research, { SpoilsWare: 1, SafeBox: 1, Workbench: 1 });
  const price = () => [camp.facility("SpoilsWare").coins, camp.facility("SafeBox").coins > 0];
  data().passGameTimes = 3;
  expect(price()).toEqual([6000, true]);
  user.AddSaveKey("ReivceTaskReward2", "true");
  expect(price()).toEqual([0, true]);
  const store = camp.facility("SpoilsWare");
  expect([store.begin(), store.price, store.finishNow(), store.level]).toEqual([true, 0, true, 2]);
  expect(store.coins).toBeGreaterThan(0);

  data().passGameTimes = 2;
  Guides.nowLeading = "UseWorkbench";
  setItems({ Wood: 4, Dingzi: 2 });
  const axe = camp.making("Formula_Axe");
  const prices = [0, 1].map(() => {
    axe?.begin();
    const price = axe?.price;
    axe?.finishWhenDue();
    data().formula.Formula_Axe = 2;
    axe?.collect();
    return price;
  });
  expect(prices).toEqual([0, 40]);
  Guides.nowLeading = null;
});

test("production takes its items once, waits to be collected, and is counted then", () => {
  const { camp, data, wait, setItems, things, restart } = openCamp();
  data().research.Workbench = 1;
  setItems({ Wood: 3, Dingzi: 1 });
  const axe = camp.makings[0];
  expect([axe.row.ID, axe.begin(), axe.begin(), things()]).toEqual(["Formula_Axe", true, false, { Wood: 1 }]);
  expect([axe.isAffordable, axe.collect()]).toEqual([false, false]);
  restart();
  wait(axe.row.Time * 30);
  expect([axe.share, axe.finishWhenDue()]).toEqual([0.5, false]);
  wait(axe.row.Time * 30);
  expect([axe.finishWhenDue(), axe.isDone, axe.begin()]).toEqual([true, true, false]);
  expect([axe.collect(), axe.collect(), axe.isDone]).toEqual([true, false, false]);
  expect(data().globalStat.MakeItem_Axe).toMatchObject({ Unknow: 1 });
});

test.each([
  [0.19, "Gun*1"],
  [0.2, "Battery*2"],
  [0.99, "Wood*3"],
])("the find of an errand is drawn when it ends: random number %d gives %s", (randomNumber, find) => {
  const { camp, controls, wait, setItems, things } = openCamp();
  vi.spyOn(Math, "random").mockReturnValue(0.5);
  setItems({ Shell: 6 });
  const [errand] = camp.errands;
  expect([errand.begin(), things(), errand.product]).toEqual([true, { Shell: 1 }, ""]);
  wait(900 * 60);
  controls.randomNumber = randomNumber;
  expect(camp.finishDue(camp.errands)).toHaveLength(1);
  expect([errand.isDone, errand.product, errand.begin()]).toEqual([true, find, false]);
  expect([errand.collect(), errand.isDone, errand.product]).toEqual([true, false, find]);
});

test("if the game is closed, the save holds both the payment and the result, or neither", () => {
  const { camp, user, data, setItems, things, restart } = openCamp([step("SafeBox", 1, ["Coin*500"])]);
  Object.assign(data().research, { SafeBox: 1, Workbench: 1 });
  setItems({ Wood: 2, Dingzi: 1 });
  user.coin = 600;
  restart();
  const pay = () => [camp.facility("SafeBox").begin(), camp.making("Formula_Axe")?.begin()];
  const seen = () => [
    user.coin,
    camp.facility("SafeBox").isRunning,
    things(),
    camp.making("Formula_Axe")?.isRunning,
  ];
  const before = [600, false, { Wood: 2, Dingzi: 1 }, false];
  const after = [100, true, {}, true];

  expect([pay(), seen()]).toEqual([[true, true], after]);
  user.LoadLocalSave(); // nothing has been saved yet
  expect([seen(), pay()]).toEqual([before, [true, true]]);
  restart();
  expect(seen()).toEqual(after);
});
