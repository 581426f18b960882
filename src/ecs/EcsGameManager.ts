/** Holds the scene game that runs, at most one, and gives it its time: frames, and steps of equal length. */
import { GameLog } from "../core/log/GameLog";
import { TimeMgr } from "../core/time/TimeMgr";
import type { Node } from "../engine/node/Node";
import type { EcsGame } from "./EcsGame";

export class EcsGameManager {
  nowGame: EcsGame | null = null;
  isGameRunning = false;
  /** Nothing moves, as while files are loaded on the way. */
  banUpdate = false;
  /** Seconds that have passed and are in no step yet: what is shown lies so far between two steps. */
  fixedAccumulator = 0;
  /** The last frame had a step. */
  isUpHaveFixedUpdate = false;

  constructor(private readonly gameRoot: Node) {}

  /** The game that runs already is cleared and started anew, any other one makes room. */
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

  /** At most one step a call; the rest of the time waits for the next ones. */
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
