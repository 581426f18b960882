/**
 * npm run play -- --runs 1000 --seed 1 [--bot careful] [--chapter Map1]: plays whole runs, and prints their results.
 * tools/play/options.ts lists all options.
 */
import { isStale } from "../../content/stamp";
import { type PlayOptions, parseOptions, usage } from "../../play/options";
import { UserError } from "../basics.mjs";
import { ensureContent } from "../content";
import { runBundled } from "../runBundled";

export async function run(args: string[]) {
  if (args.includes("--browser"))
    return (await import("../../../tests/browser/player/playInBrowser")).playInBrowser(args);
  const options = parseArguments(args);
  if (isStale()) await ensureContent();
  const { good, errors } = await runBundled("tools/play/main.ts", [JSON.stringify(options)], { show: true });
  if (errors) console.error(errors);
  process.exitCode = good ? 0 : 1;
}

function parseArguments(args: string[]): PlayOptions {
  try {
    return parseOptions(args);
  } catch (error) {
    throw new UserError(`${(error as Error).message}\n\n${usage}`);
  }
}
