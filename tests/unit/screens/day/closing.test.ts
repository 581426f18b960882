import { afterEach, expect, test, vi } from "vitest";
import { UserDataMgr } from "../../../../src/data/save/UserDataMgr";
import { player } from "../../../../src/rules/data";
import { AddMode, EventQueue } from "../../../../src/rules/events/EventQueue";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { MainDataComponent } from "../../../../src/rules/state/MainDataComponent";
import { start } from "../../../../src/start/start";
import { SceneFlow } from "../../../../src/world/scenes/SceneFlow";
import {
  device,
  fillPacks,
  goToTheIsland,
  isSeen,
  pass,
  reopen,
  tap,
  things,
  ui,
  until,
} from "./headlessGame";

afterEach(() => vi.restoreAllMocks());

const owned = () => {
  const { passGameTimes, supplyPackTimes, spoils, research } = player().GetData();
  const things = spoils.map(({ id }) => id);
  return { coin: player().coin, runs: passGameTimes, packs: supplyPackTimes, things, research };
};

test("a player who closes the game before the first day gets his energy back; one who continues a run doesn't", async () => {
  await start(device, {} as never, async () => {});
  await until("home", () => isSeen("CoverUI"));
  player().energy = 12;
  SceneFlow.StartMainGame(false);
  await until("somebody is to be chosen", () => isSeen("EventChooseUI"));
  expect(player().energy).toBe(7);
  for (let i = 0; i < 2; i++) {
    await reopen();
    expect(player().energy).toBe(12);
  }

  const run = Object.assign(new MainDataComponent(), { chapterID: "Map1", day: 4 });
  player().SetGameSaved(UserDataMgr.GameSavedStroageKey, run);
  SceneFlow.ContinueSavedGame();
  await until("the next morning", () => RunHelper.GetMainCom()?.day === 5);
  await reopen();
  expect(player().energy).toBe(7);
});

test("a survivor who is out while the game is closed is still out when the run is continued, with all his items", async () => {
  await goToTheIsland();
  const main = RunHelper.GetMainCom();
  if (!main) throw new Error("There is no run");
  const [who] = main.manList;
  const away = { isOutside: 1, isAdventure: 1, OutsideDay: 3, OutsideDest: "Seafront", bag: ["Umbrella"] };
  Object.assign(who, away);
  player().SetGameSaved(UserDataMgr.GameSavedStroageKey, main);
  await reopen();
  SceneFlow.ContinueSavedGame();
  await until("the next morning", () => RunHelper.GetMainCom()?.day === main.day + 1);
  expect(RunHelper.GetUnit(who.id)).toMatchObject({ ...away, OutsideDayRange: who.OutsideDayRange });
});

const transfer = () => ui("InGameSpoilsTransferUI").view;
const result = () => ui("GameResultUI").view;
const openPack = () => tap(ui("OpenSupplyPackUI").view?.m_openBtn);
/** Taps the next button on the way home; returns false when the home is open. */
function goOn() {
  if (isSeen("AwardCardUI")) tap(ui("AwardCardUI").view?.m_SureBtn);
  else if (isSeen("OpenSupplyPackUI")) openPack();
  else if (isSeen("InGameSpoilsTransferUI")) {
    tap(transfer()?.m_QuickTransferBtn);
    tap(transfer()?.m_SaveBtn);
  } else if (isSeen("GameResultUI"))
    tap(result()?.m_Type.page === "SupplyPack" ? result()?.m_GetSupplyPackBtn : result()?.m_homeBtn);
  else if (isSeen("EndUI")) tap(ui("EndUI").view);
  else return !isSeen("CoverUI");
  return true;
}
async function goOnUntil(isSo: () => boolean) {
  for (let i = 0; i < 60 && !isSo(); i++) {
    goOn();
    pass(900);
    await device.settle();
  }
  expect(isSo()).toBe(true);
}
const isAtHome = () => !goOn();

test.each<[moment: string, goThere: () => unknown]>([
  ["the story is told", () => pass(600)],
  ["its title is read", () => goOnUntil(() => ui("EndUI").pageIndex >= ui("EndUI").pageStrList.length)],
  ["things are handed over", () => goOnUntil(() => isSeen("InGameSpoilsTransferUI"))],
  ["the result is there", () => goOnUntil(() => isSeen("GameResultUI"))],
  ["the lid comes off a pack", () => goOnUntil(() => isSeen("OpenSupplyPackUI")).then(openPack)],
  ["one of two packs is open", () => goOnUntil(() => isSeen("AwardCardUI"))],
])(
  "a player who closes the game while %s gets the same rewards as one who doesn't",
  async (_, goThere) => {
    fillPacks(888);
    await goToTheIsland();
    player().SetSpoils([]);
    const before = owned();
    const main = RunHelper.GetMainCom();
    const rewards = { dayScorePoint: 300, challengeTask: [], safeBox: things("Axe"), rewardSupplyPack: 2 };
    Object.assign(main ?? {}, { day: 12, ...rewards });
    EventQueue.AddNewEvent("End_NoOneSurvived", "Main", -1, AddMode.now, true);
    await until("the ending is told", () => isSeen("EndUI"));
    await goThere();

    await reopen();
    expect(player().GetGameSaved()).toBe(null);
    await goOnUntil(isAtHome);
    const all = { coin: before.coin + 300 + 2 * 888, runs: before.runs + 1, packs: before.packs + 2 };
    expect(owned()).toMatchObject({ ...all, things: ["Axe"] });
    await reopen();
    expect([isAtHome(), owned()]).toMatchObject([true, { ...all, things: ["Axe"] }]);
  },
  120_000,
);
