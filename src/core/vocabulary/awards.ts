/** Awards that players get outside the rules of a run. */

/** Kinds of awards. Tables use the same words. */
export const AwardType = {
  /** Additional cells of the store in camp. */
  WareSlot: "WareSlot",
  Coin: "Coin",
  Diamond: "Diamond",
  Energy: "Energy",
  Hero: "Hero",
  Skin: "Skin",
  Formula: "Formula",
  Map: "Map",
  /** Unlocks an item, so that it can be found in later runs. */
  Item: "Item",
  /** Points of the current activity. */
  Activation: "Activation",
  /** A level of a research lab buff. */
  GlobalBuff: "GlobalBuff",
  DailyChallengePack: "DailyChallengePack",
} as const;
export type AwardType = (typeof AwardType)[keyof typeof AwardType];

export class AwardItem {
  constructor(
    /** Id of the table row that belongs to the type. For currencies it is the name of the type. */
    public id = "",
    /** One of `AwardType`. Nothing is given for any other word that a table holds. */
    public type: string = "",
    public count = 0,
  ) {}
}
