import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { effect } from "../../../src/rules/effects/effect";
import { SaveRecordFactory } from "../../../src/rules/events/SaveRecordFactory";
import { FunctionMgr } from "../../../src/rules/language/FunctionMgr";
import { RunHelper } from "../../../src/rules/RunHelper";
import { Call } from "../../../src/rules/words";
import { beginRun, item, leaveRun } from "./run";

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

test("a gained item counts for itself and for each of its tags, but not when it is brought home", () => {
  beginRun({ tables: { ItemData: [item("Apple", "Food", "Fruits", "")] } });
  const found = SaveRecordFactory.CreatInGameEventData("Find", "Limei");
  RunHelper.Stat_AddItem("Apple", found);
  const counts = ["AddItem_Apple", "AddKind_Food", "AddKind_Fruits"];
  expect(done).toEqual(counts.map((key) => `Stat(${key}+1) ${found.uuid}`));
  RunHelper.Stat_AddItem("Apple", SaveRecordFactory.CreatInGameEventData("OutSideDeal", "Limei"));
  expect(done).toHaveLength(3);
});

test("changes of the player's values are saved, and may unlock an achievement", () => {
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
