import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { SaveRecordFactory } from "../../../../src/rules/events/SaveRecordFactory";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { answer, event, hero, leaveRun } from "../run";
import { type Camp, camp, chance } from "./camp";

const planets = ["Planet_0", "Planet_1", "Planet_2"].map((ID, i) => ({ ID, Enable: i > 0 }));
const areas = ["Seafront", "Jungle"].map((AreaID, i) => ({ ID: `Map102_${i + 1}`, AreaID, Enable: true }));
const task = (ID: string, Weight = 0, more = {}) => ({
  ...{ ID, Weight, Enable: true, Type: "Daily" as const, ShowConditions: "" },
  ...more,
});
const tables = {
  EventData: [
    ...["AutomaticReclaimer_2", "AutomaticReclaimer_3", "BurnChosenItem_2"].map((id) => event(`Qiyu_${id}`)),
    event("Wallet", { Type: "探险", Target: "人", DayEndFun: "Man(Mood+1)" }),
    answer("1_1", { Fun: "Sp(Twice+1)", DayEndFun: "Man(Mood+10)" }),
  ],
  MapData: [...planets, ...areas],
  TaskData: [task("A"), task("B"), task("C"), task("Off", 9, { ShowConditions: "Sp(Day>9)" })],
  DailyChallengeData: ["RegionalSurvey", "SearchRescue"].map((Type) => ({ ID: Type, Type, Enable: true })),
};

let here: Camp;
beforeEach(() => {
  here = camp({ tables });
});
afterEach(() => {
  vi.restoreAllMocks();
  RunHelper.chapterID = "Map1";
  leaveRun();
});

describe("things of the camp", () => {
  const state = () => [here.stored(), here.main.newItem.join(" "), here.queue()];
  test.each([
    ["CanEndorsements", "Can Water", "Can", ""],
    ["MidasTouch", "", "GoldOre GoldOre GoldOre", ""],
    ["AutomaticReclaimer", "Can Mushroom", "", "Qiyu_AutomaticReclaimer_2"],
    ["BurnChosenItem", "Can Mushroom", "", "Qiyu_BurnChosenItem_2"],
    ["PlantItem);Sp(PlantedCount=2);CustomEvent(HarvestItem", "Can Mushroom", "Water Water", ""],
    ["ItemCopier);Bag(Water-1);CustomEvent(ItemCopier_Success", "Can Water Mushroom", "Water", ""],
    ["ItemCopier);CustomEvent(ItemCopier_Fail", "Can Mushroom", "", ""],
    ["ItemCopier_Success);CustomEvent(HarvestItem", "Can Water Mushroom", "", ""],
    ["Nothing", "Can Water Mushroom", "", ""],
  ])("%s", (action, store, waits, queue) => {
    here.store("Can", "Water", "Mushroom");
    here.main.chooseUseItem = "Water";
    here.does(`CustomEvent(${action})`, "");
    expect(state()).toEqual([store, waits, queue]);
  });

  test("without a choice the reclaimer has its own event, and the fire none", () => {
    here.does("CustomEvent(AutomaticReclaimer);CustomEvent(BurnChosenItem)", "");
    expect(here.queue()).toBe("Qiyu_AutomaticReclaimer_3");
  });

  test("only cans are left, in order", () => {
    here.store("Can", "Axe", "Can", "Water");
    here.does("CustomEvent(OnlyCans)");
    expect(here.main.ware.items).toMatchObject([
      { id: "Can", posX: 0, posY: 0 },
      { id: "Can", posX: 1, posY: 0 },
    ]);
    expect(here.now.lostItemIDList).toEqual(["Axe", "Water"]);
  });
});

describe("the ship", () => {
  test("flies to planets that it hasn't passed, and home when the way is over", () => {
    chance(0);
    const next = (days: number) => {
      here.does(`Sp(Space_RemainFlyDays=${days});Sp(NextPlanetDay=4);CustomEvent(Space_ChoosePlanet)`);
      const { Space_NextPlanet, Space_NextPlanetFlyDays, Space_HasPassPlanets } = here.main.sp;
      return [Space_NextPlanet, Space_NextPlanetFlyDays, (Space_HasPassPlanets as string[]).length];
    };
    expect([next(30), next(30), next(30), next(8)]).toEqual([
      ["Planet_1", 4, 1],
      ["Planet_2", 4, 2],
      ["Planet_1", 4, 3],
      ["Planet_0", 8, 4],
    ]);
  });

  test("makes and takes apart, a day at a time", () => {
    const slot = { hasItem: true, workState: 0, modeInd: 1, data: {} };
    const make = [
      { ...slot, id: "Can", day: 1, pos: 0 },
      { ...slot, id: "Axe", day: 3, pos: 1 },
    ];
    const recycle = [
      { ...slot, id: "Wood", day: 1, pos: 0 },
      { ...slot, id: "Wood", day: 1, pos: 2 }, // not its place
    ];
    Object.assign(here.main.sp, {
      Space_UnlockMakeSlots: JSON.stringify(make),
      Space_UnlockRecoSlots: recycle,
      Space_Ship_RecoMatRatio: 1.1,
    });
    here.does(
      "CustomEvent(Space_MakeAndReco_Update);CustomEvent(Space_MakeInfo);CustomEvent(Space_RecoInfo)",
    );
    expect(here.main.sp).toMatchObject({
      Space_MakeFinishItemList: ["Can"],
      Space_RecoFinishItemCount: 1,
      Space_UnlockMakeSlots: [{ id: "", day: 0, hasItem: false, modeInd: 0 }, { day: 2 }],
      Space_UnlockRecoSlots: [
        { id: "", hasItem: false },
        { id: "Wood", day: 1 },
      ],
    });
    expect([here.main.newItem, here.main.space_ResourcePoint]).toEqual([["Can"], 28]);
    expect(here.now.addItemIDList).toEqual(["Can", "Space_ResourcePoint*28"]);
  });
});

test("an outing that is over has its consequences once, and only for who lives", () => {
  const wallet = (who: string) =>
    Object.assign(SaveRecordFactory.CreatInGameEventData("Wallet", who), { choose: "1_1_1" });
  here.limei.advEvent = [wallet("Limei")];
  Object.assign(here.bobo, { advEvent: [wallet("Bobo")], isAdventure: 1 });
  here.does("CustomEvent(SettleOutings);CustomEvent(PickTasks)", "Main");
  expect([here.limei.Mood, here.bobo.Mood, here.bobo.advEvent.length]).toEqual([16, 5, 1]);
  expect([here.main.sp.Twice, here.main.challengeTask]).toEqual([undefined, ["A", "B"]]);
  Object.assign(here.bobo, { isAdventure: 0, isDead: 1 });
  here.does("CustomEvent(SettleOutings)", "Main");
  expect([here.bobo.Mood, here.bobo.advEvent]).toEqual([5, []]);
});

describe("a daily challenge", () => {
  const begin = (kind: string) => {
    RunHelper.chapterID = here.main.chapterID = "Map102";
    here.main.sp.DailyChallenge = kind;
  };
  const out = (area: string, text: string) => here.does(`Sp(ManAdvArea=${area});${text}`, "");

  test("surveys one area after the other", () => {
    const survey = "Sp(RegionalSurvey_Progress=60);CustomEvent(RegionalSurvey)";
    out("Jungle", survey);
    expect(here.main.sp.RegionalSurvey_Jungle).toBeUndefined();
    begin("RegionalSurvey");
    for (const area of ["Jungle", "Jungle", "Seafront"]) out(area, survey);
    expect(here.main.sp).toMatchObject({ RegionalSurvey_Jungle: 120, RegionalSurvey_Progress: 0 });
    expect(here.main.memo.MainThread).toBeUndefined();
    out("Seafront", survey);
    expect(here.main.memo.MainThread).toBe("TP_MainThread_RegionalSurvey_1_SOS_1");
  });

  test("finds somebody who is missing", () => {
    here = camp({
      tables: { ...tables, HeroData: [hero("Limei"), hero("Bobo"), hero("Dandan"), hero("Alex")] },
      save: { unlockHeroList: ["Limei", "Dandan"] },
    });
    begin("SearchRescue");
    const joins = vi.spyOn(here.watcher, "joins");
    chance(0.9);
    here.does("CustomEvent(SearchRescue)", "");
    expect(here.main.sp).toMatchObject({ SearchRescue_Man: "Dandan", SearchRescue_Area: "Jungle" });
    const back = "CustomEvent(SearchRescueManBack)";
    for (const area of ["Seafront", "Seafront", "Jungle"]) out(area, back);
    expect(joins).not.toHaveBeenCalled();
    for (const area of ["Jungle", "Jungle"]) out(area, back);
    expect(joins.mock.calls).toMatchObject([[{ id: "Dandan" }, 2]]);
    expect(here.main.teamIds).toEqual(["Limei", "Bobo", "Dandan"]);
    expect(here.main.memo.MainThread).toBe("TP_MainThread_SearchRescue_1_SOS_1");
  });
});
