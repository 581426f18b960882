/** Limits of the gifts for watching a video, and how often the player has taken each. */
import type { GiftType } from "../../core/vocabulary/offers";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";

const limits: Record<GiftType, number> = { CurrencyGift: 1, SkinGift: 3 };

/** Prefix of the counter's key; the name of the gift follows. */
export const GIFT_COUNT_KEY = "VideoGift_";
export const GetMaxRecvTimes = (gift: GiftType) => limits[gift];
export const GetRecvTimes = (gift: GiftType) =>
  Number(StatGlobalCondition.GetStatGlobal(GIFT_COUNT_KEY + gift));
export const isGiftLeft = (gift: GiftType) => GetRecvTimes(gift) < GetMaxRecvTimes(gift);
