/** Texts of rock, paper, scissors: the names of the hands, and how a match ended. */
import { Text_Number } from "../../core/toolbox/text";
import type { Code, RpsMatch } from "./RpsMatch";

export const handNames: Record<Code, string> = { R: "石头", P: "布", S: "剪刀" };

/** The crab's comment on how the match ended. */
const outcomeTexts = {
  won: "螃蟹横着退了场，走得很有礼貌。",
  lost: "螃蟹举着钳子，等人来采访。",
  /** Both sides reached their goal at once: the prize is the player's. */
  shared: "领奖台只有一级，螃蟹让客人先上。",
} as const;

export function outcomeOf({ hasWon, score1, score2 }: RpsMatch) {
  if (!hasWon) return "lost";
  return score1 === score2 ? "shared" : "won";
}
export function describeOutcome(match: RpsMatch) {
  const [ours, theirs] = [match.score1, match.score2].map(Text_Number);
  return (match.isStreak ? "" : `${ours}比${theirs}。\n`) + outcomeTexts[outcomeOf(match)];
}
