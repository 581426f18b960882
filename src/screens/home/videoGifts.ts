/** Gifts for a video: how often each can be had, and was. */
import type { GiftType } from "../../core/vocabulary/offers";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";

const limits: Record<GiftType, number> = { CurrencyGift: 1, SkinGift: 3 };

/** Counts them, with the name of the gift behind it. */
export const GIFTS_TAKEN = "VideoGift_";
export const GetMaxRecvTimes = (gift: GiftType) => limits[gift];
export const GetRecvTimes = (gift: GiftType) => Number(StatGlobalCondition.GetStatGlobal(GIFTS_TAKEN + gift));
export const isGiftLeft = (gift: GiftType) => GetRecvTimes(gift) < GetMaxRecvTimes(gift);
