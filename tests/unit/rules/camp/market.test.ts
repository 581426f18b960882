import { expect, test, vi } from "vitest";
import { engine } from "../../../../src/engine/Engine";
import { Market } from "../../../../src/rules/camp/Market";
import { linesOf, OrderBook } from "../../../../src/rules/camp/OrderBook";
import { GridItem } from "../../../../src/rules/grid/GridItem";
import { thing } from "../run";
import { openCamp } from "./camp";

const item = (id: string, price: number) => Object.assign(new GridItem(id, 0, 0, 1, 1, 1, 1), { price });

function openMarket(level: number) {
  const game = openCamp();
  game.data().research.BlackMarket = level;
  let offered: readonly string[] = [];
  let drawn = 0;
  const market = new Market(
    () => game.controls.now,
    (ids) => {
      offered = ids;
      return ids[drawn++ % 5];
    },
  );
  return { ...game, market, offered: () => offered };
}

test.each([
  [1, 8, 1],
  [3, 12, 2],
  [6, 16, 4],
])(
  "at level %d the market has %d goods of quality %d at most, and new ones after each delivery",
  (level, count, best) => {
    const { market, offered, tables, wait } = openMarket(level);
    expect([market.finishWhenDue(), market.goods.length]).toEqual([true, count]);
    const qualities = offered().map((id) => tables.item.GetByKey(id)?.Quality ?? 0);
    expect([Math.min(...qualities), Math.max(...qualities)]).toEqual([1, best]);
    const before = market.goods;
    wait(899);
    expect([market.finishWhenDue(), market.secondsLeft]).toEqual([false, 1]);
    wait(1);
    expect(market.finishWhenDue()).toBe(true);
    expect(market.goods).not.toEqual(before);
  },
);

test("an upgraded market has more and better goods at once", () => {
  const { market, camp, data, controls } = openMarket(2);
  expect([market.finishWhenDue(), market.finishWhenDue()]).toEqual([true, false]);
  Object.assign(data().research, { BlackMarket_Upgrade: 1, BlackMarket_2_Time: controls.now });
  expect(camp.facility("BlackMarket").finishWhenDue()).toBe(true);
  expect([market.finishWhenDue(), market.goods.length]).toEqual([true, 12]);
});

test("returning an item over the counter cancels the deal, in both directions", () => {
  const book = new OrderBook();
  const [axe, can, other] = [item("Axe", 30), item("Can", 7), item("Can", 7)];
  book.take(axe);
  book.give(can);
  book.give(other);
  expect(book).toMatchObject({ buy: 30, sell: 14, change: -16 });
  expect(linesOf(book.sold)).toEqual([{ id: "Can", price: 7, count: 2 }]);
  book.give(axe);
  book.take(can);
  expect([book.buy, book.sell, axe.state, can.state, other.state]).toEqual([0, 7, 1, 1, 3]);
  book.take(other);
  expect(book.isEmpty).toBe(true);
});

test("an order is settled completely or not at all, even if the game is closed meanwhile", () => {
  const { market, user, data } = openMarket(1);
  market.finishWhenDue();
  const [good] = market.goods;
  const equal = () => market.goods.filter((id) => id === good).length;
  const count = equal();
  data().spoils = [thing("Shell", 1)];
  const order = { bought: [{ id: good, price: 30 }], change: -20 };
  user.coin = 19;
  expect([market.settle(order, [thing(good, 1)]), user.coin, data().spoils[0].id, equal()]).toEqual([
    false,
    19,
    "Shell",
    count,
  ]);

  user.coin = 20;
  user.ForceSave();
  const written: unknown[] = [];
  const { set } = engine.storage;
  vi.spyOn(engine.storage, "set").mockImplementation((key, text) => {
    const save = user.DecodeUserData(text) as { coin: string; spoils: { id: string }[] };
    written.push([save.coin, save.spoils.map(({ id }) => id)]);
    set.call(engine.storage, key, text);
  });
  expect(market.settle(order, [thing(good, 1)])).toBe(true);
  user.ForceSave();
  expect(new Set(written.map((save) => JSON.stringify(save))).size).toBe(1);
  expect([user.coin, data().spoils[0].id, equal()]).toEqual([0, good, count - 1]);
});
