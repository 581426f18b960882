/** What a day has brought: points, coins, and a part of the next supply pack, for each survivor. */
import { Md5 } from "../../../core/crypto/Md5";
import { tables } from "../../data";
import type { Run } from "../../run/Run";

const POINTS = 100;

/** Of the day before this one. */
export function earnDay({ main, people }: Run) {
  const { gameRule } = tables();
  const count = people.filter(({ isDead, isAdventure }) => !isDead || isAdventure).length;
  const over = main.day - 1;
  main.score += POINTS * count;
  main.scoreSign = Md5.Hex(`day=${main.day}&score=${main.score}`);
  main.dayScorePoint += gameRule.GetResultDiamondByDay(over) * count;
  main.addSupplyPackScore = gameRule.GetSupplyPackScore(over) * count;
  main.supplyPackScore += main.addSupplyPackScore;
}
