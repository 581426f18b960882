/**
 * Copy of the game's storage in our own app on iOS, where the system may clear the original: the app's shell stores every
 * value too, and returns them all at the next start.
 */
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";
import { engine } from "../engine/Engine";

/** Prefix of the game's keys in the shell's storage, which other code uses too. */
const KEY_PREFIX = "qorv_";
/** Separator between two entries of the returned data. No save contains a line break. */
const ENTRY_SEPARATOR = "\n";
/** Texts that shells return for an empty value. */
const EMPTY_VALUES = ["null", "(null)", "undefined"];
/** Entry that tells the shell that there is data to return. */
const HAS_DATA_ENTRY = ["hasGameData", "true"] as const;

/** From now on, also writes every value to the shell's storage. */
export function mirrorStorage() {
  const { storage } = engine;
  const { globals } = PlatformType;
  const set = storage.set.bind(storage);
  storage.set = (key, value) => {
    const ownKey = key.startsWith(KEY_PREFIX) ? key.slice(KEY_PREFIX.length) : key;
    globals.jsCallIos_setItem?.(KEY_PREFIX + ownKey, value); // first, because the game's own storage may be full and throw
    if (!globals.isStoreMarked) globals.jsCallIos_setItem?.(...HAS_DATA_ENTRY);
    globals.isStoreMarked = true;
    set(ownKey, value);
  };
}

/**
 * Restores the game's storage. `dump`: all entries of the shell's storage, as "key|value" lines; only those with the
 * game's prefix are used.
 */
export function restoreStorage(dump: string) {
  const entries = dump.split(ENTRY_SEPARATOR).filter((entry) => entry.startsWith(KEY_PREFIX));
  for (const entry of entries) {
    const [key] = entry.split("|", 1);
    const value = entry.slice(key.length + 1); // may contain "|" itself
    engine.clock.guard(() => engine.storage.set(key, EMPTY_VALUES.includes(value) ? "" : value));
  }
  GameLog.Log("从应用取回存档", entries.length);
}
