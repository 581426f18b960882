/** Runs a program of ours as one plain file: that is nearly twice as fast as sources that are translated on the way. */
import { basename } from "node:path";
import { build } from "esbuild";
import { tool } from "./basics.mjs";
import { ownFolder } from "./ownFolder";

/** Several may run at once, of one process, too. */
let count = 0;

export async function bundled(entry: string, args: string[], options?: { show?: boolean }) {
  const program = `${ownFolder()}/${basename(entry, ".ts")}-${count++}.mjs`;
  await build({
    entryPoints: [entry],
    outfile: program,
    bundle: true,
    platform: "node",
    format: "esm",
    logLevel: "error",
  });
  return tool(process.execPath, [program, ...args], options);
}
