/** Costs in items, and whether the player owns them. */
import type { ItemDataRecord } from "../../core/toolbox/amounts";
import { SpoilsCondition } from "../conditions/counters";
import { homecoming } from "../end/homecoming";
import { runEffect } from "../language/effectClasses";
import { Call } from "../words";

/** Id of coins in lists of costs; all other ids are items. */
export const COIN = "Coin";

/** Parses "Wood*2"; "Wood" alone stands for one. */
export function amountOf(text: string): ItemDataRecord {
  const [id, count = "1"] = text.split("*");
  return { id, count: Number(count) };
}

/** Number of this item in the player's store, and with the luggage that waits for room there. */
export const ownedCount = (id: string) =>
  Number(SpoilsCondition.GetSpoils(id)) + homecoming.pending.things.filter((thing) => thing === id).length;
export const isOwned = ({ id, count }: ItemDataRecord) => ownedCount(id) >= count;
/** Takes those first that wait for room. */
export function removeOwned({ id, count }: ItemDataRecord) {
  const { things } = homecoming.pending;
  let left = count;
  for (; left > 0 && things.includes(id); left--) things.splice(things.indexOf(id), 1);
  if (left > 0) runEffect(Call.Spoils, `${id}-${left}`);
}
