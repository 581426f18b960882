/** The game is open twice, side by side, and the player goes from one window to the other. */
import type { Page } from "@playwright/test";
import { expect, test, windows } from "./page";
import { Player } from "./player/Player";
import type { game as Game, Sight } from "./player/page";
import { watch } from "./player/watch";
import { ChromiumWindow } from "./player/windows/ChromiumWindow";

declare const game: typeof Game;

test.use({ ...windows.phone, deviceScaleFactor: 1 });

const owned = (page: Page) => page.evaluate(() => game.owned());
/** A touch where nothing lies, and a moment in which the windows hear of each other. */
async function comeTo(page: Page) {
  await page.touchscreen.tap(2, 2);
  await page.evaluate(() => game.look(30));
}

/** The way from the home to the first morning. */
const out = /^btn_go|^Btn\d|^GuideTipConfirmBtn|^BagItem|^btn_close/;
const isAtHome = ({ screen }: Sight) => screen === "CoverUI";
const isFirstDay = ({ moment }: Sight) => moment.startsWith("day 1");

test("what is earned in one window is there in the other one, and so is the run", async ({
  page: older,
  context,
}) => {
  test.setTimeout(1_800_000);
  const newer = await context.newPage();
  for (const page of [older, newer]) await watch(page);
  const [here, there] = [older, newer].map(
    (page, i) => new Player(new ChromiumWindow(page), i + 1, async () => {}),
  );
  const look = (page: Page) => page.evaluate(() => game.look(1));

  await here.open();
  await here.playUntil(isFirstDay, 600, out);
  await there.open();
  await there.playUntil(isAtHome, 60, /^$/);
  await newer.evaluate(() => game.look(200)); // looked at for 7 s, and nothing more
  await older.evaluate(() => game.payForSharing(100));
  await comeTo(newer);
  expect(await owned(newer)).toMatchObject({ coins: 100 });
  await newer.evaluate(() => game.payForSharing(500));

  await comeTo(older);
  expect([await owned(older), await look(older)]).toMatchObject([
    { coins: 600 },
    { moment: expect.stringMatching(/^day 1/) },
  ]);
  await older.evaluate(() => game.ask("End_NoOneSurvived"));
  await here.playUntil(isAtHome, 600, /^EndUI|^homeBtn/);
  const after = await owned(older);
  expect(after.runs).toBe(1);

  await comeTo(newer);
  expect(await owned(newer)).toEqual(after);
  await there.playUntil(isFirstDay, 600, out);
  const { energy } = await owned(newer);
  await comeTo(older);
  await older.evaluate(() => game.payForSharing(7));
  await comeTo(newer);
  expect(isFirstDay(await look(newer))).toBe(true);
  expect(await owned(newer)).toEqual({ ...after, energy, coins: after.coins + 7 });
});
