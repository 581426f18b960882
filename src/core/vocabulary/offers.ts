/** Kinds of gifts, currencies and sharing rules in offers to the player. */
export const GiftType = { CurrencyGift: "CurrencyGift", SkinGift: "SkinGift" } as const;
export type GiftType = (typeof GiftType)[keyof typeof GiftType];

export const CurrencyType = { Diamond: "Diamond", Coin: "Coin" } as const;
export type CurrencyType = (typeof CurrencyType)[keyof typeof CurrencyType];

/** What the player has to do for the next reward. The TT host calls its channel for shared recordings "video". */
export const ShareRuleKind = { share: "share", video: "video" } as const;
export type ShareRuleKind = (typeof ShareRuleKind)[keyof typeof ShareRuleKind];
