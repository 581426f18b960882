/** Plays the unchanged release on a phone in real time, from the loading screen into the first day. */
import { START_BUTTON, test, windows } from "./page";

// A low resolution saves time on machines without a graphics card.
test.use({ ...windows.phone, deviceScaleFactor: 1 });

test("a new player answers the first question by taps alone", async ({ page, shoot, tapUntil }) => {
  await page.goto("./");
  await tapUntil("开始Ecs游戏", 2, START_BUTTON, "home"); // the second scene is the day
  await tapUntil("AddStartMan(", 1, 185, "day-begins");
  await shoot("day-first-answer");
});
