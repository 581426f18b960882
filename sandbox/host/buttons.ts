/** The buttons that hosts draw beside the game's own, and which lead to pages of theirs. */
import type { HostButton, HostServices, Place } from "../../src/platform/HostServices";
import { note } from "./capsule";
import { lay, show, shutter } from "./layer";

function stand(words: string, place: Place, open: () => void): HostButton {
  const box = show("ad", words);
  lay(box, place);
  box.addEventListener("click", open);
  return shutter(box);
}

export const createGameClubButton: HostServices["createGameClubButton"] = ({ style }) =>
  stand("游戏圈", style, () => note("打开游戏圈"));

export const createMoreGamesButton: HostServices["createMoreGamesButton"] = ({
  style,
  appLaunchOptions,
  onNavigateToMiniGame,
}) =>
  stand("更多游戏", style, () => {
    note(`去看 ${appLaunchOptions.map(({ appId }) => appId).join("、")}`);
    onNavigateToMiniGame({ errCode: 0 });
  });
