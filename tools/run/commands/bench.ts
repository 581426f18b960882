/**
 * npm run bench [name]: runs the measurements of tests/bench/, and prints a table. "way" (how long players wait for the
 * home and the first choice) and "phone" (the load on a phone) are compared with the commit before, or with another one:
 * `npm run bench way [commit]`.
 */
import { readdirSync } from "node:fs";
import { runTool, UserError } from "../basics.mjs";
import { ensureContent } from "../content";

export async function run([name, commit]: string[]) {
  const pages = readdirSync("tests/bench").flatMap((file) => /(.*)\.bench\.ts$/.exec(file)?.[1] ?? []);
  const names = ["way", "phone", ...pages];
  if (name && !names.includes(name))
    throw new UserError(`There is nothing called ${name} to measure, only ${names.join(", ")}.`);
  if (!name || name === "way") {
    const { compareLoading } = await import("../../../tests/bench/way/compare");
    await compareLoading(commit);
    if (name) return;
  }
  if (!name || name === "phone") {
    const { comparePhones } = await import("../../../tests/bench/phone/compare");
    await comparePhones(commit);
    if (name) return;
  }
  await ensureContent();
  const args = ["bench", "--run", ...(name ? [name] : [])];
  const { good, errors } = await runTool("node_modules/.bin/vitest", args, { show: true });
  console.error(errors);
  process.exitCode = good ? 0 : 1;
}
