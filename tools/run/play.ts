/**
 * npm run play -- --runs 1000 --seed 1 [--bot careful] [--chapter Map1]: plays whole runs, and tells what came of them.
 * npm run play -- --screens --seed 1 [--runs 3]: the same through the real screens.
 * npm run play -- --browser firefox [--seed 1]: on the page itself, in any browser.
 * npm run play -- --traits: what each trait does within two days.
 * npm run play -- --career 40 [--videos]: that many runs on one save, and what a player has of them.
 */
import { bundled } from "./bundled";

export async function run(args: string[]) {
  if (args.includes("--browser")) return (await import("../../tests/browser/player/tour")).tour(args);
  const { good, errors } = await bundled("tools/play/main.ts", args, { show: true });
  if (errors) console.error(errors);
  process.exitCode = good ? 0 : 1;
}
