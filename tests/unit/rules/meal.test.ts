import { afterEach, expect, test, vi } from "vitest";
import { shortageOf } from "../../../src/rules/choices/ItemPick";
import { Meal } from "../../../src/rules/choices/Meal";
import { SaveRecordFactory } from "../../../src/rules/events/SaveRecordFactory";
import { theRun } from "../../../src/rules/run/now";
import { unwatched } from "../../../src/rules/run/RunWatcher";
import { camp, ware } from "./effects/camp";
import { answer, event, leaveRun } from "./run";

afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

const needs = (["WaterDeal", "FoodDeal"] as const).flatMap((id) => [
  event(id, { ChooseType: "用资源", Target: "人", Name: "", Info: "", Fun: "" }),
  answer("1_1", { Info: "", Fun: "Eat()", DayEndFun: "" }),
]);
/** The evening begins, with the neediest first. */
function evening(...things: string[]) {
  const run = camp({
    tables: {
      EventData: needs,
      ItemData: [
        ware("Water", "Drink", { Water: 6 }),
        ware("Pineapple", "Food/Fruits", { Food: 4, Water: 2 }),
        ware("Can", "Food", { Food: 6 }),
        ware("Mushroom", "Food", { Food: 4, E1: "Sp_Poison", E1F1: "0", E1F2: "1" }),
      ],
    },
  });
  run.store(...things);
  run.deal.events = [];
  run.deal.dailyEvents = ["WaterDeal", "FoodDeal"].flatMap((id) =>
    ["Limei", "Bobo"].map((who) => SaveRecordFactory.CreatInGameEventData(id, who)),
  );
  const asks = vi.fn();
  Object.assign(theRun().watcher, unwatched, { asks });
  run.deal.startDeal = true;
  theRun().dealEvents();
  const now = theRun().event;
  if (!now) throw new Error("Nobody is asked");
  return { ...run, asks, meal: new Meal(run.run, now) };
}
const laid = ({ portions }: Meal) => portions.map(({ event, id }) => `${event.target} ${id}`);

test("one question feeds all: drinks first, then fruit; nobody is served what makes ill, but he may have it", () => {
  const { meal, asks, limei, bobo, stored } = evening("Water", "Pineapple", "Can", "Mushroom");
  expect(laid(meal)).toEqual(["Limei Water", "Bobo Pineapple", "Limei Can", "Bobo "]);
  const [, , , last] = meal.portions;
  expect(meal.offeredTo(last).map(({ row }) => row.ID)).toEqual(["Mushroom"]);
  last.id = "Mushroom";
  meal.serve();
  theRun().dealEvents();
  expect([limei.WaterLevel, limei.FullLevel, bobo.WaterLevel, bobo.FullLevel]).toEqual([10, 10, 6, 12]);
  expect([stored(), asks.mock.calls.length, theRun().deal.startDeal]).toEqual(["", 1, false]);
});

test("who is to get nothing isn't asked again; without a drink the first question is for food", () => {
  const { meal, asks, stored } = evening("Water");
  for (const portion of meal.portions) portion.id = "";
  meal.serve();
  theRun().dealEvents();
  expect([stored(), asks.mock.calls.map(([{ id }]) => id)]).toEqual(["Water", ["WaterDeal", "FoodDeal"]]);

  const dry = evening("Can").meal;
  expect([dry.isReady, laid(dry)]).toEqual([false, ["Limei Can", "Bobo "]]);
});

test("who may go out is warned of what those who are here tomorrow evening won't find", () => {
  const { run, store, bobo } = camp({
    tables: {
      ItemData: [
        ware("Water", "Drink", { Water: 6 }),
        ware("Coconut", "Drink/Fruits", { Water: 6, Food: 3 }),
      ],
    },
  });
  store("Water");
  expect(shortageOf(run)).toBe("Dry");
  bobo.isOutside = 1;
  bobo.OutsideDay = 2;
  expect(shortageOf(run)).toBe("Hungry");
  bobo.OutsideDay = 1; // he is back by then
  expect(shortageOf(run)).toBe("Dry");
  run.main.newItem = ["Coconut"]; // there was no room for it today
  expect(shortageOf(run)).toBe(null);
});
