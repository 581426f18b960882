/**
 * Where the long-lived services are found. Each has one line here, such as
 *   static AudioModule: import("../audio/AudioModule").AudioModule;
 * and puts itself there in its `Init`; before that there is nothing.
 */
import { late } from "../late";

export class ModuleCenter {
  static NetModule: import("../net/NetModule").NetModule;
  static ResModule: import("../res/ResModule").ResModule;
  static AudioModule: import("../audio/AudioModule").AudioModule;
  static InputModule: import("../input/InputModule").InputModule;
  static DataModule: import("../../data/DataModule").DataModule;
  static PlatformModule: import("../../platform/PlatformModule").PlatformModule;
  /** The matches of several players. */
  static MGOBEModule: { NetRandom(): number };
  static UIModule: import("../../ui/UIModule").UIModule;
  static OperationsModule: import("./ModuleBase").ModuleBase;
  /** The remote log. */
  static LogModule: Record<"Warn" | "Error", (message: string, tag: string, upload: boolean) => void> & {
    SetUserID?(openId: string): void;
  };

  /** Leaves everything and begins a day. */
  static ResetGame() {
    const { EcsGameMgr } = late.GameCore;
    EcsGameMgr.DestoryGame();
    ModuleCenter.UIModule.HideAllUI();
    EcsGameMgr.StartGame(late.FightScene);
  }
}
