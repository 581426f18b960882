// The quick check for every few minutes: lint, types and unit tests, of everything or of one folder.
//   npm run check                 npm run check src/toolkit
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";

const folder = process.argv[2]?.replace(/\/$/, "") ?? "";
const tests = folder.replace(/^src/, "tests/unit");

function run(name, args) {
  const { status, stdout } = spawnSync("npx", args, { encoding: "utf8", maxBuffer: 1 << 28 });
  return { name, failed: status !== 0, output: stdout };
}
/** The compiler reads the whole project; of its errors only those of the folder count. */
function types() {
  const result = run("types", ["tsc", "--pretty", "false"]);
  if (!folder) return result;
  const own = result.output.split("\n").filter((line) => line.startsWith(folder) || line.startsWith(tests));
  return { ...result, failed: own.length > 0, output: own.join("\n") };
}

const results = [
  run("lint", [
    "biome",
    "check",
    "--error-on-warnings",
    ...(folder ? [folder, tests].filter(existsSync) : []),
  ]),
  types(),
  run("tests", ["vitest", "run", "--passWithNoTests", ...(folder ? [`${tests}/`] : [])]),
];
for (const { name, failed, output } of results)
  console.log(failed ? `\n${name}:\n${output}` : `${name}: good`);
process.exit(results.some((result) => result.failed) ? 1 : 0);
