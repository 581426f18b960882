/** A folder under build/ for this run alone. It goes when the run ends; those of killed runs go now. */
import { mkdirSync, readdirSync, rmSync } from "node:fs";
import { alive } from "./basics.mjs";

const remove = (folder: string) => rmSync(folder, { recursive: true, force: true });

export function ownFolder() {
  mkdirSync("build", { recursive: true });
  for (const name of readdirSync("build")) {
    const owner = /^run-(\d+)$/.exec(name)?.[1];
    if (owner && !alive(Number(owner))) remove(`build/${name}`);
  }
  const folder = `build/run-${process.pid}`;
  process.on("exit", () => remove(folder));
  return folder;
}
