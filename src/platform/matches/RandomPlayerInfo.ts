/** Random names and avatars for computer players. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";

const ICON_COUNT = 150;

export class RandomPlayerInfo {
  static nameList: readonly string[] = [];

  static names() {
    const file = MyGameConfig.language === "EN" ? ResPath.PlayerNames_EN : ResPath.PlayerNames_CN;
    if (!RandomPlayerInfo.nameList.length) {
      const { names } = ModuleCenter.DataModule.GetLocal().GetGameData(file) as { names: string };
      RandomPlayerInfo.nameList = names.split("|");
    }
    return RandomPlayerInfo.nameList;
  }
  static getRandomName() {
    const names = RandomPlayerInfo.names();
    return names[Math.floor(Math.random() * names.length)];
  }
  static getRandomIcon() {
    return ResPath.GetAiIcon(Math.floor(Math.random() * ICON_COUNT));
  }
}
