/** Gift codes: what each gives, and when it may be used again. */
import type { Kept } from "./Kept";

interface Gift {
  /** Kind, id and count. */
  items: string[];
  /** Seconds until the same player may use it again; -1: never. */
  again: number;
  /** For the first who comes. */
  isSingle?: boolean;
}
const gifts: Record<string, Gift> = {
  XIAZHOU: { items: ["Coin_Coin_200"], again: -1 },
  ZAOCAN: { items: ["Diamond_Diamond_5"], again: 24 * 60 * 60 },
  YIREN: { items: ["Coin_Coin_1000", "Diamond_Diamond_10"], again: -1, isSingle: true },
};

/** `used` holds the single ones that are gone. The game itself remembers what its player has had. */
export function redeem(code: string, used: Kept<string[]>) {
  const gift = Object.hasOwn(gifts, code) ? gifts[code] : null;
  if (!gift) return { code: 0, data: "没有这个礼包码，看看有没有抄错。" };
  if (used.value.includes(code)) return { code: 0, data: "这个礼包码已经被别人用掉了。" };
  if (gift.isSingle) used.change((codes) => codes.push(code));
  const refreshTime = gift.again < 0 ? -1 : Math.floor(Date.now() / 1000) + gift.again;
  return { code: 1, data: { items: gift.items, refreshTime } };
}
