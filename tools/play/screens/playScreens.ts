/** What `npm run play -- --screens` does: runs on one save through the real screens, and what went wrong in them. */
import type { Player } from "../Player";
import { memory } from "./memory";
import { Reader } from "./Reader";
import { ScreenGame } from "./ScreenGame";

/**
 * True when nothing went wrong. Without a place they go to the first island, by a new player; without a bot that reads,
 * whatever is there is tapped.
 */
export async function playScreens(seed: number, runs: number, place = "", bot: Player | null = null) {
  const game = new ScreenGame();
  const { log } = console;
  const giveBack = game.takeConsole();
  let [done, days] = [0, 0];
  try {
    await game.start(seed);
    if (place) await game.travelTo(place);
    if (bot) game.finger.reader = new Reader(bot);
    for (; done < runs; done++) {
      const { chapter, days: lasted, ending, coins } = await game.playRun({ restarts: done % 2 });
      days += lasted;
      log(
        `Run ${done + 1}: ${chapter}, ${lasted} days, ${ending}, ${coins} coins at home, ${memory().toFixed(1)} MB held`,
      );
    }
  } catch (stuck) {
    game.fault(stuck);
  }
  giveBack();
  for (const fault of new Set(game.faults)) console.error(`\n${fault}`);
  const minutes = Math.round(game.played / 60_000);
  console.log(
    `${done} of ${runs} runs, ${days} days, ${game.finger.taps} taps in ${minutes} minutes of game time, ` +
      `${game.faults.length} faults; seed ${seed}`,
  );
  return game.faults.length === 0;
}
