/** Updates build/content/. Only changed files are replaced, each in one atomic step. */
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
import { cachePath } from "./cache";
import { filesOf } from "./files";
import type { Result } from "./jobResults";

const CONTENT = "build/content";

export function publish(files: Result) {
  // A first build appears as a whole: it is made in a temporary folder, which is renamed at the end.
  const folder = existsSync(CONTENT) ? CONTENT : `${CONTENT}.${process.pid}`;
  const changed = Object.entries(files).filter(([path, key]) => !isSame(`${folder}/${path}`, cachePath(key)));
  const replacements = changed.map(([path, key], i) => {
    const file = cachePath(`new-${process.pid}-${i}`);
    rmSync(file, { force: true });
    linkSync(cachePath(key), file);
    mkdirSync(dirname(`${folder}/${path}`), { recursive: true });
    return [file, `${folder}/${path}`];
  });
  for (const [file, path] of replacements) renameSync(file, path);
  for (const path of filesOf(folder)) if (!(path.slice(folder.length + 1) in files)) rmSync(path);
  removeEmpty(folder);
  if (folder !== CONTENT) renameSync(folder, CONTENT);
}

/** Published files are hard links to the cache, so an unchanged file has the same inode. */
const isSame = (path: string, source: string) =>
  existsSync(path) && statSync(path).ino === statSync(source).ino;

function removeEmpty(folder: string) {
  for (const entry of readdirSync(folder, { withFileTypes: true }))
    if (entry.isDirectory()) removeEmpty(`${folder}/${entry.name}`);
  if (readdirSync(folder).length === 0) rmdirSync(folder);
}
