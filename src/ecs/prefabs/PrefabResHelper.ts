/** Makes entities of prefabs, and pools for their nodes, in the scene game that runs. */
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
import { nodesFrom } from "./nodeFile";

type Point = { x: number; y: number };

export class PrefabResHelper {
  /** The models of all prefabs that have one. */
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
  /** Nothing happens without the model, and when there is a pool of that name. */
  static Creat3DNodePoolByPath(name: string, path: string, layer = 0) {
    const { pool, elementRoot } = GameCore.NowGame.gameElementCreator;
    if (pool.GetPool(name)) return;
    const model = nodesFrom(path);
    if (model) pool.Creat3DNodePool(name, model, elementRoot, layer);
  }

  /** The skeleton of that name must be loaded when the first node is made. */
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
   * `onCreated` may change each component before the entity has it. Each override takes the place of the prefab's own
   * component of that name; they stand in the order of the prefab, and one that it lacks ends them.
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

  /** What isn't given stays as the prefab has it. */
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

  /** Asks that the files of a prefab be loaded before it is needed. */
  static CreatPreLoadEntity(prefabName: string) {
    const preLoad = new PreLoadComponent();
    preLoad.prefabName = prefabName;
    GameCore.NowGameWorld.CreatEntity().AddComponentAdv(PreLoadComponent, preLoad);
  }
}
