/**
 * What the first seven days of coming back bring: somebody new on the second and on the last one, whom nothing else
 * gives for a long time; between them diamonds for one draw of the lottery, then for three; and coins for talents.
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
