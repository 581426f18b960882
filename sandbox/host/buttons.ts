/** The buttons that hosts draw beside the game's own, and which lead to pages of theirs. */
import type { HostButton, HostServices, Place } from "../../src/platform/HostServices";
import { note } from "./capsule";
import { show } from "./layer";

function stand(words: string, { left, top, width, height = 0 }: Place, open: () => void): HostButton {
  const box = show("ad", words);
  Object.assign(box.style, {
    left: `${left}px`,
    top: `${top}px`,
    width: `${width}px`,
    height: `${height}px`,
  });
  box.addEventListener("click", open);
  const look = (display: string) => () => void Object.assign(box.style, { display });
  return { show: look(""), hide: look("none") };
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
