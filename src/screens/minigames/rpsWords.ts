/** What is said of a round of rock, paper, scissors, and of the last one. */
import { Text_Number } from "../../core/toolbox/text";
import { type Code, codes, type RpsMatch } from "./RpsMatch";

export const names: Record<Code, string> = { R: "石头", P: "布", S: "剪刀" };
/** By the one that has won. */
const wins: Record<Code, string> = { R: "石头砸了剪刀", P: "布包住了石头", S: "剪刀剪开了布" };

/** How the match ended, and what the crab makes of it. */
const ends = {
  won: "螃蟹横着退了场，走得很有礼貌。",
  lost: "螃蟹举着钳子，等人来采访。",
  /** Both got there at once: the prize is the player's. */
  shared: "领奖台只有一级，螃蟹让客人先上。",
} as const;

const met = ({ playerChoose: a, aiChoose: b, winner }: RpsMatch) => {
  const best = winner < 0 ? b : a;
  return best && (winner === 0 ? `都是${names[best]}` : wins[best]);
};

export function roundTold(match: RpsMatch, player: string, opponent: string) {
  const { winner, isOver, sharesDraws, playerOptionChooseList: cards } = match;
  const draw = sharesDraws ? "各得一分" : "不算";
  const round = `${met(match)}，${winner ? `${winner > 0 ? player : opponent}赢了这局` : draw}。`;
  if (isOver) return round;
  return round + (cards.length < codes.length ? "出过的手势歇一局。" : "再来。");
}

export function endOf({ hasWon, score1, score2 }: RpsMatch) {
  if (!hasWon) return "lost";
  return score1 === score2 ? "shared" : "won";
}
export function endTold(match: RpsMatch) {
  const [ours, theirs] = [match.score1, match.score2].map(Text_Number);
  return (match.isStreak ? "" : `${ours}比${theirs}。\n`) + ends[endOf(match)];
}
