import { afterEach, expect, test, vi } from "vitest";
import { SeededRandom } from "../../../src/core/random/SeededRandom";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import { GameCore } from "../../../src/ecs/GameCore";
import { PrefabResHelper } from "../../../src/ecs/prefabs/PrefabResHelper";
import { SystemBase } from "../../../src/ecs/SystemBase";
import { engine } from "../../../src/engine/Engine";
import { begin, frames, Island, told } from "./scene";

afterEach(() => vi.restoreAllMocks());

test("a scene is loaded in its phases, and its next start has less to load", async () => {
  const manager = begin();
  manager.StartGame(Island);
  await frames(8);
  const game = manager.nowGame;
  const phases = told.filter((line) => !/0\.(0[1-9]|[12]\d|3[0-3])/.test(line));
  expect(phases).toEqual(["0.00", "0.34", "1.00", "awake", "systems", "start"]);
  told.length = 0;
  manager.StartGame(Island);
  await frames(8);
  expect(manager.nowGame).toBe(game);
  expect(told).toEqual(["0.00", "systems", "start"]);
});

test("with a delay the systems work before the game begins", async () => {
  class Late extends Island {
    override delayStartGame = 2;
  }
  begin().StartGame(Late);
  await frames(8);
  expect(told.at(-1)).toBe("systems");
  await frames(1, 2000);
  expect(told.slice(-2)).toEqual(["awake", "start"]);
});

test("without its scene file a game gives up, and another one can begin", async () => {
  class Lost extends Island {
    override readonly gameName = "Lost";
    override scene = "Atlantis.json";
  }
  const complain = vi.spyOn(console, "error").mockReturnValue();
  const manager = begin({ "Atlantis.json": null });
  manager.StartGame(Lost);
  await frames(8);
  expect(told.at(-1)).toBe("given up");
  expect(complain.mock.calls.flat().join()).toContain("Atlantis.json");
  manager.StartGame(Island);
  await frames(8);
  expect(told.at(-1)).toBe("start");
});

test("started, cleared and released at any moment of loading, only the last start counts and nothing stays", async () => {
  const complain = vi.spyOn(console, "error");
  const random = new SeededRandom();
  const upTo = (most: number) => Math.floor(random.Random() * (most + 1));
  class Sea extends Island {
    override readonly gameName = "Sea";
    override scene = "Sea.json";
  }
  for (let seed = 1; seed <= 200; seed++) {
    random.SetSeed(seed);
    const slowly = async () => {
      for (let wait = upTo(6); wait > 0; wait--) await new Promise((go) => setImmediate(go));
    };
    const manager = begin({ "Sea.json": { name: "Sea" } }, slowly);
    const acts = [
      () => manager.StartGame(Island),
      () => manager.StartGame(Sea),
      () => manager.ClearGame(),
      () => manager.DestoryGame(),
    ];
    for (let act = 0; act < 5; act++) {
      acts[upTo(3)]();
      await frames(upTo(9));
    }
    told.length = 0;
    manager.StartGame(Island);
    await frames(40);
    expect([seed, ...told.filter((line) => /start|systems/.test(line))]).toEqual([seed, "systems", "start"]);
    PrefabResHelper.CreatPrefabEntity("Pebble");
    manager.DestoryGame();
    expect([engine.stage.children.length, engine.clock.timerCount]).toEqual([0, 0]);
  }
  expect(complain).not.toHaveBeenCalled();
});

test("steps come at their own pace, at most one a frame, and none is lost", async () => {
  const manager = begin();
  manager.StartGame(Island);
  await frames(8);
  const passes = { Update: vi.fn(), FixedUpdate: vi.fn(), LateUpdate: vi.fn() };
  manager.nowGame?.systemMgr.AddSystem(Object.assign(new SystemBase(), passes));
  manager.fixedAccumulator = 0;
  const steps = () => passes.FixedUpdate.mock.calls.length;
  await frames(6, 17);
  expect([steps(), passes.Update.mock.calls.length, passes.LateUpdate.mock.calls.length]).toEqual([3, 6, 6]);
  TimeMgr.TimeScale = 0; // what the steps do stands still, not the steps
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
