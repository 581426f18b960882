/** Host-related steps at fixed points of the game's start: modules ready, player known, save loaded. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { GameLog } from "../core/log/GameLog";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ReportEvent } from "../core/vocabulary/reports";
import { SyncArchiveModule } from "../data/save/SyncArchiveModule";
import { engine } from "../engine/Engine";
import { OperationsModule } from "./OperationsModule";
import { DataHubModule } from "./report/DataHubModule";

/** Id of the publisher's event "start finished". */
const START_FINISHED_EVENT = 40005;

export class PlatformHooks {
  static readonly STORED_ID = "saveOpenId";

  /** Called when all modules are initialised. */
  static ModuleLoadOver() {
    engine.clock.guard(() => ModuleCenter.PlatformModule.platform?.Login()); // the game can be played without
  }

  /** Called when the player's open id is known. */
  static GetOpenIdEnd() {
    const { openId } = ModuleCenter.PlatformModule;
    GameLog.Log("知道是谁在玩了");
    engine.clock.guard(() => engine.storage.set(PlatformHooks.STORED_ID, openId));
    ModuleCenter.DataModule.GetUser().SetPlayer(openId);
    DataHubModule.Instance.InitUserInfo(openId);
    ModuleCenter.LogModule.SetUserID?.(openId);
    if (MyGameConfig.Platform === "TT") SyncArchiveModule.Instance?.SetUserID(openId);
  }

  /** Called when the save is loaded, right before the home opens. */
  static UpNetData() {
    if (engine.device.now() >= Date.UTC(2021, 1, 1)) MyGameConfig.use2021NewYear = false;
    ModuleCenter.PlatformModule.platform?.ReportLaunchLogin();
    OperationsModule.Instance.SendNativeStat(START_FINISHED_EVENT);
  }

  /** Adds to the save's online time. Of two copies of a save, the one with less online time is the older. */
  static AddOnlineTime(seconds: number) {
    GameLog.Log("时长", seconds);
    try {
      const user = ModuleCenter.DataModule?.GetUser();
      if (!user?.GetData()) return;
      user.AddOnlineTime(seconds);
      OperationsModule.Instance.StatisticsEvent(ReportEvent.OnlineTime, "", seconds);
    } catch (error) {
      GameLog.Log("时长", error); // only logged, so that the other steps at the end of a session still run
    }
  }
}
