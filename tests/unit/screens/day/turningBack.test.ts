import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { UserDataMgr } from "../../../../src/data/save/UserDataMgr";
import { player } from "../../../../src/rules/data";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { MainDataComponent } from "../../../../src/rules/state/MainDataComponent";
import { start } from "../../../../src/start/start";
import { SceneFlow } from "../../../../src/world/scenes/SceneFlow";
import { device, isSeen, ui, until } from "./island";

beforeEach(() => {
  for (const say of ["log", "warn", "error"] as const) vi.spyOn(console, say).mockReturnValue();
});
afterEach(() => vi.restoreAllMocks());

const isDay = (url: string) => url.includes("fightScene1");

test("a day that doesn't come costs nothing, and the next one begins as if nothing had been", async () => {
  await start(device, {} as never, async () => {});
  await until("home", () => isSeen("CoverUI"));
  const run = Object.assign(new MainDataComponent(), { chapterID: "Map1", day: 4 });
  player().SetGameSaved(UserDataMgr.GameSavedStroageKey, run);
  player().energy = 12;
  const { readFile } = device;
  device.readFile = async (url) => {
    if (isDay(url)) throw new Error(`${url} doesn't come`);
    return readFile.call(device, url);
  };
  for (const leave of [() => SceneFlow.StartMainGame(false), () => SceneFlow.ContinueSavedGame()]) {
    ui("CoverUI").Hide();
    leave();
    expect(player().energy).toBe(7);
    await until("home again, with a message", () => isSeen("CoverUI") && isSeen("DialogUI"));
    expect([player().energy, RunHelper.isOnInGame]).toEqual([12, false]);
    ui("DialogUI").Hide();
  }
  expect(player().GetGameSaved()).not.toBe(null);

  device.readFile = readFile;
  SceneFlow.StartMainGame(false);
  await until("somebody is to be chosen", () => isSeen("EventChooseUI"));
  expect([player().energy, RunHelper.GetMainCom()?.day]).toEqual([7, 0]);
}, 60_000);
