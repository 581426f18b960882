/** Runs a program of ours as one plain file: that is nearly twice as fast as sources that are translated on the way. */
import { rmSync } from "node:fs";
import { basename } from "node:path";
import { build } from "esbuild";
import { tool } from "./basics.mjs";

/** Several may run at once, of one process, too. */
let count = 0;

export async function bundled(entry: string, args: string[], options?: { show?: boolean }) {
  const program = `build/cache/${basename(entry, ".ts")}-${process.pid}-${count++}.mjs`;
  await build({
    entryPoints: [entry],
    outfile: program,
    bundle: true,
    platform: "node",
    format: "esm",
    logLevel: "error",
  });
  process.on("exit", () => rmSync(program, { force: true }));
  return tool(process.execPath, [program, ...args], options);
}
