/** Turns content/ into the files that the game loads, and into the classes of its screens. */
import { alone, explainOutput, type Result, tool } from "./basics.mjs";

/** For a fault it gives the builder's own words: the file, the place and the way out. */
export const buildContent = ({ show = false } = {}) =>
  alone("building the content", () => run("tools/content/build.ts", show));

export const checkContent = () => run("tools/content/check.ts");

async function run(script: string, show = false): Promise<Result> {
  const { good, errors } = await tool(process.execPath, ["--import", "tsx", script], { show });
  return { good, output: explainOutput(errors) };
}

/** Only the classes, which the compiler and tests need also when another part of the content is broken. */
export async function refreshBindings() {
  try {
    const { loadPackages } = await import("../content/ui/packages");
    const { writeBindings } = await import("../content/ui/bindings");
    writeBindings(await loadPackages());
  } catch {} // the screens themselves are broken: the compiler tells more of them
}
