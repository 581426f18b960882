/** Creates entities from prefabs, and pools for their nodes, in the running scene game. */
import { GameLog } from "../../core/log/GameLog";
import type { ResLoadList } from "../../core/res/ResLoadList";
import type { Vector3 } from "../../engine/space/Vector";
import type { ComponentBase } from "../ComponentBase";
import { ComponentRegistry } from "../ComponentRegistry";
import { PreLoadComponent } from "../components/game";
import { TransformComponent } from "../components/general";
import { GameCore } from "../GameCore";
import type { ComponentEntry } from "./format";
import { MapPrefabList, MapPrefabPaths } from "./MapPrefabPaths";
import { buildNodesFromFile } from "./nodeFile";

type Point = { x: number; y: number };

export class PrefabResHelper {
  /** Adds the models of all prefabs to the load list. */
  static LoadAllPrefabRes(list: ResLoadList) {
    for (const name of MapPrefabList) list.AddUrl(MapPrefabPaths.GetRes(name));
  }

  static CreatAll3DPrefabPool() {
    PrefabResHelper.Creat3DNodePoolList(MapPrefabList);
  }
  static Creat3DNodePoolList(names: readonly string[]) {
    for (const name of names) PrefabResHelper.Creat3DNodePool(name);
  }
  static Creat3DNodePool(name: string, layer = 0) {
    PrefabResHelper.Creat3DNodePoolByPath(name, MapPrefabPaths.GetRes(name) ?? "", layer);
  }
  /** Creates a pool from a loaded model. Does nothing if the model is missing, or the pool exists. */
  static Creat3DNodePoolByPath(name: string, path: string, layer = 0) {
    const { pool, elementRoot } = GameCore.NowGame.gameElementCreator;
    if (pool.GetPool(name)) return;
    const model = buildNodesFromFile(path);
    if (model) pool.Creat3DNodePool(name, model, elementRoot, layer);
  }

  /** Creates a pool of skeletons. The skeleton's data must be loaded before the first node is taken. */
  static CreatSpine2DNodePoolByPath(name: string, layer = 0) {
    const { pool, elementRoot2D } = GameCore.NowGame.gameElementCreator;
    pool.CreatSpine2DNodePool(name, elementRoot2D, layer);
  }
  static CreatSprite2DNodePoolByPath(name: string, path: string, anchor: Point, layer = 0) {
    const { pool, elementRoot2D } = GameCore.NowGame.gameElementCreator;
    pool.CreatSprite2DNodePool(name, elementRoot2D, path, anchor, layer);
  }
  static CreatSprite2DAniNodePoolByPath(name: string, path: string, anchor: Point, layer = 0) {
    const { pool, elementRoot2D } = GameCore.NowGame.gameElementCreator;
    pool.CreatSprite2DAniNodePool(name, elementRoot2D, path, anchor, layer);
  }

  /**
   * Creates an entity from a prefab. `onCreated` may change each component before the entity gets it. `overrides`
   * replace the prefab's own components of the same name. They must be in the prefab's order: the first one that
   * doesn't match ends the replacing.
   */
  static CreatPrefabEntity(
    name: string,
    onCreated?: ((component: ComponentBase) => void) | null,
    overrides: readonly ComponentEntry[] = [],
  ) {
    const { world, gameElementCreator } = GameCore.NowGame;
    const entity = world.CreatEntity();
    const prefab = gameElementCreator.GetPrefabData(name);
    if (!prefab) GameLog.Warn(`没有预制体“${name}”`);
    let next = 0;
    for (const own of prefab?.list ?? []) {
      const entry = overrides[next]?.name === own.name ? overrides[next++] : own;
      ComponentRegistry.AddComponentToEnity(entity, entry, onCreated);
    }
    return entity;
  }

  /** Creates an entity with the given transform; missing values stay as in the prefab. */
  static CreatPrefabEntityUsePos(
    name: string,
    pos?: Vector3 | null,
    rotation?: Vector3 | null,
    scale?: Vector3 | null,
  ) {
    return PrefabResHelper.CreatPrefabEntity(name, (component) => {
      if (!(component instanceof TransformComponent)) return;
      if (pos) component.pos.copy(pos);
      if (rotation) component.rotation.copy(rotation);
      if (scale) component.scale.copy(scale);
    });
  }

  /** Requests that a prefab's files be loaded before it is needed. */
  static CreatPreLoadEntity(prefabName: string) {
    const preLoad = new PreLoadComponent();
    preLoad.prefabName = prefabName;
    GameCore.NowGameWorld.CreatEntity().AddComponentAdv(PreLoadComponent, preLoad);
  }
}
