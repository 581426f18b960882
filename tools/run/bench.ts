/** npm run bench [name]: measures what tests/bench/ asks for, and prints a table. */
import { tool } from "./basics.mjs";

export async function run(names: string[]) {
  const { good, errors } = await tool("node_modules/.bin/vitest", ["bench", "--run", ...names], {
    show: true,
  });
  console.error(errors);
  process.exitCode = good ? 0 : 1;
}
