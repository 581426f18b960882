/** The numbers that the game is tuned with. */
import type { GameRuleRow } from "../../src/data/tables/rows";
import { empty, none, table } from "./table";

const unused = { ...none("F1", "F2", "F3", "F4"), ...empty("F5", "F6", "F7", "F8", "F9") };

export const GameRuleData = table<GameRuleRow>(unused, [
  // Energy: the most there can be · seconds for one · for a video · for a run.
  { Setting: "Energy", F1: 30, F2: 600, F3: 10, F4: 5 },
  // For a video: coins, diamonds.
  { Setting: "Coin", F1: 800 },
  { Setting: "ADDiamond", F1: 50 },
  // Diamonds for a draw · seconds between two draws for videos.
  { Setting: "LotteryCostDiamond", F1: 500 },
  { Setting: "AdLotteryCD", F1: 180 },
  // Seconds that a diamond saves.
  { Setting: "CompletedImmediately", F1: 15 },

  // Coins of a day for each survivor: F1 before day F2, F3 before day F4, F5 before day F6, then F7.
  // F8 for each who is alive at the end.
  { Setting: "ResultRewardDiamond", F1: 20, F2: 15, F3: 30, F4: 30, F5: "40", F6: "60", F7: "50", F8: "200" },
  // A day gives each survivor its number divided by F1. The first pack takes F2, the second twice that, up to F3 packs:
  // one for somebody who lasts a week and a half, four in a run that is saved.
  { Setting: "SupplyPackScore", F1: 3, F2: 40, F3: 5 },
  // Of the things in camp: so many in a hundred can be kept · at least · at most.
  { Setting: "SurvivalResultReward", F1: 25, F2: 1, F3: 6 },

  // Open cells by level.
  { Setting: "SafeBox", F1: 4, F2: 5, F3: 6, F4: 7, F5: "8" },
  { Setting: "SpoilsWare", F1: 12, F2: 16, F3: 20, F4: 24, F5: "28" },

  // The stall: seconds until it has new goods · what it pays in a hundred.
  { Setting: "BlackMarketRule", F1: 900, F2: 70 },
  // By level: how many goods, and of what quality at most.
  { Setting: "BlackMarket_SellCount", F1: 8, F2: 8, F3: 12, F4: 12, F5: "16", F6: "16" },
  { Setting: "BlackMarket_SellQuality", F1: 1, F2: 2, F3: 2, F4: 3, F5: "3", F6: "4" },

  // The research lab. Coins a minute of places 1 to 4.
  { Setting: "GlobalBuffResearch_ResearchCost", F1: 40, F2: 70, F3: 110, F4: 160 },
  // Diamonds for places 2 to 4.
  { Setting: "GlobalBuffResearch_UnlockPos", F1: 100, F2: 200, F3: 400 },
  // How often in a hundred a place offers more speed for a video, or no cost; else it offers both.
  { Setting: "GlobalBuffResearch_AD", F1: 35, F2: 35 },
  // Minutes, and the speed in percent: for each of the three videos, and for F3 diamonds.
  { Setting: "GlobalBuffResearch_AD_Speed", F1: 120, F2: 500 },
  { Setting: "GlobalBuffResearch_AD_Free", F1: 120 },
  { Setting: "GlobalBuffResearch_AD_Both", F1: 60, F2: 500 },
  { Setting: "GlobalBuffResearch_DiamondSpeed", F1: 30, F2: 500, F3: 30 },
  // After so many minutes a place has found F2 to F3 - 1 diamonds.
  { Setting: "GlobalBuffResearch_DiamondStore", F1: 30, F2: 8, F3: 13 },
]);
