/**
 * Rewards for signing in on seven days: new survivors on days 2 and 7, whom nothing else gives for a long time;
 * diamonds for one draw of the lottery, later for three; coins for talents.
 */
import type { SignInRow } from "../../src/data/tables/rows";

const days: Omit<SignInRow, "ID">[] = [
  { Type: "Coin", Bonus: "Coin", Amount: 2000 },
  { Type: "Hero", Bonus: "Alex", Amount: 1 },
  { Type: "Diamond", Bonus: "Diamond", Amount: 750 },
  { Type: "Coin", Bonus: "Coin", Amount: 5000 },
  { Type: "Diamond", Bonus: "Diamond", Amount: 1500 },
  { Type: "Coin", Bonus: "Coin", Amount: 10000 },
  { Type: "Hero", Bonus: "Ashley", Amount: 1 },
];
export const SignInData = days.map((day, i) => ({ ID: `SignIn_${i + 1}`, ...day }));
