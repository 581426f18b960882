/** On other hosts, as the sandbox plays them. */
import { expect, test, windows } from "./page";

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
