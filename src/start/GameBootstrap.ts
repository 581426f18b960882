/** Adapts the stage to the screen, and initialises all modules in order. */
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
import { setFileSource } from "./hostFiles";
import { StageConfig } from "./StageConfig";
import { StartupModule } from "./StartupModule";
import { screens } from "./screens";

/** Screens with a lower ratio of height to width count as tablets. */
const TABLET_MAX_RATIO = 1.75;

export class GameBootstrap {
  static ScreenAutoFit() {
    const { clientWidth, clientHeight } = engine.stage;
    PlatformType.screenRatio = clientHeight / clientWidth;
    GameLog.Log("屏幕比例", PlatformType.screenRatio);
    if (PlatformType.screenRatio >= TABLET_MAX_RATIO) return;
    MyGameConfig.isIpad = true;
    GameLog.Warn("平板");
    // The same on every host, because screens, people and touches all use a design width of 720 px.
    StageConfig.scaleMode = "fixedheight";
  }

  static Init() {
    TimeMgr.Init();
    console.log("MyGameConfig.Platform = ", MyGameConfig.Platform);
    setFileSource();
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
      create().Init(); // each module may use those before it
    PlatformHooks.ModuleLoadOver();
    new StartupModule().Init();
  }
}
