/** `npm run play -- --screens`: plays runs on one save through the real screens, and prints the faults. */
import type { Bot } from "../Bot";
import { heapUsedMb } from "./memory";
import { ScreenBot } from "./ScreenBot";
import { ScreenGame } from "./ScreenGame";

/**
 * Returns true without faults. Without a place a new player goes to the first island; without a bot all taps are random.
 */
export async function playScreens(seed: number, runs: number, place = "", bot: Bot | null = null) {
  const game = new ScreenGame();
  const { log } = console;
  const restoreConsole = game.interceptConsole();
  let [done, days] = [0, 0];
  try {
    await game.start(seed);
    if (place) await game.travelTo(place);
    if (bot) game.tapper.screenBot = new ScreenBot(bot);
    for (; done < runs; done++) {
      const { chapter, days: lasted, ending, coins } = await game.playRun({ restarts: done % 2 });
      days += lasted;
      log(
        `Run ${done + 1}: ${chapter}, ${lasted} days, ${ending}, ${coins} coins at home, ${heapUsedMb().toFixed(1)} MB held`,
      );
    }
  } catch (error) {
    game.addFault(error);
  }
  restoreConsole();
  for (const fault of new Set(game.faults)) console.error(`\n${fault}`);
  const minutes = Math.round(game.playedMs / 60_000);
  console.log(
    `${done} of ${runs} runs, ${days} days, ${game.tapper.taps} taps in ${minutes} minutes of game time, ` +
      `${game.faults.length} faults; seed ${seed}`,
  );
  return game.faults.length === 0;
}
