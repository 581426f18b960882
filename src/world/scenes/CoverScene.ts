/** The home: the beach and its people, alive behind the screens. */
import { PlatformType } from "../../core/config/PlatformType";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import { ResPath } from "../../core/res/ResPath";
import { EcsGame } from "../../ecs/EcsGame";
import type { PrefabFile } from "../../ecs/prefabs/format";
import { MapPrefabPaths } from "../../ecs/prefabs/MapPrefabPaths";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { AnimatorSystem } from "../../ecs/systems/AnimatorSystem";
import { FollowSystem } from "../../ecs/systems/FollowSystem";
import { GrounpPrefabSystem } from "../../ecs/systems/GrounpPrefabSystem";
import { Render3DSystem } from "../../ecs/systems/Render3DSystem";
import { engine } from "../../engine/Engine";
import { CameraSystem } from "../systems/CameraSystem";
import { FunctionSystem } from "../systems/FunctionSystem";
import { RenderSpine2DSystem } from "../systems/RenderSpine2DSystem";
import { RenderSprite2DSystem } from "../systems/RenderSprite2DSystem";
import { SoundSystem } from "../systems/SoundSystem";

export const HOME_MUSIC = "CoverBGM";
/** In the scene's file: marks the places of its prefabs. */
const PREFABS = "Prefabs";

export class CoverScene extends EcsGame {
  override readonly gameName = "Cover";

  protected override LoadProgress(progress: number) {
    late.GameHelper.ShowLoading(0.5 + progress * 0.5);
  }
  protected override GetSceneUrl() {
    return ResPath.GetScenePath("CoverScene1");
  }

  protected override NecessaryRes() {
    const list = this.OtherRes();
    list.AddJson(MapPrefabPaths.PrefabJson);
    return list;
  }
  protected override AfterNecessaryRes() {
    const prefabs = ModuleCenter.ResModule.GetJson(MapPrefabPaths.PrefabJson) as PrefabFile | null;
    this.isLoadFailed = !prefabs;
    if (!prefabs) {
      GameLog.Erro(`${MapPrefabPaths.PrefabJson} 没有来`);
      return;
    }
    this.gameElementCreator.LoadPrefabJsonData(prefabs);
    PrefabResHelper.CreatAll3DPrefabPool();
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
  /** The home screen works without the beach behind it. */
  protected override LoadGivenUp() {
    late.GameHelper.HideLoading();
  }

  protected override InitEcsSystem() {
    const drawn = [new Render3DSystem(), new RenderSpine2DSystem(), new RenderSprite2DSystem()];
    for (const system of drawn) system.elementCreator = this.gameElementCreator;
    for (const system of [
      new FunctionSystem(),
      new GrounpPrefabSystem(),
      new FollowSystem(),
      new AnimatorSystem(),
      new CameraSystem(),
      ...drawn,
      new SoundSystem(),
    ])
      this.systemMgr.AddSystem(system);
  }

  protected override Start() {
    const { clientWidth, clientHeight } = engine.stage;
    PlatformType.screenRatio = clientHeight / clientWidth;
    const places = this.scene3D?.child(PREFABS);
    if (places) GrounpPrefabSystem.CreatPrefab(places);
    late.GameHelper.HideLoading();
    ModuleCenter.AudioModule.PlayMusic(ResPath.GetBGM(HOME_MUSIC));
  }
}
