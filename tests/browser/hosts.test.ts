/** On other hosts, as the sandbox plays them. */
import { expect, test, windows } from "./page";

for (const [size, scale] of [
  ["phone", 390 / 720],
  ["tablet", 1080 / 1280],
] as const)
  test.describe(`in a host of mini-games, without a page, on a ${size}`, () => {
    test.use({ ...windows[size], deviceScaleFactor: 1 });

    test("the game draws its home, sounds, and lets a day begin", async ({ page, shoot }) => {
      const told: string[] = [];
      page.on("console", (line) => told.push(line.text()));
      const sounds: string[] = [];
      page.on("request", (request) => /\.mp3$/.test(request.url()) && sounds.push(request.url()));
      const { width, height } = windows[size].viewport;
      /** Taps so many px above the lower edge until the game has said these words so often; the picture is what it met. */
      const tapUntil = (words: string, times: number, above: number, picture: string) =>
        expect
          .poll(async () => {
            await shoot(`mini-game-${size}-${picture}`);
            await page.touchscreen.tap(width / 2, height - above * scale);
            return told.filter((line) => line.includes(words)).length;
          })
          .toBeGreaterThanOrEqual(times);

      await page.goto(`./miniGame/wechat/?player=${size}${Date.now()}`); // else the server knows him already
      await tapUntil("开始Ecs游戏", 2, 118, "home"); // the second scene is the day
      await tapUntil("AddStartMan(", 1, 185, "day");
      await expect.poll(() => sounds.join()).toMatch(/More\/CDN\/BGM\/(Cover|Day)BGM/);
      expect(told.filter((line) => /No sound|font/.test(line))).toEqual([]);
    });
  });

test.describe("on a page", () => {
  test.use(windows.design);

  test("a part of the game that can't be fetched is asked for again, as often as it takes", async ({
    page,
    shoot,
  }) => {
    const told: string[] = [];
    page.on("console", (line) => told.push(line.text()));
    const count = (words: string) => told.filter((line) => line.includes(words)).length;
    await page.goto("./?host=wechat&failedDownloads=3");
    for (let failed = 1; failed <= 3; failed++) {
      await expect.poll(() => count("子包加载失败")).toBe(failed);
      expect(count("资源加载完成")).toBe(0);
      if (failed === 1) await shoot("download-failed");
      await expect
        .poll(async () => {
          await page.mouse.click(360, 730); // the dialog's button
          return count("加载子包");
        })
        .toBe(failed + 1);
    }
    await expect.poll(() => count("资源加载完成")).toBe(1);
  });
});
