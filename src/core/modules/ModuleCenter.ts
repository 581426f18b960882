/**
 * Registry of the modules, the long-lived services of the game. Each module has one line here, such as
 *   static AudioModule: import("../audio/AudioModule").AudioModule;
 * and registers itself in its `Init`; until then its field is undefined.
 */
import { lateImports } from "../lateImports";

export class ModuleCenter {
  static NetModule: import("../net/NetModule").NetModule;
  static ResModule: import("../res/ResModule").ResModule;
  static AudioModule: import("../audio/AudioModule").AudioModule;
  static InputModule: import("../input/InputModule").InputModule;
  static DataModule: import("../../data/DataModule").DataModule;
  static PlatformModule: import("../../platform/PlatformModule").PlatformModule;
  /** Multiplayer matches. */
  static MGOBEModule: { NetRandom(): number };
  static UIModule: import("../../ui/UIModule").UIModule;
  static OperationsModule: import("./ModuleBase").ModuleBase;
  /** Log that is sent to the operator's server. */
  static LogModule: Record<"Warn" | "Error", (message: string, tag: string, upload: boolean) => void> & {
    SetUserID?(openId: string): void;
  };

  /** Ends the running scene, closes all screens and starts the scene of a day. */
  static ResetGame() {
    const { EcsGameMgr } = lateImports.GameCore;
    EcsGameMgr.DestoryGame();
    ModuleCenter.UIModule.HideAllUI();
    EcsGameMgr.StartGame(lateImports.FightScene);
  }
}
