/**
 * Bundles a program of ours into one file and runs it, which is nearly twice as fast as translating its sources while it
 * runs.
 */
import { basename } from "node:path";
import { build } from "esbuild";
import { runTool } from "./basics.mjs";
import { tempFolder } from "./tempFolder";

/** Numbers the bundles, since one process may run several at once. */
let bundleCount = 0;

export async function runBundled(entry: string, args: string[], options?: { show?: boolean }) {
  const program = `${tempFolder()}/${basename(entry, ".ts")}-${bundleCount++}.mjs`;
  await build({
    entryPoints: [entry],
    outfile: program,
    bundle: true,
    platform: "node",
    format: "esm",
    logLevel: "error",
  });
  return runTool(process.execPath, [program, ...args], options);
}
