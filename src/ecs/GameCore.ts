/** Script of the game's root node: updates the running scene game every frame, and gives global access to it. */
import { lateImports } from "../core/lateImports";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { TimeMgr } from "../core/time/TimeMgr";
import { Script } from "../engine/node/Script";
import { EcsGameManager } from "./EcsGameManager";

export class GameCore extends Script {
  static Instance: GameCore | null = null;

  private ecsGameManager!: EcsGameManager;
  /** Multiplayer: fixed steps are triggered by the match server, not by the local clock. */
  netFrame = false;

  static get EcsGameMgr() {
    if (!GameCore.Instance) throw new Error("GameCore isn't on the stage yet");
    return GameCore.Instance.EcsGameManager();
  }
  /** The running scene game; throws if there is none. */
  static get NowGame() {
    const { nowGame } = GameCore.EcsGameMgr;
    if (!nowGame) throw new Error("There is no scene game now");
    return nowGame;
  }
  static get NowGameWorld() {
    return GameCore.NowGame.world;
  }

  /**
   * Random number in [0, 1); in multiplayer the same for all players. Runs use it unless they have a seed of their own.
   */
  static Random() {
    return GameCore.Instance?.netFrame ? ModuleCenter.MGOBEModule.NetRandom() : Math.random();
  }

  EcsGameManager() {
    return this.ecsGameManager;
  }

  /** Shows the home. */
  StartCore() {
    lateImports.SceneFlow.StartGame();
  }

  override onStart() {
    GameCore.Instance = this;
    this.ecsGameManager = new EcsGameManager(this.owner);
    this.StartCore();
  }
  override onUpdate() {
    for (let i = 0; i < TimeMgr.ExUpDateCount; i++) {
      if (!this.netFrame) this.ecsGameManager.FixedUpdate();
      this.ecsGameManager.Update();
    }
  }
  override onLateUpdate() {
    this.ecsGameManager.LateUpdate();
  }

  /** Runs a fixed step that the match server has sent. */
  NetUpdate() {
    if (this.netFrame) this.ecsGameManager.nowGame?.FixedUpdate();
  }
}
