/** Fits the game to the screen, and brings up its modules in their order. */
import { AudioModule } from "../core/audio/AudioModule";
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { InputModule } from "../core/input/InputModule";
import { GameLog } from "../core/log/GameLog";
import { NetModule } from "../core/net/NetModule";
import { ResModule } from "../core/res/ResModule";
import { TimeMgr } from "../core/time/TimeMgr";
import { DataModule } from "../data/DataModule";
import { SyncArchiveModule } from "../data/save/SyncArchiveModule";
import { engine } from "../engine/Engine";
import { MGOBEModule } from "../platform/matches/MGOBEModule";
import { OperationsModule } from "../platform/OperationsModule";
import { PlatformHooks } from "../platform/PlatformHooks";
import { PlatformModule } from "../platform/PlatformModule";
import { DataHubModule } from "../platform/report/DataHubModule";
import { LogModule } from "../platform/report/LogModule";
import { UIModule } from "../ui/UIModule";
import { hostFiles } from "./hostFiles";
import { StageConfig } from "./StageConfig";
import { StartupModule } from "./StartupModule";
import { screens } from "./screens";

/** Screens that are less high by their width are tablets. */
const TABLET = 1.75;

export class GameBootstrap {
  static ScreenAutoFit() {
    const { clientWidth, clientHeight } = engine.stage;
    PlatformType.screenRatio = clientHeight / clientWidth;
    GameLog.Log("屏幕比例", PlatformType.screenRatio);
    if (PlatformType.screenRatio >= TABLET) return;
    MyGameConfig.isIpad = true;
    GameLog.Warn("平板");
    // On every host: screens, people and touches are all measured in the same 720 px.
    StageConfig.scaleMode = "fixedheight";
  }

  static Init() {
    TimeMgr.Init();
    console.log("MyGameConfig.Platform = ", MyGameConfig.Platform);
    hostFiles();
    for (const create of [
      () => new NetModule(),
      () => new DataHubModule(),
      () => new SyncArchiveModule(),
      () => new LogModule(),
      () => new PlatformModule(),
      () => new OperationsModule(),
      () => new ResModule(),
      () => new UIModule(screens),
      () => new AudioModule(),
      () => new InputModule(),
      () => new DataModule(),
      () => new MGOBEModule(),
    ])
      create().Init(); // each can reach those before it
    PlatformHooks.ModuleLoadOver();
    new StartupModule().Init();
  }
}
