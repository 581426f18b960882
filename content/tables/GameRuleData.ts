/** The numbers that the game is tuned with, by setting. The comments name the columns F1, F2 … */
import type { GameRuleRow } from "../../src/data/tables/rows";
import { empty, none, table } from "./table";

const unusedColumns = { ...none("F1", "F2", "F3", "F4"), ...empty("F5", "F6", "F7", "F8", "F9") };

export const GameRuleData = table<GameRuleRow>(unusedColumns, [
  // Energy: maximum · seconds to regain one · energy for a video · energy that a run costs.
  { Setting: "Energy", F1: 30, F2: 600, F3: 10, F4: 5 },
  // Coins, and diamonds, for watching a video.
  { Setting: "Coin", F1: 800 },
  { Setting: "ADDiamond", F1: 50 },
  // Diamonds for a draw · seconds between two draws that are paid with videos.
  { Setting: "LotteryCostDiamond", F1: 500 },
  { Setting: "AdLotteryCD", F1: 180 },
  // Seconds of waiting that one diamond skips.
  { Setting: "CompletedImmediately", F1: 15 },

  // Coins for each survivor per day: F1 before day F2, F3 before day F4, F5 before day F6, then F7. F8 for each
  // survivor who is alive at the end.
  { Setting: "ResultRewardDiamond", F1: 20, F2: 15, F3: 30, F4: 30, F5: "40", F6: "60", F7: "50", F8: "200" },
  // Points for supply packs: a day is worth its number divided by F1, for each survivor. The first pack costs F2
  // points, the second twice as many, up to F3 packs. Four people who last ten days get two, and three or four if they
  // are saved.
  { Setting: "SupplyPackScore", F1: 2, F2: 40, F3: 5 },
  // Share of the camp's items that can be kept after a run, in percent · minimum · maximum.
  { Setting: "SurvivalResultReward", F1: 25, F2: 1, F3: 6 },

  // Cells of the safe box by level.
  { Setting: "SafeBox", F1: 4, F2: 5, F3: 6, F4: 7, F5: "8" },
  { Setting: "SpoilsWare", F1: 12, F2: 16, F3: 20, F4: 24, F5: "28" },

  // The stall: seconds until it has new goods · percent of the price that it pays for the player's things.
  { Setting: "BlackMarketRule", F1: 900, F2: 70 },
  // Number of goods, and their highest quality, by the stall's level.
  { Setting: "BlackMarket_SellCount", F1: 8, F2: 8, F3: 12, F4: 12, F5: "16", F6: "16" },
  { Setting: "BlackMarket_SellQuality", F1: 1, F2: 2, F3: 2, F4: 3, F5: "3", F6: "4" },

  // The research lab: coins per minute in slots 1 to 4.
  { Setting: "GlobalBuffResearch_ResearchCost", F1: 40, F2: 70, F3: 110, F4: 160 },
  // Diamonds that open slots 2 to 4.
  { Setting: "GlobalBuffResearch_UnlockPos", F1: 100, F2: 200, F3: 400 },
  // Chance in percent that a slot offers more speed for a video, or research without costs; otherwise it offers both.
  { Setting: "GlobalBuffResearch_AD", F1: 35, F2: 35 },
  // Extra speed: minutes, and speed in percent, for each of three videos and for F3 diamonds.
  { Setting: "GlobalBuffResearch_AD_Speed", F1: 120, F2: 500 },
  { Setting: "GlobalBuffResearch_AD_Free", F1: 120 },
  { Setting: "GlobalBuffResearch_AD_Both", F1: 60, F2: 500 },
  { Setting: "GlobalBuffResearch_DiamondSpeed", F1: 30, F2: 500, F3: 30 },
  // Minutes after which a slot has found diamonds · F2 to F3 - 1 of them.
  { Setting: "GlobalBuffResearch_DiamondStore", F1: 30, F2: 8, F3: 13 },
]);
