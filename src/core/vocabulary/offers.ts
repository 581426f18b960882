/** What is offered to the player, and what for. */
export const GiftType = { CurrencyGift: "CurrencyGift", SkinGift: "SkinGift" } as const;
export type GiftType = (typeof GiftType)[keyof typeof GiftType];

export const CurrencyType = { Diamond: "Diamond", Coin: "Coin" } as const;
export type CurrencyType = (typeof CurrencyType)[keyof typeof CurrencyType];

/** What the next reward asks for. The TT host knows the channel of shared recordings by the word "video". */
export const ShareRuleKind = { share: "share", video: "video" } as const;
export type ShareRuleKind = (typeof ShareRuleKind)[keyof typeof ShareRuleKind];
