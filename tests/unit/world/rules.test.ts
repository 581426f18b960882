import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { GameRuleComponent } from "../../../src/ecs/components/game";
import { RuleStateMachine } from "../../../src/rules/day/RuleStateMachine";
import { RunHelper } from "../../../src/rules/RunHelper";
import { MainDataComponent } from "../../../src/rules/state/MainDataComponent";
import { RunMode } from "../../../src/rules/words";
import { GameRuleSystem } from "../../../src/world/systems/GameRuleSystem";
import { camp } from "../rules/effects/camp";
import { leaveRun, thing } from "../rules/run";

const { chapterID, dailyChallengeID, Seed } = RunHelper;
const usual = { chapterID, dailyChallengeID, Seed };
beforeEach(() => {
  Object.assign(ModuleCenter, { AudioModule: { PlayMusic: vi.fn() }, UIModule: { ShowUI: vi.fn() } });
});
afterEach(() => {
  vi.restoreAllMocks();
  Object.assign(RunHelper, usual);
  leaveRun();
});

/** The rules enter a world in which there is nobody yet. */
function begin(saved: object | null = null) {
  const run = camp({
    tables: { DailyChallengeData: [{ ID: "Storm", Fun: "Sp(Wind=9)" }] },
    save: { safeBox: [thing("Can")], unlockBuffList: [] },
  });
  Object.assign(run.user, { GetGameSaved: () => saved });
  for (const earning of ["GetSupplyPackScore", "GetResultDiamondByDay"] as const)
    vi.spyOn(run.local.gameRule, earning).mockReturnValue(0);
  const { main, world } = run;
  Object.assign(main, { day: 0, teamIds: [], manList: [] });
  const system = new GameRuleSystem();
  system.LoadWorld(world);
  const rule = Object.assign(new GameRuleComponent(), { fsmName: "RuleDay" });
  const entity = world.CreatEntity();
  entity.AddComponentAdv(GameRuleComponent, rule);
  system.OnAddComponent(entity, rule);
  const state = () =>
    rule.fsmhandle instanceof RuleStateMachine ? rule.fsmhandle.nowState?.action.name : null;
  return { ...run, state, step: () => system.FixedUpdate() };
}

test("a new run takes along what lies in the player's safe box", () => {
  RunHelper.Seed = 7;
  const { main, user, state } = begin();
  expect([main.safeBox.map(({ id }) => id), user.GetData().safeBox, user.Save.mock.calls.length]).toEqual([
    ["Can"],
    [],
    1,
  ]);
  expect([state(), main.seededRandom.m_w]).toEqual(["CreateMap", 7]);
});

test.each([
  ["Map1", "", RunMode.Normal, ""],
  ["Map6", "Storm", RunMode.Endless, ""],
  ["Map7", "", RunMode.Space, ""],
  ["Map101", "Storm", RunMode.DailyChallenge, "Storm"],
])("in chapter %s, with the challenge %s, the mode is %s", (chapter, challenge, mode, played) => {
  Object.assign(RunHelper, { chapterID: chapter, dailyChallengeID: challenge });
  const { main } = begin();
  expect([main.mode, main.dailyChallengeID, main.sp.Wind]).toEqual([mode, played, played ? 9 : undefined]);
});

test("a saved run goes on with its next morning", () => {
  const flags = ["needReadSavedData", "needBeginDay", "needReadSaved", "needReadSavedSetCharAndFun"] as const;
  for (const flag of flags) RunHelper[flag] = true;
  const { main, state, step } = begin(
    Object.assign(new MainDataComponent(), { day: 7, score: 100, safeBox: [thing("Water")] }),
  );
  expect([main.day, main.score, main.safeBox[0].id, state()]).toEqual([8, 100, "Water", "DayBegin"]);
  expect(flags.some((flag) => RunHelper[flag])).toBe(false);
  step();
  expect(state()).toBe("DayEvents");
});
