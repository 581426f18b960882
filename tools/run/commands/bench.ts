/**
 * npm run bench [name]: measures what tests/bench/ asks for, and prints a table. First come the way into the game and what
 * it asks of a phone, against the commit before; `npm run bench way [commit]` and `phone` measure that alone.
 */
import { readdirSync } from "node:fs";
import { Trouble, tool } from "../basics.mjs";
import { needContent } from "../content";

export async function run([name, commit]: string[]) {
  const pages = readdirSync("tests/bench").flatMap((file) => /(.*)\.bench\.ts$/.exec(file)?.[1] ?? []);
  const names = ["way", "phone", ...pages];
  if (name && !names.includes(name))
    throw new Trouble(`There is nothing called ${name} to measure, only ${names.join(", ")}.`);
  if (!name || name === "way") {
    const { compareWays } = await import("../../../tests/bench/way/compare");
    await compareWays(commit);
    if (name) return;
  }
  if (!name || name === "phone") {
    const { comparePhones } = await import("../../../tests/bench/phone/compare");
    await comparePhones(commit);
    if (name) return;
  }
  await needContent();
  const args = ["bench", "--run", ...(name ? [name] : [])];
  const { good, errors } = await tool("node_modules/.bin/vitest", args, { show: true });
  console.error(errors);
  process.exitCode = good ? 0 : 1;
}
