/** npm run check [folder]: lint, types and unit tests, of everything but the long tests, or of one folder alone. */
import { existsSync } from "node:fs";
import { dirname } from "node:path";
import { type Result, Trouble } from "./basics.mjs";
import { buildContent, refreshBindings } from "./content";
import { lint, quickTests, types } from "./judges";

export async function run([given = ""]: string[]) {
  const folder = given.replace(/^\.\/|\/$/g, "");
  if (folder && !existsSync(folder)) throw new Trouble(`There is no ${folder} to check.`);
  const tests = folder && testsOf(folder);
  const paths = [folder, tests].filter((path) => path && existsSync(path));

  await refreshBindings();
  const judged = Object.entries({
    lint: lint(paths),
    types: types().then((result) => (folder ? only(paths, result) : result)),
    // They play what is authored. Only what has changed is made anew.
    tests: buildContent().then((content) => (content.good ? quickTests(tests) : content)),
  }).map(async ([name, judge]) => {
    const { good, output } = await judge;
    const word = output.includes("No test files found") ? "there are none" : "good";
    console.log(good ? `${name}: ${word}` : `\n${name}:\n${output}\n`);
    return good;
  });
  process.exitCode = (await Promise.all(judged)).every(Boolean) ? 0 : 1;
}

/** A folder without tests of its own is judged by those of the nearest one above. */
export function testsOf(folder: string) {
  const own = `tests/unit/${folder.replace(/^(src|tests\/unit)\//, "")}`;
  let tests = own;
  while (!existsSync(tests)) tests = dirname(tests);
  return tests === "tests/unit" ? own : tests; // there are none
}

/** The compiler reads the whole project; of its errors, those elsewhere don't count. */
export function only(paths: string[], { good, output }: Result): Result {
  const isElsewhere = (error: string) =>
    /^\S+\(\d+,\d+\): /.test(error) && !paths.some((path) => error.startsWith(path));
  const errors = output.split(/\n(?=\S)/).filter((error) => !isElsewhere(error)); // the rest of an error is indented
  return { good: good || !errors.length, output: errors.join("\n") };
}
