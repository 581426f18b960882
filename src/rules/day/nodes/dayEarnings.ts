/** What a survived day earns for each survivor: score, coins, and points towards a supply pack. */
import { tables } from "../../data";
import { resultSign } from "../../end/resultSign";
import type { Run } from "../../run/Run";

const POINTS_PER_SURVIVOR = 100;

/** Adds the earnings of the previous day. */
export function addDayEarnings({ main, people }: Run) {
  const { gameRule } = tables();
  const survivorCount = people.filter(({ isDead, isAdventure }) => !isDead || isAdventure).length;
  const finishedDay = main.day - 1;
  main.score += POINTS_PER_SURVIVOR * survivorCount;
  main.scoreSign = resultSign(main.day, main.score);
  main.dayScorePoint += gameRule.GetResultDiamondByDay(finishedDay) * survivorCount;
  main.addSupplyPackScore = gameRule.GetSupplyPackScore(finishedDay) * survivorCount;
  main.supplyPackScore += main.addSupplyPackScore;
}
