/** Cache of the content build, in build/cache/made/. A key is a digest of everything that the entry was made from. */
import { readdirSync, readFileSync, rmSync, statSync, utimesSync } from "node:fs";
import { digest, isFilled, writeAtomically } from "./files";

const FOLDER = "build/cache/made";
const DAY_MS = 24 * 60 * 60 * 1000;

export const cachePath = (key: string) => `${FOLDER}/${key}`;

/** Whether the cache has an entry. Also renews the entry's time, since deleteOldEntries() goes by it. */
export function isCached(key: string) {
  const file = cachePath(key);
  if (!isFilled(file)) return false;
  if (Date.now() - statSync(file).mtimeMs > DAY_MS) utimesSync(file, new Date(), new Date());
  return true;
}

export const readCached = (key: string) => (isCached(key) ? readFileSync(cachePath(key)) : null);

/** The cached data for this key. Without any, `make` runs, and its result is cached. */
export async function getOrMake(key: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const known = readCached(key);
  if (known) return known;
  const data = await make();
  writeAtomically(cachePath(key), data);
  return data;
}

/** Stores data under its own digest, and returns that key. */
export function storeInCache(data: Uint8Array | string) {
  const key = digest(data);
  if (!isCached(key)) writeAtomically(cachePath(key), data);
  return key;
}

export function deleteOldEntries() {
  for (const name of readdirSync(FOLDER))
    if (Date.now() - statSync(cachePath(name)).mtimeMs > 7 * DAY_MS) rmSync(cachePath(name), { force: true });
}
