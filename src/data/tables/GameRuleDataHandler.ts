/** The numbers that the game is tuned with, by what they are for. What else is asked of a rule is in its row. */
import type { GameRuleRow } from "./rows";
import { TableHandler } from "./TableHandler";

export class GameRuleDataHandler extends TableHandler<"GameRuleData"> {
  constructor() {
    super("GameRuleData", { key: "Setting" });
  }

  /** Diamonds for a draw. */
  get LotteryCostDiamond() {
    return this.rule("LotteryCostDiamond").F1;
  }
  /** Seconds from one draw for a video to the next. */
  GetLotteryAdCooldown() {
    return this.rule("AdLotteryCD").F1;
  }

  /** For each survivor, when that day of a run is over. */
  GetResultDiamondByDay(day: number) {
    const { F1, F2, F3, F4, F5, F6, F7 } = this.rule("ResultRewardDiamond");
    if (day < F2) return F1;
    if (day < F4) return F3;
    return Number.parseFloat(day < Number.parseInt(F6, 10) ? F5 : F7);
  }
  /** For each who is alive when the run ends. */
  GetEndCoinPerSurvivor() {
    return Number.parseFloat(this.rule("ResultRewardDiamond").F8);
  }

  /** Towards the next supply pack: for each survivor, when that day is over. */
  GetSupplyPackScore(day: number) {
    return Math.round(day / this.rule("SupplyPackScore").F1);
  }
  /** What the next pack takes when a run has given so many; -1 when it gives no more. */
  GetSupplyPackNeedScore(given: number) {
    const { F2 } = this.rule("SupplyPackScore");
    return given < this.GetSupplyPackRewardMaxCount() ? F2 * (given + 1) : -1;
  }
  GetSupplyPackRewardMaxCount() {
    return this.rule("SupplyPackScore").F3;
  }

  /** The share of the things in camp that a player keeps after a run, and how many at least and at most. */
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
  /** For a video. */
  GetEnergyGain() {
    return this.rule("Energy").F3;
  }
  /** Of a run. */
  GetEnergyCost() {
    return this.rule("Energy").F4;
  }

  /** For a video. */
  GetCoinRule() {
    return this.rule("Coin").F1;
  }
  GetDiamond_VideoAdd() {
    return this.rule("ADDiamond").F1;
  }

  private rule(name: string): GameRuleRow {
    const rule = this.Get(name);
    if (!rule) throw new Error(`The game can't do without the rule ${name}`);
    return rule;
  }
}
