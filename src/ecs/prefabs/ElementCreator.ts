/** Prefab data and node pools of a scene game, from which its entities are created. */
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import type { Node } from "../../engine/node/Node";
import type { Node3D } from "../../engine/space/Node3D";
import { ComponentRegistry } from "../ComponentRegistry";
import { type DisplayNode, NodePool } from "../pools/NodePool";
import { PoolManager } from "../pools/PoolManager";
import type { PrefabEntry, PrefabFile } from "./format";

export class ElementCreator {
  readonly pool = new PoolManager();
  private readonly prefabRootDatas = new Map<string, PrefabEntry>();

  /** Parents of all pooled nodes, 3D and 2D; they belong to the scene game. */
  constructor(
    readonly elementRoot: Node3D,
    readonly elementRoot2D: Node,
  ) {}

  /**
   * Loads a prefab file. Errors are logged, and the valid parts can still be used. A second prefab with the same name
   * replaces the first.
   */
  LoadPrefabJsonData(file: PrefabFile | null) {
    const list = file?.list ?? [];
    if (!list.length) GameLog.Erro("预制体文件里没有预制体");
    for (const [i, entry] of list.entries()) {
      const { name, isPrefab, list: components } = entry;
      if (!isPrefab) continue;
      if (!name || !components) {
        GameLog.Erro(`第${i + 1}个预制体“${name ?? ""}”缺少“${name ? "list" : "name"}”，跳过`);
        continue;
      }
      const errors = components.flatMap(ComponentRegistry.FindErrors);
      const other = this.prefabRootDatas.get(name);
      if (other && other !== entry) errors.push("有两个，用后一个");
      for (const error of errors) GameLog.Erro(`预制体“${name}”：${error}`);
      this.prefabRootDatas.set(name, entry);
    }
  }
  GetPrefabData(name: string) {
    return this.prefabRootDatas.get(name) ?? null;
  }
  /** Data of the prefab's first component with that name, as in the file. */
  GetPrefabComponentData(name: string, componentName: string) {
    return this.GetPrefabData(name)?.list.find((entry) => entry.name === componentName)?.component ?? null;
  }

  GetPool(name: string) {
    return this.pool.GetPool(name);
  }
  /** Takes a node from a pool; 2D nodes too, despite the name. */
  Creat3DRender(poolName: string) {
    return this.pool.GetObject(poolName);
  }
  Remove3DRender(node: DisplayNode | null) {
    if (node) NodePool.Of(node)?.put(node);
  }

  /** Fills the pool with at least `count` nodes. */
  WarmUp3DRender(poolName: string, count: number) {
    this.takeTemporarily(new Array<string>(count).fill(poolName), 500);
  }
  /** Shows a node of each pool for a while, so that its textures are ready when it is needed. */
  CompileShader(poolNames: string[], seconds: number, caller: object, handler: () => void) {
    this.takeTemporarily(poolNames, seconds * 1000, () => handler.call(caller));
  }
  private takeTemporarily(poolNames: string[], ms: number, onReturned?: () => void) {
    const nodes = poolNames.map((name) => this.Creat3DRender(name));
    engine.clock.once(ms, this, () => {
      for (const node of nodes) this.Remove3DRender(node);
      onReturned?.();
    });
  }

  Clear() {
    engine.clock.cancel(this);
    this.pool.ClearAllPool();
  }
}
