/** One name for all that screens, systems and hosts share; what belongs together stands in a file of its own. */
import { awards } from "./helper/awards";
import { miniGames } from "./helper/miniGames";
import { notices } from "./helper/notices";
import { openScreens } from "./helper/openScreens";
import { redDots } from "./helper/redDots";
import { rewardGate } from "./helper/rewardGate";
import { runs } from "./helper/runs";
import { store } from "./helper/store";
import { texts } from "./helper/texts";
import { topBar } from "./helper/topBar";

export const GameHelper = {
  ...openScreens,
  ...notices,
  ...topBar,
  ...texts,
  ...store,
  ...redDots,
  ...runs,
  ...miniGames,
  ...awards,
  ...rewardGate,
};
