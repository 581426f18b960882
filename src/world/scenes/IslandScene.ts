/** What the home and the days have in common: how the island is loaded, and how it comes into sight. */
import { PlatformType } from "../../core/config/PlatformType";
import { late } from "../../core/late";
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
  /** The other half of the bar was the game's own start. */
  protected override LoadProgress(progress: number) {
    late.GameHelper.ShowLoading(0.5 + progress * 0.5);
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

  /** These three show everything; they belong together, in this order. */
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
    engine.clock.everyFrame(this, this.comeIntoSight);
  }

  /** What is to be seen first has been made. */
  protected isSetUp() {
    return true;
  }
  /** Whole, not one after another: the loading screen stays until all that is there can be seen. */
  private comeIntoSight() {
    if (!this.isSetUp()) return;
    const camera = this.systemMgr.GetSystemByName("CameraSystem");
    if (camera instanceof CameraSystem && camera.isBackdropLoading) return;
    if (ModuleCenter.ResModule.isSpineComing) return;
    engine.clock.cancel(this, this.comeIntoSight);
    late.GameHelper.HideLoading();
  }
}
