/** What a day has brought: points, coins, and a part of the next supply pack, for each survivor. */
import { tables } from "../../data";
import { resultSign } from "../../end/resultSign";
import type { Run } from "../../run/Run";

const POINTS = 100;

/** Of the day before this one. */
export function earnDay({ main, people }: Run) {
  const { gameRule } = tables();
  const count = people.filter(({ isDead, isAdventure }) => !isDead || isAdventure).length;
  const over = main.day - 1;
  main.score += POINTS * count;
  main.scoreSign = resultSign(main.day, main.score);
  main.dayScorePoint += gameRule.GetResultDiamondByDay(over) * count;
  main.addSupplyPackScore = gameRule.GetSupplyPackScore(over) * count;
  main.supplyPackScore += main.addSupplyPackScore;
}
