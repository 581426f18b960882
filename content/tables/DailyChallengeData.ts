/** The daily challenges: one is played each day, the same for all players. */
import type { DailyChallengeRow } from "../../src/data/tables/rows";

/**
 * Difficulty by stars: what a day of measuring adds, in hundredths of a place; and how far below 0 the progress of a
 * search begins.
 */
const measuredPerDay: Record<number, number> = { 2: 26, 3: 22, 4: 18, 5: 15 };
const searchDeficit: Record<number, number> = { 2: 0, 3: 25, 4: 60, 5: 75 };

const kinds = {
  RegionalSurvey: {
    Name: "开业前测量",
    Info: "把三个地方都量一遍。量过的，才算开过业。",
    place: "Map101",
    fun: (star: number) => `Sp(C1_Pace=${measuredPerDay[star]})`,
  },
  SearchRescue: {
    Name: "少了一位",
    Info: "早饭多出一份。去把那位客人请回来。",
    place: "Map102",
    fun: (star: number) =>
      ["Start", "Seafront", "Jungle", "Forest"]
        .map((key) => `Sp(SearchRescue_${key}=${-searchDeficit[star]})`)
        .join(";"),
  },
};
/** Map of the challenges with five stars, the back of the leaflet. */
const HARDEST_MAP = "Map103";

/** Rewards by stars. */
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
      MapScene: Star === 5 ? HARDEST_MAP : place,
      Reward: [`Coin*${coins}`, `DailyChallengePack*${packs}`],
      Fun: fun(Star),
      IconRes: `Challenge_${Type}`,
      BgRes: `Challenge_${Type}_Bg`,
    };
  }),
);
