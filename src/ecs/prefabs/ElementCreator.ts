/** What a scene game makes its things of: the prefabs by name, and pools of the nodes that show them. */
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

  /** All pooled nodes hang on these two, which belong to the scene game. */
  constructor(
    readonly elementRoot: Node3D,
    readonly elementRoot2D: Node,
  ) {}

  /** Of two prefabs with one name the later one holds. What can't be used is told, and the rest is there. */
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
      const faults = components.flatMap(ComponentRegistry.FaultsOf);
      const other = this.prefabRootDatas.get(name);
      if (other && other !== entry) faults.push("有两个，用后一个");
      for (const fault of faults) GameLog.Erro(`预制体“${name}”：${fault}`);
      this.prefabRootDatas.set(name, entry);
    }
  }
  GetPrefabData(name: string) {
    return this.prefabRootDatas.get(name) ?? null;
  }
  /** Of the first component of that name, as the file has it. */
  GetPrefabComponentData(name: string, componentName: string) {
    return this.GetPrefabData(name)?.list.find((entry) => entry.name === componentName)?.component ?? null;
  }

  GetPool(name: string) {
    return this.pool.GetPool(name);
  }
  /** Gives 2D nodes too. */
  Creat3DRender(poolName: string) {
    return this.pool.GetObject(poolName);
  }
  Remove3DRender(node: DisplayNode | null) {
    if (node) NodePool.Of(node)?.put(node);
  }

  /** The pool has at least so many nodes ready from now on. */
  WarmUp3DRender(poolName: string, count: number) {
    this.borrow(new Array<string>(count).fill(poolName), 500);
  }
  /** Shows a node of each pool for a while, so that its pictures are ready when it is needed. */
  CompileShader(poolNames: string[], seconds: number, caller: object, handler: () => void) {
    this.borrow(poolNames, seconds * 1000, () => handler.call(caller));
  }
  private borrow(poolNames: string[], ms: number, then?: () => void) {
    const nodes = poolNames.map((name) => this.Creat3DRender(name));
    engine.clock.once(ms, this, () => {
      for (const node of nodes) this.Remove3DRender(node);
      then?.();
    });
  }

  Clear() {
    engine.clock.cancel(this);
    this.pool.ClearAllPool();
  }
}
