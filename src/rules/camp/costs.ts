/** Costs in items, and whether the player owns them. */
import type { ItemDataRecord } from "../../core/toolbox/amounts";
import { SpoilsCondition } from "../conditions/counters";
import { RunHelper } from "../RunHelper";

/** Id of coins in lists of costs; all other ids are items. */
export const COIN = "Coin";

/** Parses "Wood*2"; "Wood" alone stands for one. */
export function amountOf(text: string): ItemDataRecord {
  const [id, count = "1"] = text.split("*");
  return { id, count: Number(count) };
}

/** Number of this item in the player's store. */
export const ownedCount = (id: string) => Number(SpoilsCondition.GetSpoils(id));
export const isOwned = ({ id, count }: ItemDataRecord) => ownedCount(id) >= count;
export const removeOwned = ({ id, count }: ItemDataRecord) => RunHelper.Fun_Spoils(`${id}-${count}`);
