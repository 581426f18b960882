/** Brings build/content/ up to date: only files that changed are touched, and nobody ever sees half of one. */
import {
  existsSync,
  linkSync,
  mkdirSync,
  readdirSync,
  renameSync,
  rmdirSync,
  rmSync,
  statSync,
} from "node:fs";
import { dirname } from "node:path";
import { kept } from "./cache";
import { filesOf } from "./files";
import type { Result } from "./results";

const CONTENT = "build/content";

export function publish(files: Result) {
  // The first time it appears as a whole.
  const folder = existsSync(CONTENT) ? CONTENT : `${CONTENT}.${process.pid}`;
  const changed = Object.entries(files).filter(([path, key]) => !isSame(`${folder}/${path}`, kept(key)));
  const fresh = changed.map(([path, key], i) => {
    const file = kept(`new-${process.pid}-${i}`);
    rmSync(file, { force: true });
    linkSync(kept(key), file);
    mkdirSync(dirname(`${folder}/${path}`), { recursive: true });
    return [file, `${folder}/${path}`];
  });
  for (const [file, path] of fresh) renameSync(file, path);
  for (const path of filesOf(folder)) if (!(path.slice(folder.length + 1) in files)) rmSync(path);
  removeEmpty(folder);
  if (folder !== CONTENT) renameSync(folder, CONTENT);
}

/** Published files are the very files of the cache. */
const isSame = (path: string, source: string) =>
  existsSync(path) && statSync(path).ino === statSync(source).ino;

function removeEmpty(folder: string) {
  for (const entry of readdirSync(folder, { withFileTypes: true }))
    if (entry.isDirectory()) removeEmpty(`${folder}/${entry.name}`);
  if (readdirSync(folder).length === 0) rmdirSync(folder);
}
