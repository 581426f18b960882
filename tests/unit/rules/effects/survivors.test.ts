import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { SpineSkinComponent } from "../../../../src/ecs/components/game";
import { effectClasses } from "../../../../src/rules/language/effectClasses";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { leaveRun } from "../run";
import { startTestRun, type TestRun, withSkeleton } from "./testRun";

let run: TestRun;
const buffs = [
  { ID: "BirdStomach", Enable: true, F1: 2, F2: 0 },
  { ID: "PlainEater", Enable: true, F1: 4, F2: 0 },
];
const maps = [
  { ID: "Map1_1", AreaID: "Seafront", Route: ["Map1_2"] },
  { ID: "Map1_2", AreaID: "Jungle", Route: [] },
];
beforeEach(() => {
  run = startTestRun({ tables: { BuffData: buffs, MapData: maps } });
  run.main.chapterID = "Map1";
});
afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

describe("changing survivors with Man", () => {
  test.each([
    ["Man(Hp-2)", { Hp: 3 }, { Hp: 5 }],
    ["Man(Bobo,Hp+2)", { Hp: 5 }, { Hp: 7 }],
    ["Man(Alive_All,Mood+1)", { Mood: 6 }, { Mood: 6 }],
    ["Man(InDoor_All,Mood=9)", { Mood: 9 }, { Mood: 5 }],
    ["Man(RandomIndoorChar2,Mood-1)", { Mood: 5 }, { Mood: 4 }],
    ["Man(RandomIndoorChar3,Mood-1)", { Mood: 5 }, { Mood: 5 }],
    ["Man(${Sp(Friend)},Mood-1)", { Mood: 5 }, { Mood: 4 }],
    ["Man(Mood+${Man(SPI)})", { Mood: 10 }, { Mood: 5 }],
    ["Man(Mood+${ManSp(NeverSet)})", { Mood: 5 }, { Mood: 5 }],
    // A "," inside a value doesn't separate a target.
    ["Man(Mood+Random(3,4))", { Mood: 8 }, { Mood: 5 }],
    ["Man(Mood=WeightRand([7,10]|[8,0]))", { Mood: 7 }, { Mood: 5 }],
    ["Man(ThirstInfo=Status_Dry)", { ThirstInfo: "Status_Dry" }, { ThirstInfo: "" }],
    // Values don't become negative. The resistance reduces the cold of the weather, but not the warmth of a fire.
    ["Man(Alive_All,FullLevel-9)", { FullLevel: 0 }, { FullLevel: 0 }],
    ["Man(coldLevel+4);Man(coldLevel-1)", { coldLevel: 2 }, { coldLevel: 0 }],
    ["Man(isSick+4)", { isSick: 3 }, { isSick: 0 }],
    ["Man(Limei,OutsideDest=Seafront)", { OutsideRoute: ["Seafront", "Map1_2"] }, { OutsideRoute: [] }],
    ["Man(OutsideDest=Nowhere)", { OutsideRoute: ["Nowhere"] }, { OutsideRoute: [] }],
    ["Man(outsideEventStep=2);Man(AddOutsideEvent)", { OutsideEvent: 2 }, { OutsideEvent: 0 }],
    // Computed values can't be changed, and the buff keeps the mood as it is.
    ["Man(Bobo,Death=Sick);Man(Bobo,MoodRatio=1);Man(Bobo,Reset=1)", { Mood: 5 }, { Mood: 5, isDead: 0 }],
    ["Man(Bobo,Hp=1)", { Hp: 5 }, { Hp: 1, Mood: 8 }],
  ])("%s", (text, limei, bobo) => {
    Object.assign(run.main.sp, {
      Friend: "Bobo",
      Global_WeatherResistance: 0.25,
      Global_SickResistance: 0.25,
    });
    run.currentEvent.indoorChar2Id = "Bobo";
    run.bobo.isOutside = 1;
    if (text.startsWith("Man(Bobo,")) Object.assign(run.bobo, { MaxMood: 8, sp: { Buff_Heartless: 1 } });
    run.runText(text);
    expect(run.limei).toMatchObject(limei);
    expect(run.bobo).toMatchObject(bobo);
  });

  test("is checked without running it", () => {
    const isRight = (text: string) => effectClasses.get("Man")?.Check?.(text);
    for (const text of [
      "Hp-1",
      "Limei,Energy+2",
      "InDoor_All,Mood=Random(1,3)",
      "Death=Sick",
      "ClearAdvEvent",
    ])
      expect([text, isRight(text)]).toEqual([text, true]);
    for (const text of ["Nobody,Hp-1", "Hpp-1", "Hp", "Hp+Random(1)"])
      expect([text, isRight(text)]).toEqual([text, false]);
  });
});

test("a buff changes a survivor's fields each time that it is set", () => {
  run.runText("ManSp(SadDays+2);ManSp(Bobo,SadDays-1);ManSp(Buff_BirdStomach=1);ManSp(Buff_Nothing=1)");
  expect([run.limei.sp.SadDays, run.bobo.sp.SadDays, run.limei.MaxFullLevel]).toEqual([2, -1, 8]);
  run.runText("ManSp(Buff_BirdStomach=0)");
  expect(run.limei.MaxFullLevel).toBe(6);
  run.runText("ManSp(Nobody,SadDays=1)");
  expect(run.calls.funList.at(-1)?.isOK).toBe(false);
});

test("a day costs more outside, and food above the maximum decreases slowly", () => {
  const costs = {
    WaterLevelCost: 1,
    FullLevelCost: 1,
    MoodCost: 1,
    AdvWaterLevelCost: 2,
    AdvFullLevelCost: 3,
  };
  Object.assign(run.limei, costs, { FullLevel: 15, Mood: 8, MaxMood: 5 });
  Object.assign(run.bobo, costs, { isAdventure: 1 });
  run.runText("DailyConsume()");
  run.runText("DailyConsume()", "Bobo");
  expect(run.limei).toMatchObject({ WaterLevel: 3, FullLevel: 12, Mood: 5 });
  expect(run.bobo).toMatchObject({ WaterLevel: 2, FullLevel: 1, Mood: 5 });
});

describe("eating", () => {
  test("removes the item from the camp and applies its values", () => {
    run.setStore("Can", "Mushroom", "Pills");
    run.limei.isSick = 3;
    run.main.chooseUseItem = "Can";
    run.runText("Eat()");
    expect([run.limei.FullLevel, run.limei.nowItem, run.main.chooseUseItem]).toEqual([9, "Can", ""]);
    run.runText("Eat(Mushroom);Eat(Pills);Eat(Nothing)");
    expect(run.limei).toMatchObject({ FullLevel: 10, isSick: 1, sp: { Poison: 2, Eat_Strange: 1 } });
    expect(run.stored()).toBe("");
    const eaten = { Eat_Can: { Story: 1 }, Eat_Mushroom: { Story: 1 }, Eat_Pills: { Story: 1 } };
    expect(run.main.statInGame).toEqual(eaten);
    expect(run.user.GetData().globalStat).toEqual(eaten);
  });

  test("as part of a story is counted, unlike other items that the story has taken", () => {
    run.setStore("Can", "Wood");
    run.bobo.bag = ["Water"];
    run.runText("Bag(Tag_Food-1);ManBag(Bobo,Tag_Drink-1);Bag(Wood-1);Eaten()", "Main");
    expect(run.main.statInGame).toEqual({ Eat_Can: { Story: 1 }, Eat_Water: { Story: 1 } });
  });

  test("does nothing if the item has been burnt meanwhile", () => {
    run.main.chooseUseItem = "Can";
    run.runText("Eat()");
    expect([run.limei.FullLevel, run.main.chooseUseItem, run.main.statInGame]).toEqual([4, "", {}]);
  });

  test("fills a plain eater by the same amount each time", () => {
    run.setStore("Can", "Water");
    run.limei.sp.Buff_PlainEater = 1;
    run.runText("Eat(Can);Eat(Water)");
    expect(run.limei).toMatchObject({ FullLevel: 8, WaterLevel: 9 });
  });
});

test("an outing has its days and events, and its items come home", () => {
  const luck = [0.99, 0.99, 0];
  Object.assign(run.bobo, { OutsideDayRange: [2, 5], OutSideEventRange: [3, 3], bag: ["Lamp"], luck });
  run.runText("GoAdventure(Bobo)");
  const away = {
    isOutside: 1,
    isAdventure: 1,
    OutsideDay: 4,
    OutsideEvent: 3,
    sp: { AdvTag: 1, WentOut: 1 },
  };
  expect(run.bobo).toMatchObject(away);
  expect(run.main.goOutMan).toBe("Bobo");

  Object.assign(run.bobo, { bag: ["Can", "Wood"], takeOutItemList: ["Can", "Water", "Can"] });
  run.runText("LoseTakenItems();ReturnBag()", "Bobo");
  expect(run.currentEvent).toMatchObject({
    addItemIDList: ["Can", "Can"],
    lostItemIDList: ["Can", "Water", "Can"],
  });
  expect([run.main.newItem, run.bobo.bag]).toEqual([["Can", "Wood"], []]);
});

test("a survivor who was there from the start isn't offered again", () => {
  run.runText("AddStartMan(Dandan)");
  expect(run.main).toMatchObject({ startMan: ["Dandan"], sp: { StartMan_Dandan: 1 } });
  expect(run.main.teamIds).toEqual(["Limei", "Bobo", "Dandan"]);
});

test("animation and skin show the condition of a survivor", () => {
  const { skeleton, plays } = withSkeleton("Limei");
  const skin = new SpineSkinComponent();
  RunHelper.GetMan("Limei")?.AddComponentAdv(SpineSkinComponent, skin);
  const look = (state: object) => {
    Object.assign(run.limei, state);
    run.runText("RefreshManLook()");
    return [plays.mock.lastCall?.[0], skin.Skins[0], skeleton.render].join(" ");
  };
  expect(look({ WaterLevelCost: 1, FullLevelCost: 1 })).toBe("Idle default true");
  expect(look({ coldLevel: 10 })).toBe("Idle_Cold default true");
  expect(look({ FullLevel: 1 })).toBe("Idle_Hungry default true");
  expect(look({ WaterLevel: 1 })).toBe("Idle_Thirsty default true");
  expect(look({ isSick: 1, isCrazy: 1 })).toBe("Idle_Crazy sick true");
  expect(look({ isDead: 1, isOutside: 1 })).toBe("Idle_Dead sick false");
  run.runText("SetManLook()", "Nobody");
  expect(run.calls.funList.at(-1)?.isOK).toBe(false);
});
