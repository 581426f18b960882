/**
 * npm run check [folder]: runs lint, types and unit tests, for everything but the slow tests, or for one folder. Without a
 * folder it also checks the rule texts; for a folder in content/ it runs all content checks of `npm test`.
 */
import { existsSync } from "node:fs";
import { dirname, relative } from "node:path";
import { type Result, UserError } from "../basics.mjs";
import { checkTypes, lint, runQuickTests } from "../codeChecks";
import { buildContent, checkContent, checkRules, refreshBindings } from "../content";

export async function run([path = ""]: string[]) {
  const folder = relative("", path);
  if (folder && !existsSync(folder)) throw new UserError(`There is no ${folder} to check.`);
  const isContent = folder.startsWith("content");
  const tests = folder && testsOf(folder);
  const paths = [folder, tests].filter((path) => path && existsSync(path));

  await refreshBindings();
  const content = buildContent(); // only what has changed is made anew
  const steps = Object.entries({
    lint: lint(paths),
    types: checkTypes().then((result) => (folder ? onlyErrorsIn(paths, result) : result)),
    // Unit tests of stories don't notice when a rule names something that doesn't exist.
    ...(!folder && { rules: checkRules() }),
    ...(isContent && { content: content.then((built) => (built.good ? checkContent() : built)) }),
    tests: content.then((built) => {
      if (built.good) return runQuickTests(tests);
      return isContent ? { good: false, output: "They play the content, which has faults." } : built;
    }),
  }).map(async ([name, result]) => {
    const { good, output } = await result;
    const [elsewhere = "good"] = /^good, but .*/.exec(output) ?? [];
    const verdict = output.includes("No test files found") ? "there are none" : elsewhere;
    console.log(good ? `${name}: ${verdict}` : `\n${name}:\n${output}\n`);
    return good;
  });
  process.exitCode = (await Promise.all(steps)).every(Boolean) ? 0 : 1;
}

/** The tests for a folder: its own, or those of the nearest folder above. "" stands for all tests. */
export function testsOf(folder: string) {
  if (folder === "src") return "";
  if (folder.startsWith("tests")) return folder;
  const own = `tests/unit/${folder.replace(/^src\//, "")}`;
  let tests = own;
  while (!existsSync(tests)) tests = dirname(tests);
  return tests === "tests/unit" ? own : tests; // the folder has no tests
}

/**
 * Keeps the type errors in `paths`. The compiler reads the whole project, and errors elsewhere don't count. They are still
 * named, since a change in `paths` may have caused them.
 */
export function onlyErrorsIn(paths: string[], { good, output }: Result): Result {
  if (good) return { good, output };
  const errors = output.split(/\n(?=\S)/); // further lines of an error are indented
  const placeOf = (error: string) => /^(\S+)\(\d+,\d+\): /.exec(error)?.[1];
  const elsewhere = (file?: string) => file !== undefined && !paths.some((path) => file.startsWith(path));
  const own = errors.filter((error) => !elsewhere(placeOf(error)));
  if (own.length > 0) return { good, output: own.join("\n") };
  return { good: true, output: `good, but not in ${[...new Set(errors.map(placeOf))].join(", ")}` };
}
