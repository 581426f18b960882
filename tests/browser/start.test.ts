import { expect, test, windows } from "./page";

/** Bytes of a picture in one colour are far fewer. */
const DRAWN = 50_000;

for (const [name, window] of Object.entries(windows)) {
  test.describe(name, () => {
    test.use(window);
    test("the page opens and draws the game", async ({ page, shoot }) => {
      await page.goto("./");
      await expect(page.locator("canvas")).toBeVisible();
      const seen = async () => (await page.screenshot({ scale: "css" })).length;
      await expect.poll(seen).toBeGreaterThan(DRAWN);
      await shoot(`start-${name}`);
    });
  });
}
