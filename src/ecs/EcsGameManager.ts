/** Owns the running scene game, at most one, and updates it: every frame, and in fixed time steps. */
import { GameLog } from "../core/log/GameLog";
import { TimeMgr } from "../core/time/TimeMgr";
import type { Node } from "../engine/node/Node";
import type { EcsGame } from "./EcsGame";

export class EcsGameManager {
  nowGame: EcsGame | null = null;
  isGameRunning = false;
  /** Pauses all updates, for example while files are loaded. */
  banUpdate = false;
  /** Seconds since the last fixed step, used to interpolate positions between two steps. */
  fixedAccumulator = 0;
  /** Whether the last frame included a fixed step. */
  isUpHaveFixedUpdate = false;

  constructor(private readonly gameRoot: Node) {}

  /**
   * Starts a game. If it is the running one, it is cleared and restarted; any other running game is destroyed first.
   */
  StartGame(SceneGame: new () => EcsGame) {
    let game = this.nowGame;
    if (game?.constructor === SceneGame) this.ClearGame();
    else {
      if (game) GameLog.Warn(`场景${game.gameName}让位给新的场景`);
      else GameLog.Warn("实例化一个新的 ECS游戏");
      this.DestoryGame();
      game = new SceneGame();
      game.gameRoot = this.gameRoot;
      this.nowGame = game;
    }
    game.StartGame();
    this.isGameRunning = true;
    GameLog.Warn("开始Ecs游戏");
  }

  ClearGame() {
    if (!this.nowGame) return;
    this.nowGame.ClearGame();
    this.nowGame.Dispose();
    GameLog.Log("清空Ecs游戏");
  }

  DestoryGame() {
    const game = this.nowGame;
    if (!game) return;
    game.ReleaseGame();
    game.Dispose();
    this.nowGame = null;
    this.isGameRunning = false;
    GameLog.Log("销毁Ecs游戏");
  }

  /** Runs at most one fixed step per call; the remaining time is kept for the next calls. */
  FixedUpdate() {
    this.isUpHaveFixedUpdate = false;
    if (!this.isGameRunning || this.banUpdate) return;
    this.fixedAccumulator += TimeMgr.TimeDeltaNoScale;
    if (this.fixedAccumulator < TimeMgr.FixedTime) return;
    this.fixedAccumulator -= TimeMgr.FixedTime;
    this.isUpHaveFixedUpdate = true;
    this.nowGame?.FixedUpdate();
  }
  Update() {
    if (this.isGameRunning && !this.banUpdate) this.nowGame?.Update();
  }
  LateUpdate() {
    if (this.isGameRunning && !this.banUpdate) this.nowGame?.LateUpdate();
  }
}
