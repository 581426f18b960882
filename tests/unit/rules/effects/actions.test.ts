import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { SaveRecordFactory } from "../../../../src/rules/events/SaveRecordFactory";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { answer, event, hero, leaveRun } from "../run";
import { mockRandom, startTestRun, type TestRun } from "./testRun";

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

let run: TestRun;
beforeEach(() => {
  run = startTestRun({ tables });
});
afterEach(() => {
  vi.restoreAllMocks();
  RunHelper.chapterID = "Map1";
  leaveRun();
});

describe("items of the camp", () => {
  const state = () => [run.stored(), run.main.newItem.join(" "), run.queue()];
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
    run.setStore("Can", "Water", "Mushroom");
    run.main.chooseUseItem = "Water";
    run.runText(`CustomEvent(${action})`, "");
    expect(state()).toEqual([store, waits, queue]);
  });

  test("without a chosen item the reclaimer has an event of its own, and the fire has none", () => {
    run.runText("CustomEvent(AutomaticReclaimer);CustomEvent(BurnChosenItem)", "");
    expect(run.queue()).toBe("Qiyu_AutomaticReclaimer_3");
  });

  test("only cans are left, and the store is sorted", () => {
    run.setStore("Can", "Axe", "Can", "Water");
    run.runText("CustomEvent(OnlyCans)");
    expect(run.main.ware.items).toMatchObject([
      { id: "Can", posX: 0, posY: 0 },
      { id: "Can", posX: 1, posY: 0 },
    ]);
    expect(run.currentEvent.lostItemIDList).toEqual(["Axe", "Water"]);
  });
});

describe("the ship", () => {
  test("flies to planets that it hasn't passed, and home at the end of the journey", () => {
    mockRandom(0);
    const next = (days: number) => {
      run.runText(`Sp(Space_RemainFlyDays=${days});Sp(NextPlanetDay=4);CustomEvent(Space_ChoosePlanet)`);
      const { Space_NextPlanet, Space_NextPlanetFlyDays, Space_HasPassPlanets } = run.main.sp;
      return [Space_NextPlanet, Space_NextPlanetFlyDays, (Space_HasPassPlanets as string[]).length];
    };
    expect([next(30), next(30), next(30), next(8), next(-1)]).toEqual([
      ["Planet_1", 4, 1],
      ["Planet_2", 4, 2],
      ["Planet_1", 4, 3],
      ["Planet_0", 8, 4],
      ["Planet_0", 0, 5], // the journey is over
    ]);
  });

  test("makes and recycles items day by day", () => {
    const slot = { hasItem: true, workState: 0, modeInd: 1, data: {} };
    const make = [
      { ...slot, id: "Can", day: 1, pos: 0 },
      { ...slot, id: "Axe", day: 3, pos: 1 },
    ];
    const recycle = [
      { ...slot, id: "Wood", day: 1, pos: 0 },
      { ...slot, id: "Wood", day: 1, pos: 2 }, // a slot at the wrong position
    ];
    Object.assign(run.main.sp, {
      Space_UnlockMakeSlots: JSON.stringify(make),
      Space_UnlockRecoSlots: recycle,
      Space_Ship_RecoMatRatio: 1.1,
    });
    run.runText(
      "CustomEvent(Space_MakeAndReco_Update);CustomEvent(Space_MakeInfo);CustomEvent(Space_RecoInfo)",
    );
    expect(run.main.sp).toMatchObject({
      Space_MakeFinishItemList: ["Can"],
      Space_RecoFinishItemCount: 1,
      Space_UnlockMakeSlots: [{ id: "", day: 0, hasItem: false, modeInd: 0 }, { day: 2 }],
      Space_UnlockRecoSlots: [
        { id: "", hasItem: false },
        { id: "Wood", day: 1 },
      ],
    });
    expect([run.main.newItem, run.main.space_ResourcePoint]).toEqual([["Can"], 28]);
    expect(run.currentEvent.addItemIDList).toEqual(["Can", "Space_ResourcePoint*28"]);
  });
});

test("effects of a finished outing run once, and only for living survivors", () => {
  const wallet = (who: string) =>
    Object.assign(SaveRecordFactory.CreatInGameEventData("Wallet", who), { choose: "1_1_1" });
  run.limei.advEvent = [wallet("Limei")];
  Object.assign(run.bobo, { advEvent: [wallet("Bobo")], isAdventure: 1 });
  run.runText("CustomEvent(SettleOutings);CustomEvent(PickTasks)", "Main");
  expect([run.limei.Mood, run.bobo.Mood, run.bobo.advEvent.length]).toEqual([16, 5, 1]);
  expect([run.main.sp.Twice, run.main.challengeTask]).toEqual([undefined, ["A", "B"]]);
  Object.assign(run.bobo, { isAdventure: 0, isDead: 1 });
  run.runText("CustomEvent(SettleOutings)", "Main");
  expect([run.bobo.Mood, run.bobo.advEvent]).toEqual([5, []]);
});

describe("a daily challenge", () => {
  const begin = (kind: string) => {
    RunHelper.chapterID = run.main.chapterID = "Map102";
    run.main.sp.DailyChallenge = kind;
  };
  const out = (area: string, text: string) => run.runText(`Sp(ManAdvArea=${area});${text}`, "");

  test("surveys one area after another", () => {
    const survey = "Sp(RegionalSurvey_Progress=60);CustomEvent(RegionalSurvey)";
    out("Jungle", survey);
    expect(run.main.sp.RegionalSurvey_Jungle).toBeUndefined();
    begin("RegionalSurvey");
    for (const area of ["Jungle", "Jungle", "Seafront"]) out(area, survey);
    expect(run.main.sp).toMatchObject({ RegionalSurvey_Jungle: 120, RegionalSurvey_Progress: 0 });
    expect(run.main.memo.MainThread).toBeUndefined();
    out("Seafront", survey);
    expect(run.main.memo.MainThread).toBe("TP_MainThread_RegionalSurvey_1_SOS_1");
  });

  test("finds a missing person", () => {
    run = startTestRun({
      tables: { ...tables, HeroData: [hero("Limei"), hero("Bobo"), hero("Dandan"), hero("Alex")] },
      save: { unlockHeroList: ["Limei", "Dandan"] },
    });
    begin("SearchRescue");
    const joins = vi.spyOn(run.watcher, "onSurvivorAdded");
    mockRandom(0.9);
    run.runText("CustomEvent(SearchRescue)", "");
    expect(run.main.sp).toMatchObject({ SearchRescue_Man: "Dandan", SearchRescue_Area: "Jungle" });
    const back = "CustomEvent(SearchRescueManBack)";
    for (const area of ["Seafront", "Seafront", "Jungle"]) out(area, back);
    expect(joins).not.toHaveBeenCalled();
    for (const area of ["Jungle", "Jungle"]) out(area, back);
    expect(joins.mock.calls).toMatchObject([[{ id: "Dandan" }, 2]]);
    expect(run.main.teamIds).toEqual(["Limei", "Bobo", "Dandan"]);
    expect(run.main.memo.MainThread).toBe("TP_MainThread_SearchRescue_1_SOS_1");
  });
});
