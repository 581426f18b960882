/** Finds the browser for the tests of the page, or installs it on Debian. */
import { existsSync } from "node:fs";
import { delimiter, join } from "node:path";
import { runTool, UserError, withLock } from "./basics.mjs";

const PROGRAM_NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];

/** The first program of these names that is on the PATH. */
export function findOnPath(names: readonly string[]): string | undefined {
  const folders = (process.env.PATH ?? "").split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((file) => existsSync(file));
}

/** The browser's file: the one in the variable CHROMIUM, else the first usual name on the PATH. */
export const findChromium = (): string | undefined => process.env.CHROMIUM || findOnPath(PROGRAM_NAMES);

/** Throws a UserError when there is no browser and none can be installed. */
export async function ensureChromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !existsSync(CHROMIUM))
    throw new UserError(`The variable CHROMIUM names ${CHROMIUM}, which doesn't exist: correct or unset it.`);
  if (!findChromium() && process.getuid?.() === 0 && existsSync("/usr/bin/apt-get"))
    await withLock("installing Chromium", installFromDebian);
  const file = findChromium();
  if (!file)
    throw new UserError(
      "Chromium is missing: install it (on Debian, as root: apt-get install chromium), or let the variable CHROMIUM name the file of a Chrome.",
    );
  return { good: true, output: file };
}

async function installFromDebian() {
  if (findChromium()) return;
  const apt = (...args: string[]) =>
    runTool("apt-get", ["-o", "DPkg::Lock::Timeout=300", ...args], {
      env: { DEBIAN_FRONTEND: "noninteractive" },
    });
  await apt("update");
  await apt("install", "--yes", "--no-install-recommends", "chromium");
}
