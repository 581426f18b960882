/**
 * Separate storage for each player of a device: a suffix for all storage keys. The first player who logs in gets the
 * keys without a suffix, and so the saves from before the login.
 */
import { Md5 } from "../../core/crypto/Md5";
import { engine } from "../../engine/Engine";

/** Storage key of the shortened id hashes of the first player and the last player on this device. */
const PLAYERS_KEY = "VRNX_Players";

const readPlayers = () => engine.storage.get(PLAYERS_KEY).split(" ").filter(Boolean);

/** Suffix for the player with this id; "" for the first player. Without an id, that of the last player. */
export function storageSuffix(id: string) {
  const [firstKnown, last = ""] = readPlayers();
  const own = id ? Md5.Hex(id).slice(0, 12) : last;
  const first = firstKnown ?? own;
  if (own !== last) engine.clock.guard(() => engine.storage.set(PLAYERS_KEY, `${first} ${own}`));
  return own === first ? "" : `_${own}`;
}
