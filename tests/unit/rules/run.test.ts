import { afterEach, expect, test, vi } from "vitest";
import type { SavedRun } from "../../../src/data/save/RunSave";
import { Run } from "../../../src/rules/run/Run";
import { MainDataComponent } from "../../../src/rules/state/MainDataComponent";
import type { EventRecord } from "../../../src/rules/state/records";
import { dealt, retold } from "../../../src/rules/text/variants";
import { RunMode } from "../../../src/rules/words";
import { camp } from "./effects/camp";
import { leaveRun, thing } from "./run";

afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

/** A player at home, who has packed a can. */
function home() {
  const { user, local } = camp({
    tables: { DailyChallengeData: [{ ID: "Storm", Fun: "Sp(Wind=9)" }] },
    save: { safeBox: [thing("Can")], unlockBuffList: [] },
  });
  for (const earning of ["GetSupplyPackScore", "GetResultDiamondByDay"] as const)
    vi.spyOn(local.gameRule, earning).mockReturnValue(0);
  return user;
}

test("a new run takes along what lies in the player's safe box, and its seed gives the same chance again", () => {
  const user = home();
  const run = new Run({ seed: 7 });
  run.begin();
  expect([run.main.safeBox.map(({ id }) => id), user.GetData().safeBox]).toEqual([["Can"], []]);
  expect(run.days.nowState?.action.name).toBe("CreateMap");
  const draws = ({ chance }: Run) => [chance(), chance()];
  expect(draws(new Run({ seed: 7 }))).toEqual(draws(new Run({ seed: 7 })));
});

test("a run goes on with words that the one before hasn't told, and meets nobody again", () => {
  home();
  const deck = [..."abcdef"];
  const told = [1, 2].map((uuid) => {
    new Run().begin();
    const met = retold("a goat[again]the goat", { id: "Goat", uuid } as EventRecord);
    return { met, words: [1, 2, 3].map(() => dealt("Sky", deck)) };
  });
  expect(told.flatMap(({ words }) => words).sort()).toEqual(deck);
  expect(told.map(({ met }) => met)).toEqual(["a goat", "a goat"]);
});

test.each([
  ["Map1", "", RunMode.Normal, ""],
  ["Map6", "Storm", RunMode.Endless, ""],
  ["Map7", "", RunMode.Space, ""],
  ["Map101", "Storm", RunMode.DailyChallenge, "Storm"],
])("in chapter %s, with the challenge %s, the mode is %s", (chapter, challenge, mode, played) => {
  home();
  const run = new Run({ chapter, challenge });
  run.begin();
  expect(run.main).toMatchObject({ mode, dailyChallengeID: played });
  expect(run.main.sp.Wind).toBe(played ? 9 : undefined);
});

test("a saved run goes on with its next morning, and its people are as they were", () => {
  home();
  const saved = new MainDataComponent();
  Object.assign(saved, { day: 7, chapterID: "Map1", safeBox: [thing("Water")], teamIds: ["Bobo"] });
  const before = new Run();
  before.main.teamIds = ["Bobo"];
  before.join("Bobo");
  const luck = [0.1, 0.2, 0.3]; // of today's outing: nobody closes the game for a better one
  Object.assign(before.people[0], { Mood: 2, isSick: 3, luck }).sp.Buff_Camel = 1;
  saved.manList = before.people;

  const joins = vi.fn();
  const run = Run.continue(JSON.parse(JSON.stringify(saved)) as SavedRun, {
    watcher: { ...before.watcher, joins },
  });
  run.begin();
  expect(run.main).toMatchObject({ day: 8, safeBox: [{ id: "Water" }] });
  expect(run.unit("Bobo")).toMatchObject({ Mood: 2, isSick: 3, luck, sp: { Buff_Camel: 1 } });
  expect(joins.mock.calls).toEqual([[run.people[0], 0]]);
  run.step(0.03);
  expect(run.days.nowState?.action.name).toBe("DayEvents");
});
