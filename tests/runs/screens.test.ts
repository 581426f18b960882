import { expect, test, vi } from "vitest";
import { memory } from "../../tools/play/screens/memory";
import { ScreenGame, type ScreenStory } from "../../tools/play/screens/ScreenGame";

test("a player who taps whatever he sees gets from home to home, again and again", {
  timeout: 300_000,
}, async () => {
  const game = new ScreenGame();
  for (const say of ["log", "warn"] as const) vi.spyOn(console, say).mockReturnValue();
  vi.spyOn(console, "error").mockImplementation((...words) => game.fault(words.join(" ")));
  const { random } = Math;

  await game.start(1);
  const stories: (ScreenStory & { memory: number })[] = [];
  for (let run = 1; run <= 5; run++) {
    const isLeft = run === 2; // closed in the middle, and gone on with
    stories.push({ ...(await game.playRun({ restarts: isLeft ? 1 : 0 })), memory: memory() });
  }
  Math.random = random;
  vi.restoreAllMocks();

  expect(game.faults).toEqual([]);
  for (const { days, ending } of stories) expect([days > 1, ending]).toEqual([true, expect.stringMatching(/^End_/)]);
  // A few more or less are the sand crabs of that moment; what stays of each run would be hundreds.
  const [, , third, , last] = stories;
  expect(last.timers - third.timers).toBeLessThan(10);
  expect(last.nodes - third.nodes).toBeLessThan(100);
  expect(last.memory - third.memory).toBeLessThan(5);
});
