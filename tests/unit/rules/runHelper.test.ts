import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { late } from "../../../src/core/late";
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { PointComponent } from "../../../src/ecs/components/game";
import { TransformComponent } from "../../../src/ecs/components/general";
import { effect } from "../../../src/rules/effects/effect";
import { SaveRecordFactory } from "../../../src/rules/events/SaveRecordFactory";
import { FunctionMgr } from "../../../src/rules/language/FunctionMgr";
import { RunHelper } from "../../../src/rules/RunHelper";
import { Call } from "../../../src/rules/words";
import { beginRun, hero, item, leaveRun } from "./run";

const done: string[] = [];
const recorder = (name: string) =>
  effect(name, ({ funStr, eventuuId }) => {
    done.push(`${name}(${funStr}) ${eventuuId}`);
  });
beforeEach(() => {
  done.length = 0;
  FunctionMgr.Register([Call.Stat, Call.StatGlobal, Call.CheckAchieve, Call.Research].map(recorder));
});
afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

test("survivors come to their places, those of a saved run as they were", () => {
  const { world, main } = beginRun({
    tables: { HeroData: ["Limei", "Bobo", "Chuck"].map((id) => hero(id, { Mood: 8 })) },
  });
  for (const n of [1, 2, 3]) {
    const point = world.CreatEntity();
    Object.assign(point.AddComponent(PointComponent) ?? {}, { spName: `SitPoint${n}` });
    point.AddComponent(TransformComponent)?.pos.set(n, 0, 0);
  }
  main.teamIds = ["Limei", "Bobo", "Chuck"];
  for (const place of [0, 1, 2, 3]) RunHelper.AddMan(place);
  const places = RunHelper.GetMans().map((man) => {
    const { pos, scale } = man.GetComponent(TransformComponent) ?? new TransformComponent();
    return [pos.x, scale.x];
  });
  expect(places).toEqual([
    [1, -1],
    [2, -1],
    [3, 1],
  ]); // the first two look at the others
  expect(main.manList.map(({ id, Mood }) => [id, Mood])).toEqual([
    ["Limei", 8],
    ["Bobo", 8],
    ["Chuck", 8],
  ]);

  main.manList[1].Mood = 2;
  main.manList[1].sp.Buff_Camel = 1;
  const saved = JSON.parse(JSON.stringify(main.manList));
  RunHelper.GetMan("Bobo")?.Destory();
  main.manList = saved;
  RunHelper.needReadSavedSetCharAndFun = true;
  RunHelper.AddMan(1);
  RunHelper.needReadSavedSetCharAndFun = false;
  expect(main.manList).toHaveLength(3);
  expect(main.manList[1]).toBe(RunHelper.GetUnit("Bobo"));
  expect(main.manList[1]).toMatchObject({ Mood: 2, sp: { Buff_Camel: 1 } });
});

test("a gained thing counts for itself and for each of its tags, but not when it is carried home", () => {
  beginRun({ tables: { ItemData: [item("Apple", "Food", "Fruits", "")] } });
  const found = SaveRecordFactory.CreatInGameEventData("Find", "Limei");
  RunHelper.Stat_AddItem("Apple", found);
  const counts = ["AddItem_Apple", "AddKind_Food", "AddKind_Fruits"];
  expect(done).toEqual(counts.map((key) => `Stat(${key}+1) ${found.uuid}`));
  RunHelper.Stat_AddItem("Apple", SaveRecordFactory.CreatInGameEventData("OutSideDeal", "Limei"));
  expect(done).toHaveLength(3);
});

test("what the player changes is kept, and may gain an achievement", () => {
  const { user } = beginRun();
  RunHelper.StatGlobal("Unlock_Hero_Chuck=1");
  RunHelper.Fun_Research("Workbench=2");
  expect(done).toEqual([
    "StatGlobal(Unlock_Hero_Chuck=1) -1",
    "CheckAchieve(Other) -1",
    "Research(Workbench=2) -1",
    "CheckAchieve(Other) -1",
  ]);
  expect(user.Save).toHaveBeenCalledTimes(1);
});

test("a saved run is continued in its own chapter", () => {
  const { user } = beginRun({ save: { globalStat: { GameOver: 4 } } });
  const TrackBattleMap = vi.fn();
  Object.assign(late, { PublisherTracker: { TrackBattleMap } });
  const reset = vi.spyOn(ModuleCenter, "ResetGame").mockReturnValue();
  const old = { ...RunHelper };
  Object.assign(user, { GetGameSaved: () => null });
  RunHelper.ContinueSavedGame();
  expect(reset).not.toHaveBeenCalled();

  Object.assign(user, { GetGameSaved: () => ({ chapterID: "Map7", dailyChallengeID: "" }) });
  RunHelper.ContinueSavedGame();
  expect(TrackBattleMap.mock.calls[0].slice(0, 3)).toEqual([5, "Map7", 2]);
  expect([reset.mock.calls.length, RunHelper.GetNowIsSpaceMode(), RunHelper.needReadSavedData]).toEqual([
    1,
    true,
    true,
  ]);
  Object.assign(RunHelper, old);
});
