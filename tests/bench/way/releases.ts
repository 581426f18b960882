/** The releases that are compared: of the sources as they lie here, and of the commit before. */
import { execFileSync } from "node:child_process";
import { cpSync, existsSync, mkdirSync } from "node:fs";
import { explainOutput, Trouble, tool } from "../../../tools/run/basics.mjs";

function git(...args: string[]) {
  try {
    return execFileSync("git", args, { encoding: "utf8", stdio: "pipe" }).trim();
  } catch {
    throw new Trouble(
      "Git knows no commit before these sources to compare them with. npm run bench day, or another name, measures them alone.",
    );
  }
}

/** While something isn't committed, that is the last commit. */
export const commitBefore = () =>
  git("rev-parse", "--short", git("status", "--porcelain") ? "HEAD" : "HEAD~1");

/** Makes a release in build/site/, and gives the folder of its sources. Without a commit it is that of this folder. */
export async function release(commit?: string) {
  const sources = commit ? await sourcesOf(commit) : ".";
  if (!commit || !existsSync(`${sources}/build/site`))
    await run("env", "-C", sources, process.execPath, "tools/run.mjs", "build");
  for (const bench of ["tests/bench/way", "tests/bench/phone"])
    if (commit) cpSync(bench, `${sources}/${bench}`, { recursive: true });
  return sources;
}

/** Shares the packages, and what the content build has made before. */
async function sourcesOf(commit: string) {
  const folder = `build/way/${commit}`;
  if (existsSync(folder)) return folder;
  mkdirSync(`${folder}/build`, { recursive: true });
  await run("sh", "-c", `git archive ${commit} | tar -xm -C ${folder}`);
  // It may want others: with a list that is newer than they are it looks.
  await run("cp", "-al", "node_modules", `${folder}/node_modules`);
  if (existsSync("build/cache")) await run("cp", "-al", "build/cache", `${folder}/build/cache`);
  return folder;
}

async function run(command: string, ...args: string[]) {
  const { good, output } = await tool(command, args);
  if (!good) throw new Trouble(explainOutput(output));
}
