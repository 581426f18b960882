/**
 * npm run play -- --runs 1000 --seed 1 [--bot careful] [--chapter Map1]: plays whole runs, and tells what came of them.
 * npm run play -- --screens --seed 1 [--runs 3]: the same through the real screens.
 * npm run play -- --career 40 [--videos]: that many runs on one save, and what a player has of them.
 */
import { rmSync } from "node:fs";
import { build } from "esbuild";
import { tool } from "./basics.mjs";

/** Several may play at once. */
const PROGRAM = `build/cache/play-${process.pid}.mjs`;

export async function run(args: string[]) {
  // One plain file runs nearly twice as fast as sources that are translated on the way.
  await build({
    entryPoints: ["tools/play/main.ts"],
    outfile: PROGRAM,
    bundle: true,
    platform: "node",
    format: "esm",
    logLevel: "error",
  });
  const { good, errors } = await tool(process.execPath, [PROGRAM, ...args], { show: true });
  rmSync(PROGRAM, { force: true });
  if (errors) console.error(errors);
  process.exitCode = good ? 0 : 1;
}
