import { expect, test, windows } from "./page";

for (const [name, window] of Object.entries(windows)) {
  test.describe(name, () => {
    test.use(window);
    test("the page opens and shows its canvas", async ({ page, shoot }) => {
      await page.goto("./");
      await expect(page.locator("canvas")).toBeVisible();
      await shoot(`start-${name}`);
    });
  });
}
