/** Temporary folders under build/, one for each process. */
import { mkdirSync, readdirSync, rmSync } from "node:fs";
import { isProcessAlive } from "./basics.mjs";

const remove = (folder: string) => rmSync(folder, { recursive: true, force: true });

/**
 * Returns the path of this process's folder, which is removed when the process ends. Folders of killed processes are removed now.
 */
export function tempFolder() {
  mkdirSync("build", { recursive: true });
  for (const name of readdirSync("build")) {
    const owner = /^run-(\d+)$/.exec(name)?.[1];
    if (owner && !isProcessAlive(Number(owner))) remove(`build/${name}`);
  }
  const folder = `build/run-${process.pid}`;
  process.on("exit", () => remove(folder));
  return folder;
}
