import { afterEach, expect, test, vi } from "vitest";
import { SeededRandom } from "../../../src/core/random/SeededRandom";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import { GameCore } from "../../../src/ecs/GameCore";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { SystemBase } from "../../../src/ecs/SystemBase";
import { engine } from "../../../src/engine/Engine";
import { createManager, events, frames, Island } from "./scene";

afterEach(() => vi.restoreAllMocks());

test("a scene is loaded in phases, and a restart doesn't load its files again", async () => {
  const manager = createManager();
  manager.StartGame(Island);
  await frames(8);
  const game = manager.nowGame;
  const phases = events.filter((line) => !/0\.(0[1-9]|[12]\d|3[0-3])/.test(line));
  expect(phases).toEqual(["0.00", "0.34", "1.00", "awake", "systems", "start"]);
  events.length = 0;
  manager.StartGame(Island);
  await frames(8);
  expect(manager.nowGame).toBe(game);
  expect(events).toEqual(["0.00", "systems", "start"]);
});

test("with `delayStartGame` the systems start before the game", async () => {
  class Late extends Island {
    override delayStartGame = 2;
  }
  createManager().StartGame(Late);
  await frames(8);
  expect(events.at(-1)).toBe("systems");
  await frames(1, 2000);
  expect(events.slice(-2)).toEqual(["awake", "start"]);
});

test("a game without its scene file stops loading, and another one can be started", async () => {
  class Lost extends Island {
    override readonly gameName = "Lost";
    override scene = "Atlantis.json";
  }
  const logError = vi.spyOn(console, "error").mockReturnValue();
  const manager = createManager({ "Atlantis.json": null });
  manager.StartGame(Lost);
  await frames(8);
  expect(events.at(-1)).toBe("given up");
  expect(logError.mock.calls.flat().join()).toContain("Atlantis.json");
  manager.StartGame(Island);
  await frames(8);
  expect(events.at(-1)).toBe("start");
});

test("after random starts, clears and releases during loading, only the last start counts, and nothing leaks", async () => {
  const logError = vi.spyOn(console, "error");
  const random = new SeededRandom();
  const randomUpTo = (max: number) => Math.floor(random.Random() * (max + 1));
  class Sea extends Island {
    override readonly gameName = "Sea";
    override scene = "Sea.json";
  }
  for (let seed = 1; seed <= 200; seed++) {
    random.SetSeed(seed);
    const randomDelay = async () => {
      for (let wait = randomUpTo(6); wait > 0; wait--) await new Promise((go) => setImmediate(go));
    };
    const manager = createManager({ "Sea.json": { name: "Sea" } }, randomDelay);
    const actions = [
      () => manager.StartGame(Island),
      () => manager.StartGame(Sea),
      () => manager.ClearGame(),
      () => manager.DestoryGame(),
    ];
    for (let i = 0; i < 5; i++) {
      actions[randomUpTo(3)]();
      await frames(randomUpTo(9));
    }
    events.length = 0;
    manager.StartGame(Island);
    await frames(40);
    expect([seed, ...events.filter((line) => /start|systems/.test(line))]).toEqual([
      seed,
      "systems",
      "start",
    ]);
    PrefabResHelper.CreatPrefabEntity("Pebble");
    manager.DestoryGame();
    expect([engine.stage.children.length, engine.clock.timerCount]).toEqual([0, 0]);
  }
  expect(logError).not.toHaveBeenCalled();
});

test("fixed steps run at their own rate, at most one per frame, and none is lost", async () => {
  const manager = createManager();
  manager.StartGame(Island);
  await frames(8);
  const passes = { Update: vi.fn(), FixedUpdate: vi.fn(), LateUpdate: vi.fn() };
  manager.nowGame?.systemMgr.AddSystem(Object.assign(new SystemBase(), passes));
  manager.fixedAccumulator = 0;
  const steps = () => passes.FixedUpdate.mock.calls.length;
  await frames(6, 17);
  expect([steps(), passes.Update.mock.calls.length, passes.LateUpdate.mock.calls.length]).toEqual([3, 6, 6]);
  TimeMgr.TimeScale = 0; // stops game time, but not the steps themselves
  await frames(3, 50);
  TimeMgr.TimeScale = 1;
  expect(steps()).toBe(6);
  expect(manager.fixedAccumulator).toBeCloseTo(0.252 - 6 * TimeMgr.FixedTime);
  manager.banUpdate = true;
  await frames(3, 50);
  expect([steps(), passes.Update.mock.calls.length, manager.isUpHaveFixedUpdate]).toEqual([6, 9, false]);
  const core = GameCore.Instance as GameCore;
  core.NetUpdate();
  core.netFrame = true;
  core.NetUpdate();
  expect(steps()).toBe(7);
});
