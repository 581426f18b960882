/** npm run content: builds and checks what is authored. Other commands have it built from here. */
import { alone, explainOutput, type Result, Trouble, timed, tool } from "./basics.mjs";
import { unusedFiles } from "./unused";

/** For a fault it gives the builder's own words: the file, the place and the way out. */
export const buildContent = ({ show = false } = {}) =>
  alone("building the content", () => script("tools/content/build.ts", show));

/** For commands that can do nothing without it. */
export async function needContent() {
  const { good, output } = await buildContent({ show: true });
  if (!good) throw new Trouble(output);
}

export const checkContent = () => script("tools/content/check.ts");
/** Only the rule texts, which takes a few seconds and no build. */
export const checkRules = () => script("tools/content/check.ts", false, "rules");

/** What a list or a rule text lacks comes first: it is told within seconds. */
export async function run() {
  const unused = unusedFiles(["content"]);
  const steps: [string, () => Promise<Result>][] = [
    ["lists", async () => ({ good: unused.length === 0, output: unused.join("\n") })],
    ["rules", checkRules],
    ["files", () => buildContent()],
    ["references and texts", checkContent],
  ];
  for (const [name, step] of steps) {
    const { good, output } = await timed(name, step);
    if (good) continue;
    console.error(output);
    process.exitCode = 1;
    return;
  }
}

async function script(path: string, show = false, ...args: string[]): Promise<Result> {
  const { good, errors } = await tool(process.execPath, ["--import", "tsx", path, ...args], { show });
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
