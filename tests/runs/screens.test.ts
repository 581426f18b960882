import { expect, onTestFinished, test } from "vitest";
import { player, tables } from "../../src/rules/data";
import { RunHelper } from "../../src/rules/RunHelper";
import { jump } from "../../src/screens/testers/jump";
import { heapUsedMb } from "../../tools/play/screens/memory";
import { ScreenGame, type ScreenRunSummary } from "../../tools/play/screens/ScreenGame";

async function open(seed: number) {
  const game = new ScreenGame();
  const restoreConsole = game.interceptConsole();
  const { random } = Math;
  onTestFinished(() => {
    restoreConsole();
    Math.random = random;
  });
  await game.start(seed);
  return game;
}

test("random taps on the screens for talents and research spend coins correctly", async () => {
  const game = await open(2);
  await game.playOnScreen("TalentUI", 0); // waits until the save is loaded
  const user = player();
  user.coin = 150_000;
  user.diamond = 1500;
  for (const name of ["TalentUI", "GlobalBuffResearchUI", "OutsideTalentUI", "InstituteUI"] as const)
    await game.playOnScreen(name, 90_000);

  expect(game.faults).toEqual([]);
  const { talentData, globalResearchList } = user.GetData();
  const learned = [...talentData.unlock, ...talentData.unlockBig];
  expect([learned.length > 3, new Set(learned).size]).toEqual([true, learned.length]);
  const prices = learned.map((id) => tables().outsideTalent.Get(id)?.NeedCoin ?? 0);
  expect(user.coin).toBeGreaterThan(150_000 - prices.reduce((sum, price) => sum + price, 0) - 105_000);
  expect([user.coin >= 0, user.diamond >= 0, globalResearchList.length > 1]).toEqual([true, true, true]);
});

test("testers can jump to any island, day, event and screen", async () => {
  const game = await open(3);
  await game.playOnScreen("TalentUI", 0);
  for (const [words, chapter, day, event] of [
    ["Map2,12,Daily_M2_Goat", "Map2", 12, "Daily_M2_Goat"],
    ["Qiyu_BottleShow_Game,MiniGameRunUI", "Map2", 12, "Qiyu_BottleShow_Game"],
    ["30", "Map2", 30, ""],
  ] as const) {
    jump(words);
    await game.passFrames(300);
    const main = RunHelper.GetMainCom();
    expect([main?.chapterID, main?.day]).toEqual([chapter, day]);
    if (event) expect(RunHelper.GetNowEvent()?.id).toBe(event);
  }
  expect(game.faults).toEqual([]);
});

test("random taps lead through several runs without errors or leaks", async () => {
  const game = await open(1);
  const summaries: (ScreenRunSummary & { memory: number })[] = [];
  for (let run = 1; run <= 5; run++) {
    const isInterrupted = run === 2; // the game is closed and opened again during the run
    summaries.push({ ...(await game.playRun({ restarts: isInterrupted ? 1 : 0 })), memory: heapUsedMb() });
  }

  expect(game.faults).toEqual([]);
  for (const { days, ending } of summaries)
    expect([days > 1, ending]).toEqual([true, expect.stringMatching(/^End_/)]);
  // A few more or less are chance; a leak would add hundreds in each run.
  const [, , third, , last] = summaries;
  expect(last.timers - third.timers).toBeLessThan(10);
  expect(last.nodes - third.nodes).toBeLessThan(100);
  expect(last.memory - third.memory).toBeLessThan(15); // 1 was measured; a leak of a run's screens costs 3 in each run
});
