/** Hosts take so much and no more. What stories far away are about stays out then: a server of the operator's has it. */

import { LINK_PREFIX } from "../../../src/engine/device/MiniGameFiles";
import { digest } from "../../content/files";

/** By path. */
export type Files = Map<string, Buffer>;

/** Bytes: 20 MB, as hosts count them, and 4 MB of what comes first. */
export const MOST = 20 * 1024 * 1024;
export const BEGINNING = 4 * 1024 * 1024;
/** Bytes that tell afterwards what stays out. */
const LIST = 10_000;

/** Of all files, or of those in one folder. */
export const sizeOf = (files: Files, folder = "") =>
  [...files].reduce((sum, [path, data]) => (path.startsWith(folder) ? sum + data.length : sum), 0);

/** Gives the files that stay out, by the paths that the game has for them. Of `subjects`, the first ones go first. */
export function makeRoom(files: Files, subjects: readonly string[]) {
  const away: string[] = [];
  for (const subject of subjects) {
    if (sizeOf(files) <= MOST - LIST) break;
    for (const path of [...files.keys()].filter((path) => path.includes(`/Subject_${subject}/`))) {
      files.delete(path);
      away.push(path.replace(/^\w+\//, ""));
    }
  }
  return away;
}

/** Gives what is to lie at a path of a part: of equal pictures the first one, and for the others its name. */
export function onceInEachPart() {
  const known = new Map<string, string>();
  return (part: string, path: string, data: Buffer) => {
    if (!/\.(png|jpg|webp)$/.test(path) || path.includes("/Subject_")) return data; // those may have to stay out
    const key = digest(part, data);
    const first = known.get(key);
    known.set(key, first ?? path);
    return first ? Buffer.from(LINK_PREFIX + first) : data;
  };
}
