/** npm run content: builds and checks the content. */
import { type Result, withProgress } from "../basics.mjs";
import { buildContent, checkContent, checkRules, mergeResults } from "../content";
import { unusedFiles } from "../unusedFiles";

/** Fast checks come first: a missing name in a list, a rule text or a file is reported within seconds. */
export async function run() {
  const unused = unusedFiles(["content"]);
  const steps: [string, () => Promise<Result>][] = [
    ["lists", async () => ({ good: unused.length === 0, output: unused.join("\n") })],
    ["rules and files", () => mergeResults(checkRules(), buildContent())],
    ["references and texts", checkContent],
  ];
  for (const [name, step] of steps) {
    const { good, output } = await withProgress(name, step);
    if (good) continue;
    console.error(output);
    process.exitCode = 1;
    return;
  }
}
