/** Buttons that hosts draw over the game, and that open pages of the host. */
import type { HostButton, HostServices, Place } from "../../src/platform/HostServices";
import { logAction } from "./capsule";
import { addBox, setPosition, visibilityOf } from "./overlay";

function createHostButton(text: string, position: Place, onClick: () => void): HostButton {
  const box = addBox("ad", text);
  setPosition(box, position);
  box.addEventListener("click", onClick);
  return visibilityOf(box);
}

export const createGameClubButton: HostServices["createGameClubButton"] = ({ style }) =>
  createHostButton("游戏圈", style, () => logAction("打开游戏圈"));

export const createMoreGamesButton: HostServices["createMoreGamesButton"] = ({
  style,
  appLaunchOptions,
  onNavigateToMiniGame,
}) =>
  createHostButton("更多游戏", style, () => {
    logAction(`去看 ${appLaunchOptions.map(({ appId }) => appId).join("、")}`);
    onNavigateToMiniGame({ errCode: 0 });
  });
