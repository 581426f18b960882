/** The node pools of a scene game, by name. */
import { GameLog } from "../../core/log/GameLog";
import type { Node } from "../../engine/node/Node";
import type { Node3D } from "../../engine/space/Node3D";
import { Vector2 } from "../../engine/space/Vector";
import { type DisplayNode, NodePool } from "./NodePool";

type Point = { x: number; y: number };
type Extras = [layer?: number, usePositionHide?: boolean];

export class PoolManager {
  private readonly pools = new Map<string, NodePool>();

  GetPool(name: string) {
    return this.pools.get(name) ?? null;
  }

  /**
   * Takes a free node from a pool, or creates one. Returns null if the pool doesn't exist, or its skeleton isn't loaded
   * yet.
   */
  GetObject(name: string) {
    const pool = this.findPool(name);
    if (!pool) return null;
    return pool.size() > 0 ? pool.get() : pool.CreatNode();
  }
  PutObjectToPool(name: string, node: DisplayNode) {
    this.findPool(name)?.put(node);
  }

  // A second 2D pool with the same name replaces the first one; nodes of the first one still return to it.
  CreatSpine2DNodePool(name: string, parent: Node, ...extras: Extras) {
    this.add(name, { nodeType: NodePool.nodeType_Spine2D, parent }, extras);
  }
  CreatSprite2DNodePool(name: string, parent: Node, texPath: string, { x, y }: Point, ...extras: Extras) {
    const anchorPoint = new Vector2(x, y);
    this.add(name, { nodeType: NodePool.nodeType_Sprite2D, parent, texPath, anchorPoint }, extras);
  }
  CreatSprite2DAniNodePool(name: string, parent: Node, texPath: string, { x, y }: Point, ...extras: Extras) {
    const anchorPoint = new Vector2(x, y);
    this.add(name, { nodeType: NodePool.nodeType_Sprite2DAni, parent, texPath, anchorPoint }, extras);
  }
  /** A second 3D pool with the same name is ignored. */
  Creat3DNodePool(name: string, sprite3d: Node3D, parent: Node3D, ...extras: Extras) {
    if (this.pools.has(name)) return;
    sprite3d.active = false;
    this.add(name, { nodeType: NodePool.nodeType_3D, parent, sprite3d }, extras);
  }

  ClearPoolByLayer(layer: number) {
    for (const [name, pool] of this.pools) if (pool.layer === layer) this.removePool(name, pool);
  }
  ClearAllPool() {
    for (const [name, pool] of this.pools) this.removePool(name, pool);
  }

  private add(poolName: string, properties: Partial<NodePool>, [layer = 0, usePositionHide = false]: Extras) {
    this.pools.set(
      poolName,
      Object.assign(new NodePool(), { poolName, ...properties, layer, usePositionHide }),
    );
  }
  private removePool(name: string, pool: NodePool) {
    pool.Clear();
    this.pools.delete(name);
  }
  private findPool(name: string) {
    const pool = this.GetPool(name);
    if (!pool) GameLog.Log(`没有节点池${name}`);
    return pool;
  }
}
