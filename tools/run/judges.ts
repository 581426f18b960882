/** The judges of the code that both the quick check and the whole test ask. */
import { tool } from "./basics.mjs";

/** With paths, only of these. */
export async function lint(paths: string[] = []) {
  const options = ["check", "--error-on-warnings", "--reporter=concise", "--max-diagnostics=100"];
  const { good, output } = await tool("node_modules/.bin/biome", [...options, ...paths]);
  const [faults] = output.split("\nChecked ");
  const way = `npx biome check --write ${paths.join(" ")}`.trim();
  return { good, output: `${faults}\n"${way}" mends what it can.` };
}

export const types = () => tool("node_modules/.bin/tsc", ["--pretty", "false"]);

/** Of all test files, or of those whose path holds `part`. */
export const unitTests = (part = "") =>
  tool("node_modules/.bin/vitest", ["run", "--passWithNoTests", "--reporter=minimal", part]);
