import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { lateImports } from "../../../../src/core/lateImports";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import { TimeMgr } from "../../../../src/core/time/TimeMgr";
import { GameUIEvents } from "../../../../src/core/vocabulary/GameUIEvents";
import type { AchieveRecord } from "../../../../src/core/vocabulary/records";
import { effectClasses } from "../../../../src/rules/language/effectClasses";
import { leaveRun } from "../run";
import { mockRandom, startTestRun, type TestRun } from "./testRun";

const task = (ID: string, ShowConditions: string, Enable = true) => ({ ID, ShowConditions, Enable });
const tables = {
  MapData: [
    { ID: "Seafront", Name: "海边", Enable: true },
    { ID: "Closed", Enable: false },
  ],
  TaskData: [
    task("B", "Task(A>0)"),
    task("C", "StatGlobal(GameOver>0)&&Task(A=1)"),
    task("D", "Task(AA>0)"),
    task("E", "Task(A>0)", false),
  ],
  AchieveData: [
    {
      ID: "Long",
      Enable: true,
      TriggerTime: "DayStart" as const,
      Conditions: "Sp(Day>=[Threshold])",
      Threshold: 5,
    },
    {
      ID: "Longer",
      Enable: true,
      TriggerTime: "DayStart" as const,
      Conditions: "Sp(Day>[Threshold])",
      Threshold: 5,
    },
    { ID: "Off", Enable: false, TriggerTime: "DayStart" as const, Conditions: "", Threshold: 1 },
    { ID: "Fed", Enable: true, TriggerTime: "Eat" as const, Conditions: "", Threshold: 1 },
  ],
};

let run: TestRun;
beforeEach(() => {
  run = startTestRun({
    tables,
    save: { research: {}, formula: {}, blackMarket: {}, entrust: {}, task: {} },
  });
});
afterEach(() => {
  vi.restoreAllMocks();
  GameUIEvents.GameUIEvents.CleanAllCallBack();
  leaveRun();
});
const news = () => {
  const heard: string[] = [];
  GameUIEvents.GameUIEvents.Register(heard, (...event) => heard.push(event.join(" ")));
  return heard;
};

describe("values of the run", () => {
  test.each([
    ["Sp(A+2);Sp(A+2);Sp(B-3);Sp(C=Rain)", { sp: { A: 4, B: -3, C: "Rain" } }],
    ["Sp(Slots=[]);Sp(D=${Sp(Day)})", { sp: { Slots: [], D: 5 } }],
    ["Sp(A=-1)", { sp: { A: -1 } }],
    ["Sp(Day+2);Sp(Day-1);Sp(Mode=Endless)", { day: 6, mode: "Endless" }],
    ["Sp(Space_ResourcePoint+3);Sp(Space_ResourcePoint-9)", { space_ResourcePoint: 0 }],
    ["DayShift(2)", { day: 7, sp: { ForceEndRemainDay: -2 }, cd: { Story: 1, Radio: 1 } }],
    ["DayShift(-2)", { day: 3, sp: { ForceEndRemainDay: 2 }, cd: { Radio: 3 } }],
    ["CD(Radio+3);CD(Radio-1);CD(New-5)", { cd: { Radio: 5, New: 0 } }],
    ["CD(=2);CD(All-1)", { cd: { Radio: 2, Story: 1 } }],
    ["CD(All=0);CD(Radio=-4)", { cd: { Radio: -4 } }],
    ["Pet(Goat+3);Pet(Crab+1);Pet(Crab-2);Pet(Gull+x)", { petList: ["Goat"] }],
    ["BanNewEvent(TRUE);BanNewEvent(no)", { banNewEventFlag: true }],
    ["BanNewEvent(1);BanNewEvent(0)", { banNewEventFlag: false }],
    ["EndRun()", { sp: { GameOver: 1 } }],
    ["Memo(Radio=TP_${Sp(Day)});Memo(Nothing)", { memo: { Radio: "TP_${Sp(Day)}" }, isMemoChange: true }],
  ])("%s", (text, expected) => {
    run.main.cd.Radio = 3;
    run.runText(text);
    expect(run.main).toMatchObject(expected);
  });

  test("the sign with the day's number changes as soon as an event moves the run to another day", () => {
    const onDayShift = vi.spyOn(run.watcher, "onDayShift");
    run.runText("DayShift(2)");
    expect(onDayShift).toHaveBeenCalledWith(7);
  });

  test("people outside come home on the promised evening, though a day is skipped", () => {
    Object.assign(run.bobo, { isOutside: 1, OutsideDay: 2 });
    run.runText("DayShift(1)");
    expect(run.bobo.OutsideDay).toBe(1);
    run.runText("DayShift(2)");
    expect(run.bobo.OutsideDay).toBe(0);
  });

  test("writing the same note again marks the task book as changed", () => {
    run.runText("Memo(Ship=TP_Ship)");
    run.main.isMemoChange = false;
    run.runText("Memo(Ship=TP_Ship)");
    expect(run.main.isMemoChange).toBe(true);
  });

  test("resource points that an event gives or takes are listed in its text", () => {
    run.runText("Sp(Space_ResourcePoint+30);Sp(Space_ResourcePoint-4)");
    expect(run.main.space_ResourcePoint).toBe(26);
    expect(run.currentEvent.addItemIDList).toEqual(["Space_ResourcePoint*30"]);
    expect(run.currentEvent.lostItemIDList).toEqual(["Space_ResourcePoint*4"]);
  });

  test("hits damage the ship, unless they are avoided", () => {
    run.runText("Sp(Space_Ship_DamagedParts=[]);Sp(Space_Ship_AvoidInjury=1);Sp(Space_Ship_HP-2)");
    expect(run.main.sp.Space_Ship_DamagedParts).toEqual([]);
    run.runText("Sp(Space_Ship_AvoidInjury=0);Sp(Space_Ship_HP-2)");
    expect(run.main.sp.Space_Ship_DamagedParts).toHaveLength(2);
    run.runText("Sp(Space_Ship_HP+1)");
    expect(run.main.sp.Space_Ship_DamagedParts).toHaveLength(1);
  });

  test("are checked without setting them", () => {
    const isRight = (text: string) => effectClasses.get("Sp")?.Check?.(text);
    expect(["A+1", "A=Random(1,3)", "A", "A=${Nope(1)}"].map(isRight)).toEqual([true, true, false, false]);
  });
});

test("all rows of an event share its random numbers and variables", () => {
  run.runText("Event(Var_Tries+2);Event(Var_Tries+2);Event(Var_Tries-5);Event(Rand2=0.5);Event(id=Other)");
  expect(run.currentEvent).toMatchObject({ id: "Story", rand2: 0.5, var: { Var_Tries: -1 } });
  run.deal.events = [];
  run.runText("Event(Var_Tries=9)");
  expect(run.currentEvent.var.Var_Tries).toBe(-1);
});

describe("values in the player's save", () => {
  test.each([
    ["Research(SafeBox+3);Research(SafeBox+1)", "research", { SafeBox: 4 }],
    ["Formula(Axe=0);Formula(Axe+3);Formula(Axe-1)", "formula", { Axe: 3 }],
    ["BlackMarket(A=1+1)", "blackMarket", { A: "1+1" }],
    ["Entrust(A=${Sp(Day)})", "entrust", { A: 5 }],
    ["Task(A=1);Task(A+1)", "task", { A: 1 }],
  ] as const)("%s", (text, store, expected) => {
    run.runText(text);
    expect({ ...run.user.GetData()[store] }).toEqual(expected);
    expect(run.user.Save).toHaveBeenCalled();
  });

  test("counts of today start again tomorrow", () => {
    const at = (date: number) =>
      vi.spyOn(TimeMgr, "SystemTime", "get").mockReturnValue(new Date(2027, 1, date).getTime());
    at(3);
    run.runText("Today(Video+1);Today(Video+1)");
    at(4);
    run.runText("Today(Video+1);Today(Other=5)");
    expect(run.user.GetData().today).toEqual({
      "2027/2/3": { Video: 2 },
      "2027/2/4": { Video: 1, Other: 5 },
    });
  });

  test("tasks that were waiting for another one are announced", () => {
    const heard = news();
    run.runText("Task(A=1)");
    expect(heard).toEqual(["GameUIEvents_TaskUnlock B", "GameUIEvents_TaskUnlock C"]);
  });

  test("reaching an area is shown as an award", () => {
    const GetAwardShow = vi.fn();
    const TrackEntryUnlock = vi.fn();
    Object.assign(lateImports, { GameHelper: { GetAwardShow }, PublisherTracker: { TrackEntryUnlock } });
    run.runText("Map(Seafront=0);Map(Area+1);Map(Closed=1);Map(Seafront-1)");
    expect(run.main.map).toMatchObject({ Seafront: 0, Area: 1, Closed: 1 });
    expect(GetAwardShow.mock.calls).toEqual([[[{ id: "Seafront", type: "Map", count: 1 }], true]]);
    expect(TrackEntryUnlock.mock.calls).toEqual([["Seafront", "海边"]]);
  });
});

describe("statistics", () => {
  test("are stored by event, in the run and for the player", () => {
    run.runText("Stat(Kill+1);Stat(Kill+2)");
    run.runText("Stat(Kill+1);StatInGame(Kill-1)", "", -1);
    const counts = { Kill: { Story: 3, Unknow: 1 } };
    expect([run.main.statInGame, run.user.GetData().globalStat]).toEqual([counts, counts]);
    run.runText("StatInGame(Kill=5);StatInGame(Last=Goat+1)");
    expect(run.main.statInGame).toEqual({ Kill: { Story: 5 }, Last: "Goat+1" });
  });

  test("unlock achievements, each once", () => {
    const gained: AchieveRecord[] = run.user.GetData().unlockAchieveList ?? [];
    Object.assign(run.user, { UnlockAchieve: (record: AchieveRecord) => gained.push(record) });
    const heard = news();
    run.runText("CheckAchieve(DayStart);CheckAchieve(DayStart);CheckAchieve(Nothing)");
    expect(gained).toMatchObject([{ achieveID: "Long", degreeCompletion: 5, isRevice: false }]);
    expect(run.main.unlockAchievementIDList).toEqual(["Long"]);
    expect(run.user.GetData().globalStat?.Unlock_Achieve_Long).toBeDefined();
    expect(heard).toEqual(["GameUIEvents_AchievementGet Long"]);
  });
});

test("sounds: delayed, and with a survivor's voice", () => {
  const PlayOnceLimited = vi.fn();
  ModuleCenter.AudioModule = { PlayOnceLimited } as never;
  mockRandom(0);
  run.currentEvent.indoorChar1Id = "Bobo";
  run.runText("PlaySound(Wave);PlaySound(Wave,1.5);ManSound(Sigh);ManSound(RandomIndoorChar1,Sigh)");
  const heard = PlayOnceLimited.mock.calls.map(([url, , delay]) => `${url.split("/").at(-1)} ${delay}`);
  expect(heard).toEqual(["Wave.mp3 0", "Wave.mp3 1.5", "Sigh.mp3 0", "Sigh_He.mp3 0"]);
});
