/** A release is one folder for any web server: the page, its scripts, the content, and the licences of it all. */
import { mkdirSync, readdirSync, renameSync, rmSync } from "node:fs";
import { alive, alone, tool } from "./basics.mjs";
import { tellFirst } from "./first";
import { unreadableIn } from "./oldPhones";

const remove = (folder: string) => rmSync(folder, { recursive: true, force: true });

/** A folder under build/ for this run alone. It goes when the run ends; those of killed runs go now. */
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

export async function makeRelease(folder: string) {
  const made = await tool("node_modules/.bin/vite", [
    "build",
    "--outDir",
    folder,
    "--emptyOutDir",
    "--logLevel",
    "warn",
    "--bypass-lock",
  ]);
  if (!made.good) return made;
  const output = unreadableIn(`${folder}/assets`);
  return output ? { good: false, output } : tellFirst(folder);
}

/** Puts a finished release where releases are looked for. */
export const publish = (folder: string, name = "site") =>
  alone("publishing a release", async () => {
    remove(`build/${name}`);
    renameSync(folder, `build/${name}`);
  });
