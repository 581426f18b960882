/** Answers like the careful one, but stores with 全部收好 alone, and throws nothing out. */
import type { Player } from "../Player";
import { careful, storeAll } from "./careful";

export const quick: Player = { ...careful, putAway: storeAll };
