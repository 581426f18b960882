/** Lies over everything from the first home on, and says when the game has to begin anew. */
import { PlatformType } from "../../core/config/PlatformType";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { Component } from "../../toolkit/widgets";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

export class GmEntryUI extends Screen<Component> {
  static override UIName = "GmEntryUI";
  override canBeTop = false;
  protected readonly Binding = { createInstance: () => new Component() };
  /** The player's save came from the server: what is on the screens by now is another one's. */
  getServerData = false;

  // It stays, whoever hides all screens.
  override Hide() {}
  override UnLoad() {}

  override onUpdate() {
    const { globals, IS_Ios } = PlatformType;
    const [isFetched, isWanted] = [this.getServerData, globals.RestartAPPTip];
    if (!isFetched && !isWanted) return;
    this.getServerData = globals.RestartAPPTip = false;
    const fetched = IS_Ios ? "已获取服务器数据，请关掉游戏再打开。" : "已获取服务器数据，即将重启游戏！";
    const text = isWanted ? "网络异常，游戏要重新开始。" : fetched;
    GameHelper.ShowCheckDialog(text, this, () => ModuleCenter.PlatformModule.RestartGame());
  }
}
