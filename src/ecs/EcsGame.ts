/**
 * Base of the scene games, such as the day: a world with its systems, and the way it is loaded, in three phases: what is
 * always needed, what this start needs, and the scene file. The scenes fill in what is loaded and what happens then.
 */
import { GameLog } from "../core/log/GameLog";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ResLoadList } from "../core/res/ResLoadList";
import { engine } from "../engine/Engine";
import { Node } from "../engine/node/Node";
import { Node3D } from "../engine/space/Node3D";
import { EcsCallbackList } from "./EcsCallbackList";
import { EcsWorld } from "./EcsWorld";
import { ElementCreator } from "./prefabs/ElementCreator";
import { nodesFrom } from "./prefabs/nodeFile";
import { SystemManager } from "./SystemManager";

/** What a scene's files belong to, but for those that all scenes need; they go with it. */
export const SCENE_FILES = "EcsGame";

export abstract class EcsGame {
  abstract readonly gameName: string;
  /** All that the game shows hangs on it; set by the manager. */
  gameRoot!: Node;

  readonly world = new EcsWorld();
  readonly systemMgr = new SystemManager(this.world);
  readonly elementRoot = new Node3D("3D");
  readonly elementRoot2D = new Node("2D");
  readonly gameElementCreator = new ElementCreator(this.elementRoot, this.elementRoot2D);
  /** Hears it just before `Start`. */
  readonly onGameReady = new EcsCallbackList();

  scene3D: Node3D | null = null;
  private nowScenePath = "";

  /** The phases' shares of the loading bar. */
  necessaryProgress = 0.34;
  otherProgress = 0.32;
  sceneProgress = 0.34;
  /** Seconds between the systems' beginning and that of the game. */
  delayStartGame = 0;
  /** Set by a scene that can't do without what is missing: its loading ends there. */
  isLoadFailed = false;
  private isNecessaryResLoadOver = false;
  private isAwake = false;
  /** Counts beginnings and ends, so that what an earlier start has asked for is ignored when it comes. */
  private turn = 0;

  // ---------- what the scenes fill in ----------

  protected abstract NecessaryRes(): ResLoadList;
  protected AfterNecessaryRes() {}
  protected abstract OtherRes(): ResLoadList;
  protected AfterOtherRes() {}
  protected abstract GetSceneUrl(): string;
  /** From 0 to 1. */
  protected LoadProgress(_progress: number) {}
  /** For each file of the first two phases that is missing; the others still come. */
  protected LoadFailed(error: Error) {
    GameLog.Warn("场景资源加载失败：", error.message);
  }
  /** Loading has ended without a game: the scene closes its loading screen and leads the player on. */
  protected LoadGivenUp() {}
  /** Adds the systems, in the order in which they are to work. */
  protected abstract InitEcsSystem(): void;
  /** At the first start only. */
  protected Awake() {}
  protected OnSceneReady() {
    this.TriggerStartGame();
  }
  protected Start() {}
  /** After the game was cleared or released. */
  Dispose() {}

  // ---------- loading ----------

  /** The first phase is loaded once in the life of a game, and a scene that is still there stays. */
  StartGame() {
    this.nextTurn();
    this.isLoadFailed = false;
    this.LoadProgress(0);
    engine.clock.afterFrames(2, this, this.loadNecessary);
  }

  private loadNecessary() {
    if (this.isNecessaryResLoadOver) this.loadOther();
    else this.load(this.NecessaryRes(), 0, this.necessaryProgress, this.AfterNecessaryRes, this.loadOther);
  }

  private loadOther() {
    this.isNecessaryResLoadOver = true;
    const { necessaryProgress, otherProgress } = this;
    this.load(this.OtherRes(), necessaryProgress, otherProgress, this.AfterOtherRes, this.loadScene);
  }

  private loadScene() {
    const path = this.GetSceneUrl();
    if (this.scene3D && this.nowScenePath === path) {
      this.beginSystems();
      this.begin();
      return;
    }
    this.elementRoot.remove();
    this.elementRoot2D.removeFromParent();
    this.scene3D?.destroy();
    this.scene3D = null;
    this.nowScenePath = path;
    const list = new ResLoadList();
    list.AddUrl(path);
    const from = this.necessaryProgress + this.otherProgress;
    this.load(list, from, this.sceneProgress, this.showScene, this.OnSceneReady);
  }

  private showScene() {
    this.scene3D = nodesFrom(this.nowScenePath);
    this.scene3D?.addChild(this.elementRoot);
    this.gameRoot.addChild(this.elementRoot2D);
    this.isLoadFailed = !this.scene3D;
  }

  /**
   * Loads a list, whose share of the bar begins at `from`, then takes the steps, as long as nothing has failed. The first
   * one is for what has come: without anything to load it is left out.
   */
  private load(list: ResLoadList, from: number, share: number, ...steps: (() => void)[]) {
    const { turn } = this;
    /** Else the game was started anew, cleared or released meanwhile. */
    const isWanted = () => turn === this.turn;
    const isEmpty = !list.resList.length && !list.spines.length;
    const goOn = () => {
      for (const step of isEmpty ? steps.slice(1) : steps) {
        if (!isWanted()) return;
        if (this.isLoadFailed) {
          this.LoadGivenUp();
          return;
        }
        step.call(this);
      }
    };
    ModuleCenter.ResModule.StartLoad(
      list,
      this,
      goOn,
      (progress) => isWanted() && this.LoadProgress(from + share * progress),
      (error) => isWanted() && this.LoadFailed(error),
      this.isNecessaryResLoadOver ? SCENE_FILES : undefined,
    );
  }

  // ---------- beginning and end ----------

  private nextTurn() {
    this.turn++;
    engine.clock.cancel(this);
  }

  /** The systems work during the delay already. */
  TriggerStartGame() {
    const awake = () => {
      if (!this.isAwake) this.Awake();
      this.isAwake = true;
    };
    if (this.delayStartGame > 0) {
      this.beginSystems();
      engine.clock.once(this.delayStartGame * 1000, this, () => {
        awake();
        this.begin();
      });
    } else {
      awake();
      this.beginSystems();
      this.begin();
    }
  }
  private beginSystems() {
    this.InitEcsSystem();
    this.systemMgr.InitSystems();
  }
  private begin() {
    this.onGameReady.Call();
    this.Start();
  }

  /** Ends all entities and systems; the nodes wait for the next start. */
  ClearGame() {
    this.nextTurn();
    this.world.DestoryAllEntitys();
    this.systemMgr.DestroyAllSystem();
  }

  /** For good. */
  ReleaseGame() {
    this.ClearGame();
    this.gameElementCreator.Clear();
    this.elementRoot.destroy();
    ModuleCenter.ResModule.ClearSpines();
    this.elementRoot2D.destroy();
    this.scene3D?.destroy();
    engine.loader.release(SCENE_FILES);
  }

  Update() {
    this.systemMgr.UpdateSystems();
  }
  LateUpdate() {
    this.systemMgr.LateUpdateSystems();
  }
  FixedUpdate() {
    this.systemMgr.FixedUpdateSystems();
  }
}
