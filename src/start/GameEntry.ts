/** Entry of the game: sets up the stage, then runs the bootstrap. */
import { PlatformType } from "../core/config/PlatformType";
import { InitStage } from "../core/vocabulary/reports";
import { engine } from "../engine/Engine";
import { showDebugPanel } from "./DebugPanel";
import { GameBootstrap } from "./GameBootstrap";
import { StageConfig } from "./StageConfig";

export class GameEntry {
  constructor() {
    const { globals, IsKuaishouHost, IsTtHost } = PlatformType;
    globals.jsCallNative_game_init?.(InitStage.Start, "打开APP");
    try {
      GameBootstrap.ScreenAutoFit();
    } catch (error) {
      console.error("适配err:", error);
    }
    this.setStage();
    if (IsKuaishouHost) this.fitKuaishou();
    const { partnerAds } = globals;
    if (IsTtHost && partnerAds)
      // Guarded, because this is third-party code that the game doesn't need.
      engine.clock.guard(() => {
        partnerAds.init();
        console.log("zs_sdk init");
      });
    const isDebug = StageConfig.debug || /[?&]debug\b/.test(globals.location?.search ?? "");
    if (isDebug || StageConfig.stat) showDebugPanel(isDebug);
    GameBootstrap.Init();
  }

  private setStage() {
    const { width, height, scaleMode, alignH, alignV } = StageConfig;
    Object.assign(engine.stage, { designWidth: width, designHeight: height, scaleMode, alignH, alignV });
    engine.stage.resize();
  }

  private fitKuaishou() {
    const { stage } = engine;
    const { width, height, scaleMode } = StageConfig;
    const fit = PlatformType.globals.getAdapterInfo?.({ width, height, scaleMode });
    if (fit?.w && fit.h) [stage.designWidth, stage.designHeight] = [fit.w, fit.h];
    stage.resize();
    console.log("快手适配", fit, stage.stageWidth, stage.stageHeight);
  }
}
