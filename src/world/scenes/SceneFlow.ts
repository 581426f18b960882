/** Leads the player between the home and the days. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { GameCore } from "../../ecs/GameCore";
import { registerRules } from "../../rules/registerRules";
import { CoverScene, HOME_MUSIC } from "./CoverScene";

export class SceneFlow {
  /** The first scene after the start. */
  static StartGame() {
    SceneFlow.BackToHome();
  }

  static BackToHome() {
    GameCore.EcsGameMgr.DestoryGame();
    registerRules();
    for (const screen of ["TopBarUI", "GmEntryUI", "CoverUI"] as const) ModuleCenter.UIModule.ShowUI(screen);
    ModuleCenter.AudioModule.PlayMusic(ResPath.GetBGM(HOME_MUSIC));
    GameCore.EcsGameMgr.StartGame(CoverScene);
  }
}
