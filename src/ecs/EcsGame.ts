/**
 * Base of the scene games, such as the day: a world with its systems, and the loading of their files in three phases: those
 * that are always needed, those for this start, and the scene file. Subclasses define the files and the steps between.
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
import { buildNodesFromFile } from "./prefabs/nodeFile";
import { SystemManager } from "./SystemManager";

/** Loader group of a scene's files, which are released with the game. Files that all scenes need belong to no group. */
export const SCENE_FILES = "EcsGame";

export abstract class EcsGame {
  abstract readonly gameName: string;
  /** Root node of everything that the game shows; set by the manager. */
  gameRoot!: Node;

  readonly world = new EcsWorld();
  readonly systemMgr = new SystemManager(this.world);
  readonly elementRoot = new Node3D("3D");
  readonly elementRoot2D = new Node("2D");
  readonly gameElementCreator = new ElementCreator(this.elementRoot, this.elementRoot2D);
  /** Called right before `Start`. */
  readonly onGameReady = new EcsCallbackList();

  scene3D: Node3D | null = null;
  private nowScenePath = "";

  /** Share of each loading phase in the loading bar; together 1. */
  necessaryProgress = 0.34;
  otherProgress = 0.32;
  sceneProgress = 0.34;
  /** Seconds from the start of the systems to `Start`. */
  delayStartGame = 0;
  /** Set when a required file is missing; loading stops there. */
  isLoadFailed = false;
  private isNecessaryResLoadOver = false;
  private isAwake = false;
  /** Incremented by each start and clear, so that results of an older loading are ignored. */
  private loadVersion = 0;

  // ---------- implemented by the scenes ----------

  protected abstract NecessaryRes(): ResLoadList;
  protected AfterNecessaryRes() {}
  protected abstract OtherRes(): ResLoadList;
  protected AfterOtherRes() {}
  protected abstract GetSceneUrl(): string;
  /** Shows the loading progress, from 0 to 1. */
  protected LoadProgress(_progress: number) {}
  /** Called for each missing file of the first two phases; the other files still load. */
  protected LoadFailed(error: Error) {
    GameLog.Warn("场景资源加载失败：", error.message);
  }
  /**
   * Called when loading was stopped by `isLoadFailed`: the scene closes its loading screen, and shows another way on.
   */
  protected LoadGivenUp() {}
  /** Adds the systems, in the order in which they are updated. */
  protected abstract InitEcsSystem(): void;
  /** Called at the first start only. */
  protected Awake() {}
  protected OnSceneReady() {
    this.TriggerStartGame();
  }
  protected Start() {}
  /** Called after the game was cleared or released. */
  Dispose() {}

  // ---------- loading ----------

  /**
   * Starts or restarts the game. Files of the first phase are loaded only once, and a scene that is still loaded is
   * kept.
   */
  StartGame() {
    this.cancelLoading();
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
      this.startSystems();
      this.finishStart();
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
    this.load(list, from, this.sceneProgress, this.attachScene, this.OnSceneReady);
  }

  private attachScene() {
    this.scene3D = buildNodesFromFile(this.nowScenePath);
    this.scene3D?.addChild(this.elementRoot);
    this.gameRoot.addChild(this.elementRoot2D);
    this.isLoadFailed = !this.scene3D;
  }

  /**
   * Loads a list, then runs the steps unless loading has failed. `from` and `share`: part of the loading bar. The first
   * step processes the loaded files, so it is skipped for an empty list.
   */
  private load(list: ResLoadList, from: number, share: number, ...steps: (() => void)[]) {
    const { loadVersion } = this;
    /** Whether this loading is still current: the game wasn't restarted, cleared or released meanwhile. */
    const isCurrent = () => loadVersion === this.loadVersion;
    const isEmpty = !list.resList.length && !list.spines.length;
    const runSteps = () => {
      for (const step of isEmpty ? steps.slice(1) : steps) {
        if (!isCurrent()) return;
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
      runSteps,
      (progress) => isCurrent() && this.LoadProgress(from + share * progress),
      (error) => isCurrent() && this.LoadFailed(error),
      this.isNecessaryResLoadOver ? SCENE_FILES : undefined,
    );
  }

  // ---------- start and end ----------

  private cancelLoading() {
    this.loadVersion++;
    engine.clock.cancel(this);
  }

  /** Starts the systems and the game; with `delayStartGame`, the systems run before it. */
  TriggerStartGame() {
    const awakeOnce = () => {
      if (!this.isAwake) this.Awake();
      this.isAwake = true;
    };
    if (this.delayStartGame > 0) {
      this.startSystems();
      engine.clock.once(this.delayStartGame * 1000, this, () => {
        awakeOnce();
        this.finishStart();
      });
    } else {
      awakeOnce();
      this.startSystems();
      this.finishStart();
    }
  }
  private startSystems() {
    this.InitEcsSystem();
    this.systemMgr.InitSystems();
  }
  private finishStart() {
    this.onGameReady.Call();
    this.Start();
  }

  /** Destroys all entities and systems, but keeps the nodes for the next start. */
  ClearGame() {
    this.cancelLoading();
    this.world.DestoryAllEntitys();
    this.systemMgr.DestroyAllSystem();
  }

  /** Clears the game, and destroys its nodes and pools too. */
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
