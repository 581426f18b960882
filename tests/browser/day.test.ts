/** On a phone, by touch, with the release as it is and in real time: from the loading picture into a day. */
import { GO, test, windows } from "./page";

// Without a graphics card each dot costs time.
test.use({ ...windows.phone, deviceScaleFactor: 1 });

test("a new player answers the first question by taps alone", async ({ page, shoot, tapUntil }) => {
  await page.goto("./");
  await tapUntil("开始Ecs游戏", 2, GO, "home"); // the second scene is the day
  await tapUntil("AddStartMan(", 1, 185, "day-begins");
  await shoot("day-first-answer");
});
