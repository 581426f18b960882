/**
 * Each player of a device has a place of his own for all that is saved. The first one who logs in has that of the saves
 * for which nobody was known.
 */
import { Md5 } from "../../core/crypto/Md5";
import { engine } from "../../engine/Engine";

/** Signs of the first and of the last one who was here. */
const PLAYERS = "VRNX_Players";

const players = () => engine.storage.get(PLAYERS).split(" ").filter(Boolean);

/** "" for the first one. Who isn't known yet is the last one who was here. */
export function storagePlace(id: string) {
  const [before, last = ""] = players();
  const own = id ? Md5.Hex(id).slice(0, 12) : last;
  const first = before ?? own;
  if (own !== last) engine.clock.guard(() => engine.storage.set(PLAYERS, `${first} ${own}`));
  return own === first ? "" : `_${own}`;
}
