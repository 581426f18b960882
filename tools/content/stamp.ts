/** Tells in a moment whether anything changed since the last good build: by the times and sizes of all files. */
import { existsSync, readFileSync, statSync } from "node:fs";
import { digest, filesOf, writeWhole } from "./files";

/** Made by the build too, though it lies among the sources. */
const BINDINGS = "src/ui/bindings";
const STAMP = "build/cache/stamp";

const state = (paths: string[]) =>
  digest(
    ...paths.map((file) => {
      const { mtimeMs, size } = statSync(file);
      return `${file} ${mtimeMs} ${size}`;
    }),
  );
const isMade = (file: string) => file.startsWith(BINDINGS);

export const sourceState = () =>
  state(
    ["content", "tools/content", "src", "package-lock.json"].flatMap(filesOf).filter((file) => !isMade(file)),
  );
const madeState = () => state(["build/content", BINDINGS].flatMap(filesOf));

export const isUpToDate = (sources: string) =>
  existsSync(STAMP) && readFileSync(STAMP, "utf8") === `${sources} ${madeState()}`;
export const setUpToDate = (sources: string) => writeWhole(STAMP, `${sources} ${madeState()}`);

/** True when something was authored since; it leaves out changes of the code, which hardly ever touch the content. */
export function isStale() {
  const built = existsSync(BINDINGS) && existsSync(STAMP) ? statSync(STAMP).mtimeMs : 0;
  return filesOf("content").some((file) => statSync(file).mtimeMs > built);
}
