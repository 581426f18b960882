/** Pauses the game while the skeletons of requested prefabs are loaded, then creates the prefabs. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import { TimeMgr } from "../../core/time/TimeMgr";
import { PreLoadComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import type { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { GameCore } from "../../ecs/GameCore";
import { PrefabResHelper } from "../../ecs/prefabs/PrefabResHelper";
import { SystemBase } from "../../ecs/SystemBase";

export class PreLoadSystem extends SystemBase {
  override systemName = "PreLoadSystem";
  private readonly grounp = new EntityMatcher([PreLoadComponent.id]);
  private isPaused = false;

  override FixedUpdate() {
    const requests = this.grounp.GetEntitys(this.world);
    if (!requests.length) return;
    GameLog.Warn("暂停，先加载资源");
    this.setPaused(true);
    const list = new ResLoadList();
    for (const request of requests) addSkeleton(request.GetComponent(PreLoadComponent), list);
    ModuleCenter.ResModule.SynLoad(list, this, this.LoadOver);
  }

  LoadOver() {
    if (!this.isPaused) return; // the scene has ended meanwhile
    for (const request of this.grounp.GetEntitys(this.world)) {
      const { needCreatPool, type, poolName, creatPrefab, prefabName } =
        request.GetComponent(PreLoadComponent);
      if (needCreatPool && type === PreLoadComponent.type_Spine) {
        GameLog.Warn("新的节点池", poolName);
        PrefabResHelper.CreatSpine2DNodePoolByPath(poolName);
      }
      if (creatPrefab) createAt(request, prefabName);
      request.Destory();
    }
    GameLog.Warn("资源加载完成恢复");
    this.setPaused(false);
  }

  override Destroy() {
    if (this.isPaused) this.setPaused(false);
  }

  private setPaused(isPaused: boolean) {
    this.isPaused = isPaused;
    GameCore.EcsGameMgr.banUpdate = isPaused;
    TimeMgr.TimeScale = isPaused ? 0 : 1;
  }
}

/** Adds the skeleton of the requested prefab to the list, unless it has none or is loaded already. */
function addSkeleton(request: PreLoadComponent, list: ResLoadList) {
  const { gameElementCreator: creator } = GameCore.NowGame;
  const data = creator.GetPrefabComponentData(request.prefabName, "RenderSpine2DComponent");
  if (!data) return;
  const { spName, spPath } = data as RenderSpine2DComponent;
  request.poolName = spName;
  request.type = PreLoadComponent.type_Spine;
  if (creator.GetPool(spName)) return;
  list.AddSpine(spName, spPath);
  request.needCreatPool = true;
}

/** Creates the prefab at the position of the request, if that has one. */
function createAt(request: Entity, prefabName: string) {
  const place = request.GetComponent(TransformComponent);
  PrefabResHelper.CreatPrefabEntityUsePos(prefabName, place?.pos, place?.rotation, place?.scale);
}
