/** On a phone, by touch, with the release as it is and in real time: from the loading picture into a day. */
import { expect, test, windows } from "./page";

// Without a graphics card each dot costs time.
test.use({ ...windows.phone, deviceScaleFactor: 1 });

test("a new player answers the first question by taps alone", async ({ page, shoot }) => {
  const told: string[] = [];
  page.on("console", (line) => told.push(line.text()));
  const { width, height } = windows.phone.viewport;
  /** Taps once a second, so far from the lower edge, until the game has said these words so often. */
  const tapUntil = (words: string, times: number, fromBottom: number) =>
    expect
      .poll(async () => {
        await page.touchscreen.tap(width / 2, height - fromBottom);
        return told.filter((line) => line.includes(words)).length;
      })
      .toBe(times);

  await page.goto("./");
  await tapUntil("开始Ecs游戏", 2, 64); // the home's green button: the second scene is the day
  await shoot("day-begins");
  await tapUntil("AddStartMan(", 1, 100);
  await shoot("day-first-answer");
});
