/** Gift codes: their items, and when they can be used again. */
import type { JsonFile } from "./JsonFile";

interface Gift {
  /** Type, id and count, joined by "_". */
  items: string[];
  /** Seconds until the same player can use the code again; -1 for never. */
  cooldown: number;
  /** Valid only for the first player who uses it. */
  isSingle?: boolean;
}
const gifts: Record<string, Gift> = {
  XIAZHOU: { items: ["Coin_Coin_200"], cooldown: -1 },
  ZAOCAN: { items: ["Diamond_Diamond_5"], cooldown: 24 * 60 * 60 },
  YIREN: { items: ["Coin_Coin_1000", "Diamond_Diamond_10"], cooldown: -1, isSingle: true },
  /** Contains an item that doesn't exist in the game yet. */
  MINGNIAN: { items: ["Coin_Coin_100", "Hero_NextYear_1"], cooldown: -1 },
};

/**
 * Redeems a code. `used`: single-use codes that are spent. The game itself remembers which codes its player has used.
 */
export function redeem(code: string, used: JsonFile<string[]>) {
  const gift = Object.hasOwn(gifts, code) ? gifts[code] : null;
  if (!gift) return { code: 0, data: `没有这个礼包码，看看"${code}"有没有抄错。` };
  if (used.value.includes(code)) return { code: 0, data: "这个礼包码已经被别人用掉了。" };
  if (gift.isSingle) used.update((codes) => codes.push(code));
  const refreshTime = gift.cooldown < 0 ? -1 : Math.floor(Date.now() / 1000) + gift.cooldown;
  return { code: 1, data: { items: gift.items, refreshTime } };
}

/** Redeems a code for the shell of our own app. Here the server also remembers which player has used it. */
export function redeemInApp(code: string, accountName: string, used: JsonFile<string[]>) {
  const usage = `${code} ${accountName}`;
  // On Android an item has a type and an id, on iOS a single key for both.
  const items = (Object.hasOwn(gifts, code) ? gifts[code].items : []).map((item) => {
    const [kind, id, count] = item.split("_");
    const type = kind.toLowerCase();
    return accountName.startsWith("ios")
      ? { key: type, count: Number(count) }
      : { key: id, type, count: Number(count) };
  });
  if (used.value.includes(usage)) return { code: 4, message: "这个礼包码用过了。", items };
  const { code: status, data } = redeem(code, used);
  if (status !== 1) return { code: -3, message: data, items };
  used.update((codes) => codes.push(usage));
  return { code: 0, items };
}
