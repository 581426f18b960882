/** One of these can be played each day, the same for everybody. */
import type { DailyChallengeRow } from "../../src/data/tables/rows";

const kinds = {
  RegionalSurvey: {
    Name: "开业前测量",
    Info: "把三个地方都量一遍。量过的，才算开过业。",
    MapScene: "Map101",
  },
  SearchRescue: {
    Name: "少了一位",
    Info: "早饭多出一份。去把那位客人请回来。",
    MapScene: "Map102",
  },
};

/** What is won by its stars: coins and packs. */
const rewards: Record<number, [coins: number, packs: number]> = {
  2: [3000, 1],
  3: [5000, 2],
  4: [7500, 2],
  5: [10000, 3],
};

export const DailyChallengeData = Object.entries(rewards).flatMap(([star, [coins, packs]]) =>
  Object.entries(kinds).map(
    ([Type, kind]): DailyChallengeRow => ({
      ID: `${Type}${star}`,
      Enable: true,
      Type,
      ...kind,
      Star: Number(star),
      Reward: [`Coin*${coins}`, `DailyChallengePack*${packs}`],
      Fun: "",
      IconRes: `Challenge_${Type}`,
      BgRes: `Challenge_${Type}_Bg`,
    }),
  ),
);
