/** A node with a transform in 3D space. Nothing is drawn in 3D: 2D nodes are placed where the camera projects such a node. */
import { compose, decompose, identity, invert, type Matrix, multiply } from "./matrix";
import { Vector3 } from "./Vector";

export class Node3D {
  parent: Node3D | null = null;
  readonly children: Node3D[] = [];
  active = true;
  layer = 0;
  readonly localPosition = new Vector3();
  /** Degrees round x, y and z. */
  readonly localEuler = new Vector3();
  readonly localScale = new Vector3(1, 1, 1);
  /** Other properties of the node in its scene file. */
  data: Record<string, unknown> = {};
  destroyed = false;

  constructor(public name = "") {}

  addChild<N extends Node3D>(child: N): N {
    child.remove();
    child.parent = this;
    this.children.push(child);
    return child;
  }

  remove() {
    const siblings = this.parent?.children;
    siblings?.splice(siblings.indexOf(this), 1);
    this.parent = null;
  }

  destroy() {
    this.remove();
    for (const child of [...this.children]) child.destroy();
    this.destroyed = true;
  }

  /** The child with that name or path, such as "Holder/Camera". */
  child(path: string): Node3D | null {
    const [name, ...rest] = path.split("/");
    const found = this.children.find((child) => child.name === name) ?? null;
    return rest.length ? (found?.child(rest.join("/")) ?? null) : found;
  }

  /** A copy of the node and its children, without a parent. */
  copy(): this {
    const copy = this.createCopyTarget();
    copy.name = this.name;
    copy.active = this.active;
    copy.layer = this.layer;
    copy.data = structuredClone(this.data);
    copy.localPosition.copy(this.localPosition);
    copy.localEuler.copy(this.localEuler);
    copy.localScale.copy(this.localScale);
    for (const child of this.children) copy.addChild(child.copy());
    return copy;
  }
  /** For `copy`: a new node of the same class, with the properties that only this class has. */
  protected createCopyTarget(): this {
    return new Node3D() as this;
  }

  get activeInTree(): boolean {
    return this.active && (this.parent?.activeInTree ?? true);
  }

  get localMatrix(): Matrix {
    return compose(this.localPosition, this.localEuler, this.localScale);
  }
  get worldMatrix(): Matrix {
    return this.parent ? multiply(this.parent.worldMatrix, this.localMatrix) : this.localMatrix;
  }

  get position() {
    return this.worldTransform().position;
  }
  set position(position: Vector3) {
    this.setWorldTransform(position, this.euler, this.scale);
  }
  get euler() {
    return this.worldTransform().euler;
  }
  set euler(euler: Vector3) {
    this.setWorldTransform(this.position, euler, this.scale);
  }
  /** Approximate below parents that are turned and unevenly scaled, as such a transform doesn't fit into three factors. */
  get scale() {
    return this.worldTransform().scale;
  }
  set scale(scale: Vector3) {
    this.setWorldTransform(this.position, this.euler, scale);
  }

  private worldTransform() {
    const [position, euler, scale] = [new Vector3(), new Vector3(), new Vector3()];
    decompose(this.worldMatrix, position, euler, scale);
    return { position, euler, scale };
  }

  /** Sets the local transform so that the world transform is the given one. */
  private setWorldTransform(position: Vector3, euler: Vector3, scale: Vector3) {
    const inner = this.parent ? invert(this.parent.worldMatrix) : identity();
    if (!inner) return; // below a parent of size 0 every position is the same
    decompose(
      multiply(inner, compose(position, euler, scale)),
      this.localPosition,
      this.localEuler,
      this.localScale,
    );
  }
}
