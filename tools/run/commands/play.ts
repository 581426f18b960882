/**
 * npm run play -- --runs 1000 --seed 1 [--bot careful] [--chapter Map1]: plays whole runs, and tells what came of them.
 * tools/play/asked.ts has all that can be asked for.
 */
import { isStale } from "../../content/stamp";
import { type Asked, read, usage } from "../../play/asked";
import { Trouble } from "../basics.mjs";
import { bundled } from "../bundled";
import { needContent } from "../content";

export async function run(args: string[]) {
  if (args.includes("--browser")) return (await import("../../../tests/browser/player/tour")).tour(args);
  const asked = understand(args);
  if (isStale()) await needContent();
  const { good, errors } = await bundled("tools/play/main.ts", [JSON.stringify(asked)], { show: true });
  if (errors) console.error(errors);
  process.exitCode = good ? 0 : 1;
}

function understand(args: string[]): Asked {
  try {
    return read(args);
  } catch (error) {
    throw new Trouble(`${(error as Error).message}\n\n${usage}`);
  }
}
