/** The first thing that runs: fits the screen, sets the stage up, and hands over to the bootstrap. */
import { PlatformType } from "../core/config/PlatformType";
import { InitStage } from "../core/vocabulary/reports";
import { engine } from "../engine/Engine";
import { GameBootstrap } from "./GameBootstrap";
import { StageConfig } from "./StageConfig";

export class GameEntry {
  constructor() {
    PlatformType.globals.jsCallNative_game_init?.(InitStage.Start, "打开APP");
    try {
      GameBootstrap.ScreenAutoFit();
    } catch (error) {
      console.error("适配err:", error);
    }
    const { stage } = engine;
    const { width, height, scaleMode, alignH, alignV } = StageConfig;
    Object.assign(stage, { designWidth: width, designHeight: height, scaleMode, alignH, alignV });
    stage.resize();
    GameBootstrap.Init();
  }
}
