/**
 * On iOS the system may empty the game's own store. So the app's shell keeps a copy of all that is written there, and
 * hands it back when the game starts.
 */
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";
import { engine } from "../engine/Engine";

/** Stands before the game's keys in the shell's store, where others have theirs. */
const PREFIX = "qorv_";
/** Between two entries of the copy. No save holds a line break. */
const BETWEEN = "\n";
/** What shells make of an empty text. */
const NOTHING = ["null", "(null)", "undefined"];
/** Tells the shell that there is something to hand back. */
const MARK = ["hasGameData", "true"] as const;

/** From now on the shell gets all that is written. */
export function mirrorStore() {
  const { storage } = engine;
  const { globals } = PlatformType;
  const set = storage.set.bind(storage);
  storage.set = (key, value) => {
    const own = key.startsWith(PREFIX) ? key.slice(PREFIX.length) : key;
    globals.jsCallIos_setItem?.(PREFIX + own, value); // first, for the game's own store may be full
    if (!globals.isStoreMarked) globals.jsCallIos_setItem?.(...MARK);
    globals.isStoreMarked = true;
    set(own, value);
  };
}

/** `dump` is the shell's whole store: "key|value" for each entry. What isn't the game's own is left alone. */
export function restoreStore(dump: string) {
  const entries = dump.split(BETWEEN).filter((entry) => entry.startsWith(PREFIX));
  for (const entry of entries) {
    const [key] = entry.split("|", 1);
    const value = entry.slice(key.length + 1); // may have more of these signs
    engine.clock.guard(() => engine.storage.set(key, NOTHING.includes(value) ? "" : value));
  }
  GameLog.Log("从应用取回存档", entries.length);
}
