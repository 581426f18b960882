/** A bot that answers like the careful one, but stores new items with 全部收好 alone, and throws nothing out. */
import type { Bot } from "../Bot";
import { careful, storeAll } from "./careful";

export const quick: Bot = { ...careful, putAway: storeAll };
