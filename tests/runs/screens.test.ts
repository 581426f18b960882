import { expect, onTestFinished, test } from "vitest";
import { memory } from "../../tools/play/screens/memory";
import { ScreenGame, type ScreenStory } from "../../tools/play/screens/ScreenGame";

test("a player who taps whatever he sees gets from home to home, again and again", {
  timeout: 300_000,
}, async () => {
  const game = new ScreenGame();
  const giveBack = game.takeConsole();
  const { random } = Math;
  onTestFinished(() => {
    giveBack();
    Math.random = random;
  });

  await game.start(1);
  const stories: (ScreenStory & { memory: number })[] = [];
  for (let run = 1; run <= 5; run++) {
    const isLeft = run === 2; // closed in the middle, and gone on with
    stories.push({ ...(await game.playRun({ restarts: isLeft ? 1 : 0 })), memory: memory() });
  }

  expect(game.faults).toEqual([]);
  for (const { days, ending } of stories)
    expect([days > 1, ending]).toEqual([true, expect.stringMatching(/^End_/)]);
  // A few more or less are of that moment; what stays of each run would be hundreds.
  const [, , third, , last] = stories;
  expect(last.timers - third.timers).toBeLessThan(10);
  expect(last.nodes - third.nodes).toBeLessThan(100);
  expect(last.memory - third.memory).toBeLessThan(5);
});
