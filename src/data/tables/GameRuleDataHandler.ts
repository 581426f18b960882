/** The table of balancing values. Comments beside the rows explain their columns F1 to F9. */
import type { GameRuleRow } from "./rows";
import { TableHandler } from "./TableHandler";

export class GameRuleDataHandler extends TableHandler<"GameRuleData"> {
  constructor() {
    super("GameRuleData", { key: "Setting" });
  }

  /** Cost of a lottery draw in diamonds. */
  get LotteryCostDiamond() {
    return this.rule("LotteryCostDiamond").F1;
  }
  /** Seconds before the next lottery draw can be had for a video. */
  GetLotteryAdCooldown() {
    return this.rule("AdLotteryCD").F1;
  }

  /** Coins, despite the name: for each survivor at the end of that day of a run. */
  GetResultDiamondByDay(day: number) {
    const { F1, F2, F3, F4, F5, F6, F7 } = this.rule("ResultRewardDiamond");
    if (day < F2) return F1;
    if (day < F4) return F3;
    return Number.parseFloat(day < Number.parseInt(F6, 10) ? F5 : F7);
  }
  /** Coins for each survivor who is alive when the run ends. */
  GetEndCoinPerSurvivor() {
    return Number.parseFloat(this.rule("ResultRewardDiamond").F8);
  }

  /** Points for each survivor at the end of that day; a supply pack is given when there are enough points. */
  GetSupplyPackScore(day: number) {
    return Math.round(day / this.rule("SupplyPackScore").F1);
  }
  /** Points for the next supply pack of a run that has given `given` packs; -1 when it gives no more. */
  GetSupplyPackNeedScore(given: number) {
    const { F2 } = this.rule("SupplyPackScore");
    return given < this.GetSupplyPackRewardMaxCount() ? F2 * (given + 1) : -1;
  }
  GetSupplyPackRewardMaxCount() {
    return this.rule("SupplyPackScore").F3;
  }

  /**
   * After a run the player keeps a share of the items in camp. These are the share, and the minimum and maximum number
   * of items.
   */
  GetSurvivalResultReward_Ratio() {
    return this.rule("SurvivalResultReward").F1 / 100;
  }
  GetSurvivalResultReward_Min() {
    return this.rule("SurvivalResultReward").F2;
  }
  GetSurvivalResultReward_Max() {
    return this.rule("SurvivalResultReward").F3;
  }

  GetEnergyMax() {
    return this.rule("Energy").F1;
  }
  GetEnergyRecoverSeconds() {
    return this.rule("Energy").F2;
  }
  /** Energy for watching a video. */
  GetEnergyGain() {
    return this.rule("Energy").F3;
  }
  /** Energy that a run costs. */
  GetEnergyCost() {
    return this.rule("Energy").F4;
  }

  /** Coins for watching a video. */
  GetCoinRule() {
    return this.rule("Coin").F1;
  }
  /** Diamonds for watching a video. */
  GetDiamond_VideoAdd() {
    return this.rule("ADDiamond").F1;
  }

  private rule(name: string): GameRuleRow {
    const rule = this.Get(name);
    if (!rule) throw new Error(`The game can't do without the rule ${name}`);
    return rule;
  }
}
