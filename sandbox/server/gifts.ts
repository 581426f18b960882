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
  /** For an edition that isn't out yet. */
  MINGNIAN: { items: ["Coin_Coin_100", "Hero_NextYear_1"], again: -1 },
};

/** `used` holds the single ones that are gone. The game itself remembers what its player has had. */
export function redeem(code: string, used: Kept<string[]>) {
  const gift = Object.hasOwn(gifts, code) ? gifts[code] : null;
  if (!gift) return { code: 0, data: `没有这个礼包码，看看"${code}"有没有抄错。` };
  if (used.value.includes(code)) return { code: 0, data: "这个礼包码已经被别人用掉了。" };
  if (gift.isSingle) used.change((codes) => codes.push(code));
  const refreshTime = gift.again < 0 ? -1 : Math.floor(Date.now() / 1000) + gift.again;
  return { code: 1, data: { items: gift.items, refreshTime } };
}

/** For the shell of our own app, which asks for its player. */
export function redeemInApp(code: string, who: string, used: Kept<string[]>) {
  const own = `${code} ${who}`;
  // Android's things have a kind and an id, those of iOS one word for both.
  const items = (Object.hasOwn(gifts, code) ? gifts[code].items : []).map((item) => {
    const [kind, id, count] = item.split("_");
    const type = kind.toLowerCase();
    return who.startsWith("ios")
      ? { key: type, count: Number(count) }
      : { key: id, type, count: Number(count) };
  });
  if (used.value.includes(own)) return { code: 4, message: "这个礼包码用过了。", items };
  const { code: status, data } = redeem(code, used);
  if (status !== 1) return { code: -3, message: data, items };
  used.change((codes) => codes.push(own));
  return { code: 0, items };
}
