import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { lateImports } from "../../../../src/core/lateImports";
import { SceneItemComponent } from "../../../../src/ecs/components/game";
import { effectClasses } from "../../../../src/rules/language/effectClasses";
import { event, leaveRun, thing } from "../run";
import { mockRandom, startTestRun, type TestRun } from "./testRun";

let run: TestRun;
beforeEach(() => {
  run = startTestRun({ tables: { EventData: [event("Fire_Burnt")] } });
  lateImports.GameHelper = { KeyboardCarried: () => false } as never;
});
afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

/** Items in the store, in the safe box, and newly gained ones, and the items that the event lists. */
const state = () => ({
  store: run.stored(),
  safe: run.main.safeBox.map(({ id }) => id).join(" "),
  waits: run.main.newItem.join(" "),
  told: `+${run.currentEvent.addItemIDList.join(" ")} -${run.currentEvent.lostItemIDList.join(" ")}`,
});

describe("items of the camp", () => {
  const store = ["Can", "Water", "Can"];
  test.each([
    ["Ware(Can-1)", { store: "Can Water", safe: "Can", told: "+ -Can" }],
    ["Ware(Can-5)", { store: "Water", safe: "Can", told: "+ -Can Can" }],
    ["Bag(Can-5)", { store: "Water", safe: "", told: "+ -Can Can Can" }],
    ["Bag(Tag_Drink-1)", { store: "Can Can", safe: "Can", told: "+ -Water" }],
    ["Bag(Wood-1)", { store: "Can Water Can", told: "+ -" }],
    ["Bag(Wood+2)", { store: "Can Water Can", waits: "Wood Wood", told: "+Wood Wood -" }],
    ["Bag(Wood+1.5);Ware(Wood+0);Ware(Wood+Rain)", { waits: "Wood Wood" }],
    ["Bag(Nothing+1);Ware(Nothing+1)", { waits: "", told: "+ -" }],
    // Items that are locked, or whose conditions don't hold, can't be found.
    ["Bag(Tag_Secret+1);Ware(Tag_Weather+1)", { waits: "" }],
    ["Bag(Tag_Drink+2);Ware(Tag_Medicine+1)", { waits: "Water Water Pills" }],
  ])("%s", (text, expected) => {
    run.setStore(...store);
    run.main.safeBox = [thing("Can")];
    run.runText(text);
    expect(state()).toMatchObject(expected);
  });

  test("an artifact can only be held once: the store adds nothing in its place, other effects add a can", () => {
    const warn = vi.spyOn(console, "warn");
    run.runText("Ware(Lamp+2)");
    expect(state().waits).toBe("Lamp Lamp");
    run.main.newItem = [];
    run.setStore("Lamp");
    run.runText("Ware(Lamp+1);Ware(Tag_Artifact+1);ManBag(Tag_Artifact+1);Bag(Tag_Artifact+3)");
    expect([state().waits, run.limei.bag]).toEqual(["", []]);
    run.runText("Bag(Lamp+1);ManBag(Lamp+1)");
    expect([state().waits, run.limei.bag]).toEqual(["Can", ["Can"]]);
    const warnings = warn.mock.calls.map(([text]) => text);
    expect(warnings).toEqual(
      expect.arrayContaining(["Lamp数量已到达上限", "无法获得更多的神器", "Lamp神器数量已到达上限"]),
    );
  });

  test("occupied items can't be removed", () => {
    run.setStore("Can", "Can");
    run.main.safeBox = [thing("Can")];
    run.runText("Occupy(Can-2);Bag(Can-1)");
    expect(state()).toMatchObject({ store: "Can Can", safe: "" });
    run.runText("Occupy(Tag_Food+1);Ware(Can-2)");
    expect(state().store).toBe("Can");
  });

  test("an item can turn into another one", () => {
    run.setStore("Water", "Can", "Can");
    run.runText("Item(ID=Wood);Item(id=Lamp);Item(ID)", "Can");
    expect(run.stored()).toBe("Water Wood Can");
  });
});

describe("items that a survivor carries", () => {
  test.each([
    ["ManBag(Can-1)", "Can Axe", "+ -Can"],
    ["ManBag(Tag_Food-Random(2,3))", "Axe", "+ -Can Can"],
    ["ManBag(Bobo,Can-1)", "Can Axe Can", "+ -"],
    ["ManBag(Nobody,Can+1)", "Can Axe Can", "+ -"],
    ["ManBag(Water+2)", "Can Axe Can Water Water", "+Water Water -"],
    ["ManBag(Limei,Tag_Item+1)", "Can Axe Can KeyBoard", "+KeyBoard -"],
  ])("%s", (text, bag, diaryText) => {
    run.setStore("Lamp");
    run.limei.bag = ["Can", "Axe", "Can"];
    mockRandom(0.9);
    run.runText(text);
    expect([run.limei.bag.join(" "), state().told]).toEqual([bag, diaryText]);
  });

  test("the gamer finds his keyboard first", () => {
    run.limei.id = "Linke";
    mockRandom(0);
    run.runText("ManBag(Tag_Item+1)", "Linke");
    expect(run.limei.bag).toEqual(["KeyBoard"]);
  });

  // The axe has a strength of 3.
  test.each([
    [2.4, 0.1],
    [2.5, 0.2],
    [2.7, 0.2],
    [3, 0.3],
    [3.1, 0.5],
    [3.5, 0.75],
  ])("an axe used for work of %s breaks %s times", (work, often) => {
    for (const [draw, left] of [
      [often, ["Axe"]],
      [often - 0.01, []],
    ] as const) {
      run.limei.bag = ["Axe"];
      mockRandom(draw);
      run.runText(`ManBag(MainWeapon@${work})`);
      expect(run.limei.bag).toEqual(left);
    }
    expect(state().told).toBe("+ -Axe");
  });

  test("feed him, and the camp keeps its own", () => {
    run.setStore("Can");
    run.limei.bag = ["Can", "Wood", "Water"];
    run.runText("ManBag(Tag_Food@1);ManBag(Tag_Drink@1);ManBag(Wood@1)");
    expect(run.limei).toMatchObject({ FullLevel: 9, WaterLevel: 9, bag: ["Wood"] });
    expect(state()).toMatchObject({ store: "Can", told: "+ -Can Water" });
  });

  test("are stored where they fit, and wait if there is no room", () => {
    run.setStore("Can");
    run.main.ware.cellMap = "1110000".padEnd(28, "0");
    Object.assign(run.limei, { bag: ["Shovel", "Axe", "Nothing"] });
    Object.assign(run.bobo, { bag: ["Can"], isOutside: 1 });
    run.runText("UnpackBags()");
    expect(run.main.ware.items[1]).toMatchObject({ id: "Shovel", posX: 1, posY: 0, width: 2, height: 1 });
    expect([state().waits, run.limei.bag, run.bobo.bag]).toEqual(["Axe", [], ["Can"]]);
  });
});

test("texts about items are checked without running them", () => {
  const check = (name: string) => (text: string) => effectClasses.get(name)?.Check?.(text);
  expect(["Can+1", "Tag_Food-2", "Tag_Nothing-2", "Cans+1", "Can", "Can+x"].map(check("Bag"))).toEqual([
    ...[true, true, false],
    ...[false, false, false],
  ]);
  expect(["MainWeapon@2.5", "Tag_Food@1", "Hammer@1"].map(check("ManBag"))).toEqual([true, true, false]);
});

test("items at home and in the safe box are removed from the end", () => {
  const { spoils } = run.user.GetData();
  spoils?.push(thing("Wood", 2), thing("Can", 1), thing("Wood", 4));
  run.runText("Spoils(Wood-5,0)");
  expect([spoils, run.user.Save.mock.calls.length]).toEqual([[thing("Wood", 1), thing("Can", 1)], 0]);
  run.runText("Spoils(Can-1)");
  expect([spoils, run.user.Save.mock.calls.length]).toEqual([[thing("Wood", 1)], 1]);
  run.main.safeBox = [thing("Can", 3)];
  run.runText("SafeBox(Can-2);SafeBox(Can+2)");
  expect(run.main.safeBox).toEqual([thing("Can", 1)]);
});

test("items that lie about the island", () => {
  run.runText("SceneCollections(Wood+2);SceneCollections(Tag_Artifact+3);SceneCollections(Tag_Weather+1)");
  expect(run.main.sceneCollection).toEqual(["Wood+2", "Lamp+1"]);
  run.runText("SceneCollections(Clear);SceneCollections(Wood+0)");
  expect(run.main.sceneCollection).toEqual([]);
});

test("the scene updates its items when it is told to", () => {
  const item = run.world.CreatEntity().AddComponent(SceneItemComponent);
  run.runText("RefreshConditionalShow()");
  expect(item?.fresh).toBe(true);
});

test("burning an item warms, is counted, and adds an event", () => {
  run.setStore("Wood", "Wood", "Can");
  run.main.chooseUseItem = "Wood";
  run.runText("Burn()", "Main");
  run.runText("Burn(Wood,0);Burn(Can);Burn(Can);Burn(Nothing);Burn()", "Main"); // there is only one can
  expect([run.stored(), run.main.sp.Fire, run.main.chooseUseItem]).toEqual(["Wood", 6, ""]);
  expect(run.main.statInGame).toEqual({ Burn_Wood: { Story: 2 }, Burn_Can: { Story: 1 } });
  expect(run.queue()).toBe("Fire_Burnt Fire_Burnt Fire_Burnt");
});
