/** npm run check [folder]: lint, types and unit tests, of everything but the long tests, or of one folder alone. */
import { existsSync } from "node:fs";
import { type Result, Trouble } from "./basics.mjs";
import { buildContent, refreshBindings } from "./content";
import { lint, quickTests, types, unitTests } from "./judges";

export async function run([given = ""]: string[]) {
  const folder = given.replace(/^\.\/|\/$/g, "");
  if (folder && !existsSync(folder)) throw new Trouble(`There is no ${folder} to check.`);
  const tests = folder && `tests/unit/${folder.replace(/^(src|tests\/unit)\//, "")}`;
  const paths = [folder, tests].filter((path) => path && existsSync(path));

  await refreshBindings();
  const judged = Object.entries({
    lint: lint(paths),
    types: types().then((result) => (folder ? only(paths, result) : result)),
    // They play what is authored. Only what has changed is made anew.
    tests: buildContent().then((content) =>
      !content.good ? content : folder ? unitTests(tests) : quickTests(),
    ),
  }).map(async ([name, judge]) => {
    const { good, output } = await judge;
    const word = output.includes("No test files found") ? "there are none" : "good";
    console.log(good ? `${name}: ${word}` : `\n${name}:\n${output}\n`);
    return good;
  });
  process.exitCode = (await Promise.all(judged)).every(Boolean) ? 0 : 1;
}

/** The compiler reads the whole project; of its errors, those elsewhere don't count. */
export function only(paths: string[], { good, output }: Result): Result {
  const isElsewhere = (error: string) =>
    /^\S+\(\d+,\d+\): /.test(error) && !paths.some((path) => error.startsWith(path));
  const errors = output.split(/\n(?=\S)/).filter((error) => !isElsewhere(error)); // the rest of an error is indented
  return { good: good || !errors.length, output: errors.join("\n") };
}
