/** Plays by touch on a phone: from the loading screen through a run, home again, and on with the next run. */
import { isExpectedWarning } from "../../tools/play/screens/expectedWarnings";
import { expect, test, windows } from "./page";
import { onward, Player } from "./player/Player";
import type { game as Game, GameView } from "./player/page";
import { useTestScript } from "./player/testScript";
import { ChromiumWindow } from "./player/windows/ChromiumWindow";

declare const game: typeof Game;

// A low resolution saves time on machines without a graphics card.
test.use({ ...windows.phone, deviceScaleFactor: 1 });

/** Another seed gives other choices: `SEED=2 npx playwright test -c tests/browser run`. */
const SEED = Number(process.env.SEED ?? 1);

const screensOfADay = [
  ...["day", "DiaryUI-Diary", "DiaryUI-Packs", "DiaryUI-Task", "DiaryUI-Diary-again"],
  ...["EventChooseUI", "EventItemPickUI", "WareUI", "HarvestAreaUI"],
  ...["MapUI", "GoOutPrepareUI"],
  ...["MiniGameFindItemUI", "GetRewardUI"],
];
const screensOfTheEnd = [
  ...["EndUI", "EndUI-title"],
  ...["GameResultUI-SupplyPack", "OpenSupplyPackUI", "AwardCardUI", "GameResultUI-Result"],
];

const isFullSafe = ({ name, things }: GameView["grids"][0]) => name === "SafeBox" && things > 0;

test("a whole run, and the next one after a reload", async ({ page, shoot }) => {
  test.setTimeout(1_800_000); // it takes two minutes, but a busy machine is no fault
  const player = new Player(new ChromiumWindow(page), SEED, (screen) => shoot(`run-${screen}`));
  player.playsGames = true;
  const warnings: string[] = [];
  page.on("console", (line) => {
    const text = line.text();
    const isFault = line.type() === "warning" && !isExpectedWarning(text) && !text.includes("GPU stall"); // caused by screenshots
    if (isFault) warnings.push(`${text} after ${player.touches.at(-1)}`);
  });
  const hasSeen = (...screens: string[]) => screens.every((screen) => player.seenScreens.has(screen));

  await useTestScript(page);
  await player.open();
  await player.playUntil(({ screen }) => screen === "EventChooseUI-start", 10, /^btn_go/);
  expect(player.touches.length, "touches until the first choice").toBeLessThanOrEqual(3);
  await player.playUntil(() => hasSeen(...screensOfADay), 600);
  await player.playUntil(() => hasSeen("EndUI"), 300, onward);
  await player.playUntil(() => hasSeen(...screensOfTheEnd), 2000); // a run without a supply pack is followed by another one
  await player.playUntil(({ screen }) => screen === "CoverUI", 600);

  await page.evaluate(() => game.giveSafeBox());
  await player.playUntil(({ screen }) => screen === "HarvestAreaUI", 800);
  await player.playUntil(() => hasSeen("HarvestAreaUI-card"), 200, /^BagItem/);
  // A story may use up what was put into the safe box before the next morning is saved: then the player does it again.
  for (let day = 2; !(await page.evaluate(() => game.hasSavedThings())); day++) {
    await player.playUntil(({ screen }) => screen === "HarvestAreaUI", 800);
    await player.playUntil(({ grids }) => grids.some(isFullSafe), 200, /^BagItem/);
    await player.playUntil(({ progress }) => progress.startsWith(`day ${day},`), 400, onward);
  }
  await player.open();
  await player.playUntil(() => hasSeen("ContinueGameUI"), 60, /^btn_go/);
  await player.playUntil(() => hasSeen("InGameSpoilsTransferUI"), 60, /^btn_new/);
  expect(warnings, `warnings with seed ${SEED}`).toEqual([]);
});
