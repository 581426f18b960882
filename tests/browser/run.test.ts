/** On a phone, by touch alone: from the loading bar through a run, home again, and on with the next one. */
import { isUsual } from "../../tools/play/screens/usual";
import { expect, test, windows } from "./page";
import { onward, Player } from "./player/Player";
import type { game as Game, Sight } from "./player/page";
import { watch } from "./player/watch";
import { ChromiumWindow } from "./player/windows/ChromiumWindow";

declare const game: typeof Game;

// Without a graphics card each dot costs time.
test.use({ ...windows.phone, deviceScaleFactor: 1 });

/** Another number makes other choices: `SEED=2 npx playwright test -c tests/browser run`. */
const SEED = Number(process.env.SEED ?? 1);

const ofADay = [
  ...["day", "DiaryUI-Diary", "DiaryUI-Packs", "DiaryUI-Task", "DiaryUI-Diary-again"],
  ...["EventChooseUI", "EventItemPickUI", "WareUI", "HarvestAreaUI"],
  ...["MapUI", "GoOutPrepareUI"],
  ...["MiniGameFindItemUI", "GetRewardUI"],
];
const ofAnEnd = [
  ...["EndUI", "EndUI-title"],
  ...["GameResultUI-SupplyPack", "OpenSupplyPackUI", "AwardCardUI", "GameResultUI-Result"],
];

const isFullSafe = ({ name, things }: Sight["grids"][0]) => name === "SafeBox" && things > 0;

test("a whole run, and the next one after a reload", async ({ page, shoot }) => {
  test.setTimeout(1_800_000); // it takes two minutes, but a busy machine is no fault
  const player = new Player(new ChromiumWindow(page), SEED, (screen) => shoot(`run-${screen}`));
  player.playsGames = true;
  const warnings: string[] = [];
  page.on("console", (line) => {
    const text = line.text();
    const isFault = line.type() === "warning" && !isUsual(text) && !text.includes("GPU stall"); // of screenshots
    if (isFault) warnings.push(`${text} after ${player.past.at(-1)}`);
  });
  const met = (...screens: string[]) => screens.every((screen) => player.met.has(screen));

  await watch(page);
  await player.open();
  await player.playUntil(({ screen }) => screen === "EventChooseUI-start", 10, /^btn_go/);
  expect(player.past.length, "touches until the first choice").toBeLessThanOrEqual(3);
  await player.playUntil(() => met(...ofADay), 600);
  await player.playUntil(() => met("EndUI"), 300, onward);
  await player.playUntil(() => met(...ofAnEnd), 2000); // who has earned no supply pack has to play again
  await player.playUntil(({ screen }) => screen === "CoverUI", 600);

  await page.evaluate(() => game.giveSafeBox());
  await player.playUntil(({ screen }) => screen === "HarvestAreaUI", 800);
  await player.playUntil(() => met("HarvestAreaUI-card"), 200, /^BagItem/);
  await player.playUntil(({ grids }) => grids.some(isFullSafe), 200, /^BagItem/);
  await player.playUntil(({ moment }) => moment.startsWith("day 2"), 400, onward);
  await player.open();
  await player.playUntil(() => met("ContinueGameUI"), 60, /^btn_go/);
  await player.playUntil(() => met("InGameSpoilsTransferUI"), 60, /^btn_new/);
  expect(warnings, `warnings with seed ${SEED}`).toEqual([]);
});
