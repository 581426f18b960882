/**
 * Helper functions that screens, systems and hosts share, under one name. They are grouped in the files of the folder
 * `helper`.
 */
import { awards } from "./helper/awards";
import { commonScreens } from "./helper/commonScreens";
import { miniGames } from "./helper/miniGames";
import { notices } from "./helper/notices";
import { redDots } from "./helper/redDots";
import { rewardGate } from "./helper/rewardGate";
import { runs } from "./helper/runs";
import { spoils } from "./helper/spoils";
import { texts } from "./helper/texts";
import { topBar } from "./helper/topBar";

export const GameHelper = {
  ...commonScreens,
  ...notices,
  ...topBar,
  ...texts,
  ...spoils,
  ...redDots,
  ...runs,
  ...miniGames,
  ...awards,
  ...rewardGate,
};
