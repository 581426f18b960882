/** What players are given outside the rules of a run. */

/** Kinds of awards; tables write the same words. */
export const AwardType = {
  /** Cells of the store in camp. */
  WareSlot: "WareSlot",
  Coin: "Coin",
  Diamond: "Diamond",
  Energy: "Energy",
  Hero: "Hero",
  Skin: "Skin",
  Formula: "Formula",
  Map: "Map",
  /** A thing that can be found from now on. */
  Item: "Item",
  /** Points of the activity. */
  Activation: "Activation",
  /** A level that the research lab has reached. */
  GlobalBuff: "GlobalBuff",
  DailyChallengePack: "DailyChallengePack",
} as const;
export type AwardType = (typeof AwardType)[keyof typeof AwardType];

export class AwardItem {
  constructor(
    /** Of a row, by the kind; currencies have the name of their kind. */
    public id = "",
    /** One of `AwardType`, or a word of a table that means nothing: then nothing is given. */
    public type: string = "",
    public count = 0,
  ) {}
}
