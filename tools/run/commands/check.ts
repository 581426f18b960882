/**
 * npm run check [folder]: lint, types and unit tests, of everything but the long tests, or of one folder alone; of what is
 * authored the rule texts, too, and whatever else `npm test` finds wrong with it when its folder is asked for.
 */
import { existsSync } from "node:fs";
import { dirname, relative } from "node:path";
import { type Result, Trouble } from "../basics.mjs";
import { lint, quickTests, types } from "../codeChecks";
import { buildContent, checkContent, checkRules, refreshBindings } from "../content";

export async function run([given = ""]: string[]) {
  const folder = relative("", given);
  if (folder && !existsSync(folder)) throw new Trouble(`There is no ${folder} to check.`);
  const tests = folder && testsOf(folder);
  const paths = [folder, tests].filter((path) => path && existsSync(path));

  await refreshBindings();
  const content = buildContent(); // only what has changed is made anew
  const judged = Object.entries({
    lint: lint(paths),
    types: types().then((result) => (folder ? only(paths, result) : result)),
    // A story may ask for what isn't there, and every test of stories still be good.
    ...(!folder && { rules: checkRules() }),
    ...(folder.startsWith("content") && {
      content: content.then((built) => (built.good ? checkContent() : built)),
    }),
    // They play what is authored.
    tests: content.then((built) => (built.good ? quickTests(tests) : built)),
  }).map(async ([name, judge]) => {
    const { good, output } = await judge;
    const [elsewhere = "good"] = /^good, but .*/.exec(output) ?? [];
    const word = output.includes("No test files found") ? "there are none" : elsewhere;
    console.log(good ? `${name}: ${word}` : `\n${name}:\n${output}\n`);
    return good;
  });
  process.exitCode = (await Promise.all(judged)).every(Boolean) ? 0 : 1;
}

/** A folder without tests of its own is judged by those of the nearest one above; "" stands for all. */
export function testsOf(folder: string) {
  if (folder === "src") return "";
  if (folder.startsWith("tests")) return folder;
  const own = `tests/unit/${folder.replace(/^src\//, "")}`;
  let tests = own;
  while (!existsSync(tests)) tests = dirname(tests);
  return tests === "tests/unit" ? own : tests; // there are none
}

/** The compiler reads the whole project. Errors elsewhere don't count, but this folder may have caused them. */
export function only(paths: string[], { good, output }: Result): Result {
  if (good) return { good, output };
  const errors = output.split(/\n(?=\S)/); // the rest of an error is indented
  const placeOf = (error: string) => /^(\S+)\(\d+,\d+\): /.exec(error)?.[1];
  const elsewhere = (file?: string) => file !== undefined && !paths.some((path) => file.startsWith(path));
  const own = errors.filter((error) => !elsewhere(placeOf(error)));
  if (own.length > 0) return { good, output: own.join("\n") };
  return { good: true, output: `good, but not in ${[...new Set(errors.map(placeOf))].join(", ")}` };
}
