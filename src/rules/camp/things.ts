/** What things cost, and whether the player has that at home. */
import type { ItemDataRecord } from "../../core/toolbox/amounts";
import { SpoilsCondition } from "../conditions/counters";
import { RunHelper } from "../RunHelper";

/** Stands among costs, too; all others are things. */
export const COIN = "Coin";

/** "Wood*2" is two pieces of wood, "Wood" is one. */
export function amountOf(text: string): ItemDataRecord {
  const [id, count = "1"] = text.split("*");
  return { id, count: Number(count) };
}

export const held = (id: string) => Number(SpoilsCondition.GetSpoils(id));
export const isHeld = ({ id, count }: ItemDataRecord) => held(id) >= count;
export const take = ({ id, count }: ItemDataRecord) => RunHelper.Fun_Spoils(`${id}-${count}`);
