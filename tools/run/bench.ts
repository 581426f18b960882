/**
 * npm run bench [name]: measures what tests/bench/ asks for, and prints a table. First come the way into the game and what
 * it asks of a phone, against the commit before; `npm run bench way [commit]` and `phone` measure that alone.
 */
import { tool } from "./basics.mjs";

export async function run([name, commit]: string[]) {
  if (!name || name === "way") {
    const { compareWays } = await import("../../tests/bench/way/compare");
    await compareWays(commit);
    if (name) return;
  }
  if (!name || name === "phone") {
    const { comparePhones } = await import("../../tests/bench/phone/compare");
    await comparePhones(commit);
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
