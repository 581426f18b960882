/** Object pool for nodes of one type that show the same picture, skeleton or model. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { FrameAnimation } from "../../engine/node/FrameAnimation";
import { ImageNode } from "../../engine/node/ImageNode";
import type { Node } from "../../engine/node/Node";
import { Skeleton } from "../../engine/skeleton/Skeleton";
import { Node3D } from "../../engine/space/Node3D";
import { Vector2 } from "../../engine/space/Vector";

export type DisplayNode = Node | Node3D;

/** The pool that each node belongs to, for its whole life. */
const poolByNode = new WeakMap<DisplayNode, NodePool>();

export class NodePool {
  static readonly nodeType_3D = 0;
  static readonly nodeType_Sprite2D = 1;
  static readonly nodeType_Sprite2DAni = 2;
  static readonly nodeType_Spine2D = 3;

  poolName = "";
  nodeType = NodePool.nodeType_3D;
  /** Hides free nodes by moving them off the screen, instead of deactivating them. */
  usePositionHide = false;
  /** Free nodes; the one that was returned first is reused first. */
  readonly freeList = new Set<DisplayNode>();
  /** Pools with the same layer can be cleared together. */
  layer = 0;
  /** Parent of all nodes of the pool, free or in use; null after the pool was cleared. */
  parent: DisplayNode | null = null;
  texPath = "";
  anchorPoint = new Vector2();
  /** Template that the nodes of a 3D pool are copied from. */
  sprite3d: Node3D | null = null;

  /** The pool of a node; null if it doesn't come from a pool. */
  static Of(node: DisplayNode) {
    return poolByNode.get(node) ?? null;
  }

  size() {
    return this.freeList.size;
  }

  /** Returns a node to the pool. If the pool was cleared, the node is destroyed. */
  put(node: DisplayNode) {
    if (!this.parent) {
      node.destroy();
      return;
    }
    this.hide(node);
    this.attachToParent(node);
    this.freeList.add(node);
  }

  /** Takes a free node. Call it only if `size()` is above 0. */
  get(): DisplayNode {
    const [node] = this.freeList;
    this.freeList.delete(node);
    node.active = true;
    if (node instanceof Node3D) return node;
    if (!this.usePositionHide) {
      node.visible = true;
      node.alpha = 1;
    }
    this.resetNode(node);
    return node;
  }

  /** Creates a node that is in use from the start. Returns null if its skeleton or model isn't loaded yet. */
  CreatNode(): DisplayNode | null {
    const node = this.createNode();
    if (node) this.attachToParent(node);
    return node;
  }

  Clear() {
    for (const node of this.freeList) node.destroy();
    this.freeList.clear();
    this.sprite3d?.destroy();
    this.sprite3d = null;
    this.parent = null;
  }

  private createNode() {
    switch (this.nodeType) {
      case NodePool.nodeType_3D:
        return this.sprite3d?.copy() ?? null;
      case NodePool.nodeType_Spine2D:
        return this.createSkeleton();
    }
    const isAnimation = this.nodeType === NodePool.nodeType_Sprite2DAni;
    const node = isAnimation ? new FrameAnimation(this.poolName) : new ImageNode(this.poolName);
    this.resetNode(node);
    return node;
  }

  private createSkeleton() {
    const template = ModuleCenter.ResModule.GetSpine(this.poolName)?.spineTemplet;
    if (template) return new Skeleton(template);
    GameLog.Log(`骨骼${this.poolName}还没有加载好`);
    return null;
  }

  /** Restores a node's initial look, because its last user may have changed pictures, skins or colours. */
  private resetNode(node: Node) {
    node.colorFilters = null;
    if (node instanceof Skeleton) node.reset();
    else node.pivot.copyFrom(this.anchorPoint);
    if (node instanceof FrameAnimation) {
      node.stop();
      node.clear();
    } else if (node instanceof ImageNode) {
      if (this.texPath) node.load(this.texPath);
      else node.clear();
    }
  }

  private hide(node: DisplayNode) {
    if (!this.usePositionHide) {
      node.active = false;
      if (!(node instanceof Node3D)) node.visible = false;
    } else if (node instanceof Node3D) node.localPosition.y = -10000;
    else if (!(node instanceof Skeleton)) node.x = -1000;
  }

  private attachToParent(node: DisplayNode) {
    poolByNode.set(node, this);
    // Both kinds of node hold children of their own kind.
    (this.parent as Node3D).addChild(node as Node3D);
  }
}
