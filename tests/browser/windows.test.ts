/** The game is open in two windows of one browser, and the player changes between them. */
import type { Page } from "@playwright/test";
import { expect, test, windows } from "./page";
import { Player } from "./player/Player";
import type { game as Game, GameView } from "./player/page";
import { useTestScript } from "./player/testScript";
import { ChromiumWindow } from "./player/windows/ChromiumWindow";

declare const game: typeof Game;

test.use({ ...windows.phone, deviceScaleFactor: 1 });

const owned = (page: Page) => page.evaluate(() => game.owned());
/** Touches an empty place of the window, and waits until both windows have noticed. */
async function activate(page: Page) {
  await page.touchscreen.tap(2, 2);
  await page.evaluate(() => game.look(30));
}

/** Targets that lead from the home to the first morning. */
const toFirstDay = /^btn_go|^Btn\d|^GuideTipConfirmBtn|^BagItem|^btn_close/;
const isAtHome = ({ screen }: GameView) => screen === "CoverUI";
const isFirstDay = ({ progress }: GameView) => progress.startsWith("day 1");

test("what is earned in one window is there in the other one, and so is the run", async ({
  page: older,
  context,
}) => {
  test.setTimeout(1_800_000);
  const newer = await context.newPage();
  for (const page of [older, newer]) await useTestScript(page);
  const [olderPlayer, newerPlayer] = [older, newer].map(
    (page, i) => new Player(new ChromiumWindow(page), i + 1, async () => {}),
  );
  const look = (page: Page) => page.evaluate(() => game.look(1));

  await olderPlayer.open();
  await olderPlayer.playUntil(isFirstDay, 600, toFirstDay);
  await newerPlayer.open();
  await newerPlayer.playUntil(isAtHome, 60, /^$/);
  await newer.evaluate(() => game.look(200)); // shown for 7 s without a touch
  await older.evaluate(() => game.payForSharing(100));
  await activate(newer);
  expect(await owned(newer)).toMatchObject({ coins: 100 });
  await newer.evaluate(() => game.payForSharing(500));

  await activate(older);
  expect([await owned(older), await look(older)]).toMatchObject([
    { coins: 600 },
    { progress: expect.stringMatching(/^day 1/) },
  ]);
  await older.evaluate(() => game.ask("End_NoOneSurvived"));
  await olderPlayer.playUntil(isAtHome, 600, /^EndUI|^homeBtn/);
  const after = await owned(older);
  expect(after.runs).toBe(1);

  await activate(newer);
  expect(await owned(newer)).toEqual(after);
  await newerPlayer.playUntil(isFirstDay, 600, toFirstDay);
  const { energy } = await owned(newer);
  await activate(older);
  await older.evaluate(() => game.payForSharing(7));
  await activate(newer);
  expect(isFirstDay(await look(newer))).toBe(true);
  expect(await owned(newer)).toEqual({ ...after, energy, coins: after.coins + 7 });
});
