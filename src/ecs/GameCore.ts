/** Drives the scene games frame by frame, and is where everybody reaches the one that runs. Sits on the game's root node. */
import { late } from "../core/late";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { TimeMgr } from "../core/time/TimeMgr";
import { Script } from "../engine/node/Script";
import { EcsGameManager } from "./EcsGameManager";

export class GameCore extends Script {
  static Instance: GameCore | null = null;

  private ecsGameManager!: EcsGameManager;
  /** Steps come over the network, the same ones for all who play together. */
  netFrame = false;

  static get EcsGameMgr() {
    if (!GameCore.Instance) throw new Error("GameCore isn't on the stage yet");
    return GameCore.Instance.EcsGameManager();
  }
  /** Only while a scene game is there. */
  static get NowGame() {
    const { nowGame } = GameCore.EcsGameMgr;
    if (!nowGame) throw new Error("There is no scene game now");
    return nowGame;
  }
  static get NowGameWorld() {
    return GameCore.NowGame.world;
  }

  /** [0, 1): the same for all who play together. A run has its chance from here, unless a seed repeats it. */
  static Random() {
    return GameCore.Instance?.netFrame ? ModuleCenter.MGOBEModule.NetRandom() : Math.random();
  }

  EcsGameManager() {
    return this.ecsGameManager;
  }

  /** Shows the home. */
  StartCore() {
    late.SceneFlow.StartGame();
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

  /** A step that came over the network. */
  NetUpdate() {
    if (this.netFrame) this.ecsGameManager.nowGame?.FixedUpdate();
  }
}
