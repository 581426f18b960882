import { afterEach, expect, test, vi } from "vitest";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { SeededRandom } from "../../../src/core/random/SeededRandom";
import type { EcsGameManager } from "../../../src/ecs/EcsGameManager";
import { MapPrefabPaths } from "../../../src/ecs/prefabs/MapPrefabPaths";
import { engine } from "../../../src/engine/Engine";
import { RunHelper } from "../../../src/rules/RunHelper";
import { setRun } from "../../../src/rules/run/now";
import { CardGroup } from "../../../src/world/scenes/CardGroup";
import { CoverScene } from "../../../src/world/scenes/CoverScene";
import { FightScene } from "../../../src/world/scenes/FightScene";
import { SceneFlow } from "../../../src/world/scenes/SceneFlow";
import { beginRun, calls, files, frames, lastArguments, startGame } from "./island";

afterEach(() => {
  vi.restoreAllMocks();
  setRun(null);
  RunHelper.chapterID = "Map1";
});

/** Visible nodes with their places, from the back to the front. The nodes of hats have no name, and are left out. */
const visibleNodes = ({ nowGame }: EcsGameManager) =>
  (nowGame?.elementRoot2D.children ?? [])
    .filter(({ visible, label }) => visible && label)
    .toSorted((a, b) => a.zIndex - b.zIndex)
    .map(({ label, x, y, scale }) => `${label} ${Math.round(x)} ${Math.round(y)} ${scale.x.toFixed(2)}`);

test("the home shows the whole beach in any window, also after a change of its size", async () => {
  const manager = await startGame();
  manager.StartGame(CoverScene);
  for (let i = 0; i < 40 && calls.at(-1) !== "helper.HideLoading"; i++) await frames(1);
  for (const [width, height, more] of [
    [720, 1280, 0],
    [390, 844, 139], // a phone sees more sky and more sand
    [1280, 720, 0],
  ]) {
    engine.stage.resize(width, height);
    engine.tick(20);
    expect(visibleNodes(manager)).toEqual([
      `Shadow 240 ${816 + more} 1.00`,
      `Role1_Dandan 458 ${800 + more} -1.00`,
      `Role1_Chuichui 240 ${816 + more} 1.00`,
    ]);
  }
  expect(ModuleCenter.AudioModule.nowMusic).toBe("CDN/BGM/CoverBGM.mp3");
});

test("without its files the home is there all the same, and a day leads back to it", async () => {
  const complain = vi.spyOn(console, "error").mockReturnValue();
  const manager = await startGame();
  files[MapPrefabPaths.PrefabJson] = "";
  manager.StartGame(CoverScene);
  await frames(8);
  expect(calls.at(-1)).toBe("helper.HideLoading");
  beginRun();
  manager.StartGame(FightScene);
  await frames(8);
  const [hidden, home, message] = calls.slice(-3);
  expect([hidden, home]).toEqual(["helper.HideLoading", "home"]);
  expect(message).toContain("helper.ShowCheckDialog");
  expect(complain).toHaveBeenCalledTimes(2);
});

test("begun, cleared and ended at any moment, only the last start counts, and nothing is left behind", async () => {
  const complain = vi.spyOn(console, "error");
  const random = new SeededRandom();
  const randomUpTo = (max: number) => Math.floor(random.Random() * (max + 1));
  const manager = await startGame(async () => {
    for (let wait = randomUpTo(4); wait > 0; wait--) await new Promise((go) => setImmediate(go));
  });
  const openUntilShown = async (Scene: typeof CoverScene | typeof FightScene) => {
    calls.length = 0;
    beginRun();
    manager.StartGame(Scene);
    for (let i = 0; i < 60 && !calls.includes("helper.HideLoading"); i++) await frames(1);
    return visibleNodes(manager);
  };
  const home = await openUntilShown(CoverScene);
  const camp = await openUntilShown(FightScene);
  expect([home.length, camp.length > 0]).toEqual([3, true]);
  manager.DestoryGame();
  const left = () => [engine.stage.children.length, engine.clock.timerCount];
  const before = left();
  const acts = [
    () => manager.StartGame(CoverScene),
    () => {
      beginRun();
      manager.StartGame(FightScene);
    },
    () => manager.ClearGame(),
    () => manager.DestoryGame(),
  ];
  for (let seed = 1; seed <= 200; seed++) {
    random.SetSeed(seed);
    for (let act = 0; act < 4; act++) {
      acts[randomUpTo(3)]();
      await frames(randomUpTo(14));
    }
    if (seed % 2) expect([seed, ...(await openUntilShown(CoverScene))]).toEqual([seed, ...home]);
    else expect([seed, ...(await openUntilShown(FightScene))]).toEqual([seed, ...camp]);
    manager.DestoryGame();
    await frames(6);
    expect([seed, ...left()]).toEqual([seed, ...before]);
  }
  expect(complain).not.toHaveBeenCalled();
});

const thing = { id: "Can", count: 1, posX: 0, posY: 0, width: 1, height: 1, state: 1 };

test.each([
  ["nothing put by", true, "Map1", {}, false],
  ["something in the safe box", true, "Map1", { safeBox: [thing] }, true],
  ["spoils", true, "Map1", { spoils: [thing] }, true],
  ["spoils, but nowhere to pack them", true, "Map1", { spoils: [thing], research: {} }, false],
  ["spoils, in space", true, "Map7", { spoils: [thing] }, false],
  ["spoils, but nobody asks for them", false, "Map1", { spoils: [thing] }, false],
])("a run begins at once, or after a look at the safe box: %s", async (_, check, chapter, put, isAsked) => {
  const manager = await startGame();
  const user = ModuleCenter.DataModule.GetUser();
  Object.assign(user.GetData(), { research: { SafeBox: 1 } }, put);
  user.energy = 12;
  RunHelper.chapterID = chapter;
  const onStart = vi.fn();
  const paid = () => [12 - user.energy, onStart.mock.calls.length, manager.nowGame?.gameName];
  const begun = [5, 1, "Fight"];

  SceneFlow.StartMainGame(check, 77, onStart);
  expect(paid()).toEqual(isAsked ? [0, 0, undefined] : begun);
  expect([RunHelper.Seed, RunHelper.isOnInGame]).toEqual([77, !isAsked]);
  if (!isAsked) return;
  const [, confirm, cancel] = lastArguments as (() => void)[];
  cancel();
  expect([calls.at(-1), ...paid()]).toEqual(["show CoverUI", 0, 0, undefined]);
  confirm();
  expect(paid()).toEqual(begun);
});

test("the way home opens its screens, and closes the others only when no day is shown", async () => {
  const manager = await startGame();
  SceneFlow.BackToHome();
  expect(calls.filter((line) => line.startsWith("show"))).toEqual([
    "show TopBarUI",
    "show GmEntryUI",
    "show CoverUI",
  ]);
  SceneFlow.ResetGame();
  expect(calls.at(-1)).toBe("hide all");
  calls.length = 0;
  beginRun();
  manager.StartGame(FightScene);
  SceneFlow.ResetGame();
  expect(calls).not.toContain("hide all");
});

test("two groups of cards go together when both have room and share no card", () => {
  const find = (...groups: string[]) => {
    const found = SceneFlow.FindTwoCanAddCard(groups.map((cards) => new CardGroup([...cards])));
    return found && [found.x, found.y];
  };
  expect(find("abcdefgh", "i", "j")).toEqual([1, 2]);
  expect(find("ab", "bc", "cd")).toEqual([0, 2]);
  expect(find("ab", "b", "abcdefgh")).toBeNull();
  expect(find("a")).toBeNull();
});
