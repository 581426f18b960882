/** Keeps what was made before under build/cache/made/, by keys that stand for all that it was made from. */
import { readdirSync, readFileSync, rmSync, statSync, utimesSync } from "node:fs";
import { digest, isWhole, writeWhole } from "./files";

const FOLDER = "build/cache/made";
const DAY = 24 * 60 * 60 * 1000;

export const kept = (key: string) => `${FOLDER}/${key}`;

/** Whoever asks has a use for it. Things in use stay young: old ones are thrown away. */
export function isKept(key: string) {
  const file = kept(key);
  if (!isWhole(file)) return false;
  if (Date.now() - statSync(file).mtimeMs > DAY) utimesSync(file, new Date(), new Date());
  return true;
}

export const recall = (key: string) => (isKept(key) ? readFileSync(kept(key)) : null);

/** What `make` gave the last time that it was asked for with this key. */
export async function remember(key: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const known = recall(key);
  if (known) return known;
  const data = await make();
  writeWhole(kept(key), data);
  return data;
}

/** Keeps data under a key of its own. */
export function keep(data: Uint8Array | string) {
  const key = digest(data);
  if (!isKept(key)) writeWhole(kept(key), data);
  return key;
}

export function forgetOld() {
  for (const name of readdirSync(FOLDER))
    if (Date.now() - statSync(kept(name)).mtimeMs > 7 * DAY) rmSync(kept(name), { force: true });
}
