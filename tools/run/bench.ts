/**
 * npm run bench [name]: measures what tests/bench/ asks for, and prints a table. First comes the way into the game, against
 * the commit before; `npm run bench way [commit]` measures that alone.
 */
import { tool } from "./basics.mjs";

export async function run([name, commit]: string[]) {
  if (!name || name === "way") {
    const { compareWays } = await import("../../tests/bench/way/compare");
    await compareWays(commit);
    if (name) return;
  }
  const { good, errors } = await tool(
    "node_modules/.bin/vitest",
    ["bench", "--run", ...(name ? [name] : [])],
    {
      show: true,
    },
  );
  console.error(errors);
  process.exitCode = good ? 0 : 1;
}
