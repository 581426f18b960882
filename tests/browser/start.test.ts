import { expect, test, windows } from "./page";

test("a browser that is too old for the script says so", async ({ browser, baseURL }) => {
  const page = await browser.newPage({ baseURL });
  await page.route("**/assets/index-*.js", (route) => {
    const headers = { "Access-Control-Allow-Origin": "*" };
    return route.fulfill({ body: "/(?<wrong/", contentType: "text/javascript", headers });
  });
  await page.goto("./");
  await expect(page.getByText("请换一个新一点的")).toBeVisible();
  await page.close();
});

test("when the script hangs, the page says so until it has come", async ({ page }) => {
  await page.clock.install();
  let arrive = () => {};
  const arrival = new Promise<void>((go) => {
    arrive = go;
  });
  await page.route("**/assets/index-*.js", async (route) => {
    await arrival;
    await route.continue();
  });
  await page.goto("./", { waitUntil: "commit" });
  const message = page.getByText("再刷新一次");
  await expect(message).toBeHidden();
  await page.clock.runFor(60_000);
  await expect(message).toBeVisible();
  arrive();
  await expect(message).toBeHidden();
});

/** Bytes of a screenshot; one in a single colour has far fewer. */
const MIN_SCREENSHOT_BYTES = 50_000;

for (const [name, window] of Object.entries(windows)) {
  test.describe(name, () => {
    test.use(window);
    test("the page opens and draws the game", async ({ page, shoot }) => {
      await page.goto("./");
      await expect(page.locator("canvas")).toBeVisible();
      const seen = async () => (await page.screenshot({ scale: "css" })).length;
      await expect.poll(seen).toBeGreaterThan(MIN_SCREENSHOT_BYTES);
      await shoot(`start-${name}`);
    });
  });
}
