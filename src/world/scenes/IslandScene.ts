/** Base of the home scene and the day scene: loads the island, and hides the loading screen when all of it can be seen. */
import { PlatformType } from "../../core/config/PlatformType";
import { lateImports } from "../../core/lateImports";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import { EcsGame } from "../../ecs/EcsGame";
import type { PrefabFile } from "../../ecs/prefabs/format";
import { MapPrefabPaths } from "../../ecs/prefabs/MapPrefabPaths";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import type { SystemBase } from "../../ecs/SystemBase";
import { Render3DSystem } from "../../ecs/systems/Render3DSystem";
import { engine } from "../../engine/Engine";
import { CameraSystem } from "../systems/CameraSystem";
import { RenderSpine2DSystem } from "../systems/RenderSpine2DSystem";
import { RenderSprite2DSystem } from "../systems/RenderSprite2DSystem";

export abstract class IslandScene extends EcsGame {
  /** The first half of the loading bar has been the start of the game. */
  protected override LoadProgress(progress: number) {
    lateImports.GameHelper.ShowLoading(0.5 + progress * 0.5);
  }

  protected override NecessaryRes() {
    const list = new ResLoadList();
    list.AddJson(MapPrefabPaths.PrefabJson);
    return list;
  }
  protected override AfterNecessaryRes() {
    const prefabs = ModuleCenter.ResModule.GetJson(MapPrefabPaths.PrefabJson) as PrefabFile | null;
    this.isLoadFailed = !prefabs;
    if (prefabs) this.gameElementCreator.LoadPrefabJsonData(prefabs);
    else GameLog.Erro(`${MapPrefabPaths.PrefabJson} 没有来`);
  }

  protected override OtherRes() {
    const list = new ResLoadList();
    PrefabResHelper.LoadAllPrefabRes(list);
    return list;
  }
  protected override AfterOtherRes() {
    PrefabResHelper.CreatAll3DPrefabPool();
    GameLog.Log("其他资源");
  }

  /** The three systems that draw everything; their order matters. */
  protected drawingSystems() {
    const systems = [new Render3DSystem(), new RenderSpine2DSystem(), new RenderSprite2DSystem()];
    for (const system of systems) system.elementCreator = this.gameElementCreator;
    return systems;
  }
  protected addSystems(...systems: SystemBase[]) {
    for (const system of systems) this.systemMgr.AddSystem(system);
  }

  protected override Start() {
    const { clientWidth, clientHeight } = engine.stage;
    PlatformType.screenRatio = clientHeight / clientWidth;
    engine.clock.everyFrame(this, this.hideLoadingWhenReady);
  }

  /** Whether all entities that are seen first have been created. */
  protected isSetUp() {
    return true;
  }
  /** The loading screen stays until every picture has come, so that the scene doesn't appear piece by piece. */
  private hideLoadingWhenReady() {
    if (!this.isSetUp()) return;
    const camera = this.systemMgr.GetSystemByName("CameraSystem");
    if (camera instanceof CameraSystem && camera.isBackdropLoading) return;
    if (ModuleCenter.ResModule.hasPendingSpines) return;
    engine.clock.cancel(this, this.hideLoadingWhenReady);
    lateImports.GameHelper.HideLoading();
  }
}
