/** Errors and updates that end a run or prevent it, and lead the player back home. */
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { UserDataMgr } from "../../../../src/data/save/UserDataMgr";
import { player, tables } from "../../../../src/rules/data";
import { stayTextOf } from "../../../../src/rules/end/stayText";
import { GridItem } from "../../../../src/rules/grid/GridItem";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { nowRun, theRun } from "../../../../src/rules/run/now";
import { MainDataComponent } from "../../../../src/rules/state/MainDataComponent";
import { start } from "../../../../src/start/start";
import { SceneFlow } from "../../../../src/world/scenes/SceneFlow";
import { device, isSeen, tap, ui, until } from "./headlessGame";

const isDay = (url: string) => url.includes("fightScene1");
const { readFile } = device;

beforeAll(async () => {
  device.storage.clear(); // an earlier test file in this process may have played on the same device
  // The home already requests the day's files.
  device.readFile = async (url) => {
    if (isDay(url)) throw new Error(`${url} doesn't come`);
    return readFile.call(device, url);
  };
  await start(device, {} as never, async () => {});
  await until("home", () => isSeen("CoverUI"));
});
afterEach(() => vi.restoreAllMocks());

test("a day whose files can't be loaded costs no energy, and the next run begins as usual", async () => {
  const run = Object.assign(new MainDataComponent(), { chapterID: "Map1", day: 4 });
  player().SetGameSaved(UserDataMgr.GameSavedStroageKey, run);
  player().energy = 12;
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
});

test("an error in the rules is shown in a dialog, and leads home", async () => {
  ui("CoverUI").Hide();
  SceneFlow.StartMainGame(false);
  await until("somebody is to be chosen", () => isSeen("EventChooseUI"));
  vi.spyOn(theRun(), "dealEvents").mockImplementation(() => {
    throw new Error("No such event");
  });
  await until("a message", () => isSeen("DialogUI"));
  tap(ui("DialogUI").view?.m_window.m_OKBtn);
  await until("home", () => isSeen("CoverUI"));
  expect([nowRun(), isSeen("DialogUI")]).toEqual([null, false]);
});

test("an update of the events ends a saved run: the player is told why, and gets the items in its safe box", async () => {
  const leaveRun = (safeBox: GridItem[]) => {
    const run = Object.assign(new MainDataComponent(), { chapterID: "Map4", day: 4, safeBox });
    player().SetGameSaved(UserDataMgr.GameSavedStroageKey, run);
  };
  const { dataMD5 } = tables().event;
  const dialogText = () => ui("DialogUI").view?.m_window.m_info.text;
  leaveRun([]);
  tables().event.dataMD5 = "of another release";
  SceneFlow.BackToHome();
  await until("a message", () => isSeen("DialogUI"));
  expect(dialogText()).not.toContain("安全箱");
  ui("DialogUI").Hide();

  tables().event.dataMD5 = dataMD5;
  leaveRun([new GridItem("Axe", 0, 0, 1, 2, 1, 1)]);
  player().GetData().homecoming.sign = "of another stay's days";
  tables().event.dataMD5 = "of the next release";
  SceneFlow.BackToHome();
  await until("a message", () => isSeen("DialogUI"));
  expect([player().GetGameSaved(), player().GetOutdatedRun()]).toEqual([null, null]);
  expect(dialogText()).toContain("安全箱");
  tap(ui("DialogUI").view?.m_window.m_OKBtn);
  await until("the axe is handed over", () => isSeen("InGameSpoilsTransferUI"));
  expect(player().GetData().homecoming).toMatchObject({ things: ["Axe"], days: 4, sign: "" });
  expect(ui("InGameSpoilsTransferUI").view?.m_daysWord.text).toContain(stayTextOf("Map4"));
});
