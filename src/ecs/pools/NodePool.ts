/** Nodes of one kind and one source: taken when something is to be shown, put back afterwards, made when none is free. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { FrameAnimation } from "../../engine/node/FrameAnimation";
import { ImageNode } from "../../engine/node/ImageNode";
import type { Node } from "../../engine/node/Node";
import { Skeleton } from "../../engine/skeleton/Skeleton";
import { Node3D } from "../../engine/space/Node3D";
import { Vector2 } from "../../engine/space/Vector";

export type DisplayNode = Node | Node3D;

/** Which pool each node is from, for life. */
const homes = new WeakMap<DisplayNode, NodePool>();

export class NodePool {
  static readonly nodeType_3D = 0;
  static readonly nodeType_Sprite2D = 1;
  static readonly nodeType_Sprite2DAni = 2;
  static readonly nodeType_Spine2D = 3;

  poolName = "";
  nodeType = NodePool.nodeType_3D;
  /** Free nodes stay awake and only go out of sight. */
  usePositionHide = false;
  /** The one that has waited longest comes first. */
  readonly freeList = new Set<DisplayNode>();
  /** Pools of one layer can be cleared together. */
  layer = 0;
  /** Holds all nodes of the pool, free or not; null once it is cleared. */
  parent: DisplayNode | null = null;
  texPath = "";
  anchorPoint = new Vector2();
  /** What the nodes of a 3D pool are copies of. */
  sprite3d: Node3D | null = null;

  /** Null for a node that isn't from a pool. */
  static Of(node: DisplayNode) {
    return homes.get(node) ?? null;
  }

  size() {
    return this.freeList.size;
  }

  put(node: DisplayNode) {
    if (!this.parent) {
      node.destroy();
      return;
    }
    this.hide(node);
    this.hang(node);
    this.freeList.add(node);
  }

  /** Only while `size` is above 0. */
  get(): DisplayNode {
    const [node] = this.freeList;
    this.freeList.delete(node);
    node.active = true;
    if (node instanceof Node3D) return node;
    if (!this.usePositionHide) {
      node.visible = true;
      node.alpha = 1;
    }
    this.renew(node);
    return node;
  }

  /** For the caller, not for the free ones. Null when it can't be made yet. */
  CreatNode(): DisplayNode | null {
    const node = this.make();
    if (node) this.hang(node);
    return node;
  }

  Clear() {
    for (const node of this.freeList) node.destroy();
    this.freeList.clear();
    this.sprite3d?.destroy();
    this.sprite3d = null;
    this.parent = null;
  }

  private make() {
    switch (this.nodeType) {
      case NodePool.nodeType_3D:
        return this.sprite3d?.copy() ?? null;
      case NodePool.nodeType_Spine2D:
        return this.makeSkeleton();
    }
    const isAnimation = this.nodeType === NodePool.nodeType_Sprite2DAni;
    const node = isAnimation ? new FrameAnimation(this.poolName) : new ImageNode(this.poolName);
    this.renew(node);
    return node;
  }

  private makeSkeleton() {
    const template = ModuleCenter.ResModule.GetSpine(this.poolName)?.spineTemplet;
    if (template) return new Skeleton(template);
    GameLog.Log(`骨骼${this.poolName}还没有加载好`);
    return null;
  }

  /** As if it had just been made: whoever had it may have shown other pictures, skins or colours. */
  private renew(node: Node) {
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

  private hang(node: DisplayNode) {
    homes.set(node, this);
    // Both kinds of node hold children of their own kind.
    (this.parent as Node3D).addChild(node as Node3D);
  }
}
