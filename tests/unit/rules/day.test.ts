import { afterEach, expect, test, vi } from "vitest";
import { lateImports } from "../../../src/core/lateImports";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { AlwaysFailNode } from "../../../src/rules/day/nodes/basic";
import { RuleActionNode, RuleResult, RuleState, RuleTransition } from "../../../src/rules/day/RuleNode";
import { RuleNodeFactory } from "../../../src/rules/day/RuleNodeFactory";
import { RuleStateMachine } from "../../../src/rules/day/RuleStateMachine";
import { RuleStateMachineBuilder } from "../../../src/rules/day/RuleStateMachineBuilder";
import { SaveRecordFactory } from "../../../src/rules/events/SaveRecordFactory";
import { RunHelper } from "../../../src/rules/RunHelper";
import { DealState } from "../../../src/rules/state/EventDealComponent";
import { beginRun, event, hero, leaveRun, thing } from "./run";

afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

class RecordedAction extends RuleActionNode {
  isReady = true;

  constructor(
    override name: string,
    private readonly calls: string[],
    override isParallel = false,
  ) {
    super();
  }
  override Enter() {
    this.calls.push(`>${this.name}`);
  }
  override Visit(dt: number) {
    this.calls.push(`${this.name}${dt}`);
    return this.isReady ? RuleResult.Succeeded : RuleResult.Running;
  }
  override Exit() {
    this.calls.push(`${this.name}>`);
  }
}

/** The any-state leads to `c` unless `toC` negates its condition. `a` leads to `b` by its second transition. */
function machine() {
  const calls: string[] = [];
  const [any, a, b, c] = ["any", "a", "b", "c"].map(
    (name, id) => new RuleState(id, new RecordedAction(name, calls)),
  );
  const toC = new AlwaysFailNode();
  const never = Object.assign(new RuleTransition(3), { conditions: [new AlwaysFailNode()] });
  any.lines = [Object.assign(new RuleTransition(3), { conditions: [toC] })];
  a.lines = [never, new RuleTransition(2), new RuleTransition(3)];
  const made = Object.assign(new RuleStateMachine(), { startStateId: 1, speed: 2 });
  made.states = [any, a, b, c, new RuleState(4, new RecordedAction("beside", calls, true))];
  const step = () => {
    calls.length = 0;
    made.Update(1);
    return calls.join(" ");
  };
  return { made, calls, step, a: a.action as RecordedAction, toC };
}

test("a state is left when its action has succeeded, by the first transition whose conditions hold", () => {
  const { made, calls, step, a, toC } = machine();
  made.Init(beginRun().world.CreatEntity());
  expect(calls).toEqual([">a", ">beside"]);
  a.isReady = false;
  expect(step()).toBe("a2 beside2");
  a.isReady = true;
  expect(step()).toBe("a2 beside2 a> >b");
  expect(step()).toBe("b2 beside2");
  toC.negation = true;
  expect(step()).toBe("b2 beside2 b> >c");
  calls.length = 0;
  made.ChangeStateByName("a");
  expect(calls).toEqual(["c>", ">a"]);
});

test("unknown states change nothing", () => {
  const { made } = machine();
  made.Init(beginRun().world.CreatEntity());
  const warnings = vi.spyOn(console, "warn").mockClear();
  made.ChangeStateByName("Nowhere");
  expect([made.nowState?.action.name, made.GetStateById(9), warnings.mock.calls.length]).toEqual([
    "a",
    null,
    2,
  ]);
  expect([RuleNodeFactory.GetNodeByName("Nope"), RuleStateMachineBuilder.GetFSM("RuleNight")]).toEqual([
    null,
    null,
  ]);
});

test("each run has its own machine, which repeats the days until the run is over", () => {
  const [one, other] = [1, 2].map(() => RuleStateMachineBuilder.GetFSM("RuleDay"));
  expect(one?.states[1].action).not.toBe(other?.states[1].action);
  const { main } = beginRun();
  const ways = () =>
    Object.fromEntries(
      one?.states.map((state) => {
        state.isDone = true;
        return [state.action.name, one.GetStateById(one.DetectNextStateId(state, 0))?.action.name];
      }) ?? [],
    );
  const round = {
    CreateMap: "ChooseStart",
    ChooseStart: "DayBegin",
    DayBegin: "DayEvents",
    DayEvents: "RuleDay3Start",
    RuleDay3Start: "RuleDay4Deal",
    RuleDay4Deal: "DayWrapUp",
    DayWrapUp: "DayBegin",
  };
  expect(ways()).toMatchObject(round);
  main.sp.GameOver = 1;
  expect(ways()).toMatchObject({ ...round, DayWrapUp: "RunEnd", RunEnd: undefined });
});

// ---------- the states of a day ----------

const node = (name: string) => RuleNodeFactory.GetNodeByName(name) as RuleActionNode;

/** The morning after `day` days. */
function morning(day: number, save = {}) {
  const run = beginRun({
    people: ["Limei", "Bobo"],
    tables: {
      MapScenesData: [
        { ID: "1", ChapterID: "Map1", HungerRatio: 2, ThirstyRatio: 1, DepressedRatio: 1, CoinRatio: 1 },
      ],
      GlobalBuffData: [
        { ID: "Food1", Entry: "FoodCost", F1: 10 },
        { ID: "Food2", Entry: "FoodCost", F1: 25 },
        { ID: "Legs", Entry: "ExploreSpeed", F1: 20 },
        { ID: "Luck", Entry: "Luck", F1: 30 },
      ],
    },
    save: { unlockBuffList: ["Food2", "Food1", "Legs", "Luck"], safeBox: [], ...save },
  });
  const saved = vi.fn();
  Object.assign(run.user, { SetGameSaved: saved });
  Object.assign(ModuleCenter, { AudioModule: { PlayMusic: vi.fn() } });
  vi.spyOn(ModuleCenter.PlatformModule, "ShowInterstitialAd").mockReturnValue();
  vi.spyOn(run.local.gameRule, "GetSupplyPackScore").mockReturnValue(3);
  vi.spyOn(run.local.gameRule, "GetResultDiamondByDay").mockReturnValue(2);
  Object.assign(run.main, { day, chapterID: "Map1" });
  return { ...run, saved };
}

test("the best buff of each kind from the laboratory improves the chapter's values", () => {
  const { main } = morning(2);
  node("DayBegin").Enter();
  expect(main.sp).toMatchObject({
    Global_HungerRatio: 1.5,
    Global_ThirstyRatio: 1,
    Global_ExploreSpeedRatio: 1.2,
    Global_Luck: 0.3,
    Global_SelfCure: 0,
  });
});

test("a day earns coins and points for all living survivors, also outside; the first day earns nothing", () => {
  const { main, units } = morning(3);
  Object.assign(units[0], { isDead: 1, isAdventure: 1 });
  node("DayBegin").Enter();
  expect([main.day, main.score, main.dayScorePoint, main.supplyPackScore, main.addSupplyPackScore]).toEqual([
    4, 200, 4, 6, 6,
  ]);
  expect(main.scoreSign).not.toBe("");
  units[1].isDead = 1;
  node("DayBegin").Enter();
  expect([main.score, main.supplyPackScore, main.addSupplyPackScore]).toEqual([300, 9, 3]);

  vi.restoreAllMocks();
  const first = morning(0);
  node("DayBegin").Enter();
  expect([first.main.day, first.main.score, first.saved.mock.calls.length]).toEqual([1, 0, 0]);
});

test("each morning saves the run, every fifth one under the backup key; the first morning of a loaded run isn't saved", () => {
  const { run, main, saved, units } = morning(4);
  run.arePeopleShown = true;
  const lucks: unknown[] = [];
  saved.mockImplementation(() => lucks.push(units[0].luck) > 0); // each day has random numbers of its own, and the save contains them
  const begin = () => node("DayBegin").Enter();
  for (let i = 0; i < 3; i++) begin();
  expect([new Set(lucks.map(String)).size, lucks[2]]).toEqual([3, units[0].luck]);
  const [day4, day5, day6] = saved.mock.calls.map(([key]) => key);
  expect([day4 === day6, day4 === day5, main.day]).toEqual([true, false, 7]);
  Object.assign(run, { isContinued: true, arePeopleShown: false });
  begin();
  expect(saved.mock.calls.length).toBe(3);
  begin();
  expect(saved.mock.calls.length).toBe(4);
});

test("a daily event waits once for each of its targets", () => {
  const daily = { everyDay: true };
  const { deal, main } = beginRun({
    people: ["Limei", "Bobo"],
    tables: {
      HeroData: [hero("Limei", { Events: ["Knit"] }), hero("Bobo")],
      EventData: [
        event("Thirst", { ...daily, Target: "人" }),
        event("Fire", daily),
        event("Rot", { ...daily, Target: "道具" }),
        event("Knit", { ...daily, Type: "幸存者" }),
        event("Once", {}),
      ],
    },
  });
  main.ware.items = [thing("Can")];
  deal.events = [SaveRecordFactory.CreatInGameEventData("Yesterday", "")];
  node("DayEvents").Enter();
  expect(deal.dailyEvents.map(({ id, target }) => `${id} ${target}`)).toEqual([
    "Thirst Limei",
    "Thirst Bobo",
    "Fire Main",
    "Rot Can",
    "Knit Limei",
  ]);
  expect([deal.events, deal.startDeal]).toEqual([[], true]);
});

test("the morning waits for the player while there are events to open", () => {
  const { deal } = beginRun();
  const wait = node("RuleDay3Start");
  wait.Enter();
  const visit = () => wait.Visit(0) === RuleResult.Succeeded;
  expect([visit(), RunHelper.needDealEvent]).toEqual([true, false]);
  Object.assign(deal, { startDeal: true, state: DealState.waiting });
  RunHelper.isOpenDeal = false;
  expect([visit(), RunHelper.needDealEvent]).toEqual([false, true]);
  RunHelper.isOpenDeal = true;
  expect(visit()).toBe(true);
});

test("the evening runs lasting effects, deals the events that they add, and then runs day-end effects", () => {
  const { deal, calls, main } = beginRun();
  deal.events = ["A", "B"].map((id) => SaveRecordFactory.CreatInGameEventData(id, ""));
  const evening = node("DayWrapUp");
  evening.Enter();
  const visit = (dt = 0) => [
    evening.Visit(dt) === RuleResult.Succeeded,
    calls.triggerDayDeal,
    deal.startDeal,
    deal.startDealDayEndFun,
  ];
  expect(visit(0.4)).toEqual([false, false, false, false]);
  expect(visit(0.1)).toEqual([false, true, false, false]);
  expect(visit()).toEqual([false, true, false, false]); // not before the lasting effects have run
  calls.triggerDayDeal = false;
  expect(visit()).toEqual([false, false, true, false]);
  expect(deal.nowIndex).toBe(2);
  deal.startDeal = false;
  expect(visit()).toEqual([false, false, false, true]);
  deal.startDealDayEndFun = false;
  expect(visit()).toEqual([true, false, false, false]);

  evening.Enter();
  main.sp.GameOver = 2;
  expect(evening.Visit(0)).toBe(RuleResult.Succeeded); // no state follows
});

test("the evening before an ending announces no next day", () => {
  const ending = event("End_Boat", { Type: "结局", everyDay: true, Conditions: "Sp(Boat=1)" });
  const { main, watcher } = beginRun({ tables: { EndEventData: [ending] } });
  const onDayEnd = vi.spyOn(watcher, "onDayEnd");
  main.day = 25;
  node("DayWrapUp").Enter();
  main.sp.Boat = 1;
  node("DayWrapUp").Enter();
  expect(onDayEnd.mock.calls.map(([next]) => next)).toEqual([26, 0]);
});

test("before the first day, the second question waits until the first answer was shown", () => {
  const { deal, main } = beginRun({
    tables: { StartEventData: [event("Rescue", { Type: "救人" }), event("Shelf", { Type: "开局选择" })] },
    save: { globalStat: {} },
  });
  const music = vi.fn();
  Object.assign(lateImports, { GetUI: () => ({ SetChooseMode() {}, SetStartMode() {}, Init() {} }) });
  Object.assign(ModuleCenter, { AudioModule: { PlayMusic: music }, UIModule: { ShowUI: vi.fn() } });
  main.ware.items = [thing("Can")];
  const choose = node("ChooseStart");
  choose.Enter();
  expect([deal.events.map(({ id }) => id), deal.startDeal, RunHelper.isOpenDeal, main.ware.items]).toEqual([
    ["Rescue", "Shelf"],
    true,
    true,
    [],
  ]);
  deal.nowIndex = 1;
  expect([choose.Visit(0), RunHelper.isOpenDeal, music.mock.calls.length]).toEqual([
    RuleResult.Failed,
    false,
    1,
  ]);
  expect([choose.Visit(2.1), RunHelper.isOpenDeal]).toEqual([RuleResult.Failed, true]);
  deal.startDeal = false;
  expect(choose.Visit(0)).toBe(RuleResult.Succeeded);
});
