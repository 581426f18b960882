/** One of these can be played each day, the same for everybody. */
import type { DailyChallengeRow } from "../../src/data/tables/rows";

/** By stars: what a day of measuring brings, in hundredths; and how far below nothing a search begins. */
const paces: Record<number, number> = { 2: 26, 3: 22, 4: 18, 5: 15 };
const hidden: Record<number, number> = { 2: 0, 3: 25, 4: 60, 5: 75 };

const kinds = {
  RegionalSurvey: {
    Name: "开业前测量",
    Info: "把三个地方都量一遍。量过的，才算开过业。",
    place: "Map101",
    fun: (star: number) => `Sp(C1_Pace=${paces[star]})`,
  },
  SearchRescue: {
    Name: "少了一位",
    Info: "早饭多出一份。去把那位客人请回来。",
    place: "Map102",
    fun: (star: number) =>
      ["Start", "Seafront", "Jungle", "Forest"]
        .map((key) => `Sp(SearchRescue_${key}=${-hidden[star]})`)
        .join(";"),
  },
};
/** The hardest ones happen on the back of the leaflet. */
const back = "Map103";

/** What is won by its stars: coins and packs. */
const rewards: Record<number, [coins: number, packs: number]> = {
  2: [3000, 1],
  3: [5000, 2],
  4: [7500, 2],
  5: [10000, 3],
};

export const DailyChallengeData = Object.entries(rewards).flatMap(([stars, [coins, packs]]) =>
  Object.entries(kinds).map(([Type, { place, fun, ...kind }]): DailyChallengeRow => {
    const Star = Number(stars);
    return {
      ID: `${Type}${Star}`,
      Enable: true,
      Type,
      ...kind,
      Star,
      MapScene: Star === 5 ? back : place,
      Reward: [`Coin*${coins}`, `DailyChallengePack*${packs}`],
      Fun: fun(Star),
      IconRes: `Challenge_${Type}`,
      BgRes: `Challenge_${Type}_Bg`,
    };
  }),
);
