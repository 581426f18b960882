/** Draws a slot of a skeleton: a rigid picture on one joint, or a picture that is bent along several joints. */
import { Mesh, MeshGeometry, Sprite, Texture } from "pixi.js";
import { BendCurve } from "./BendCurve";
import type { Joint } from "./Joint";
import type { Piece, SlotPlan } from "./SkeletonTemplate";

export interface SlotView {
  readonly node: Sprite | Mesh;
  show(piece: Piece | null): void;
  /** Updates the picture's position after the joints have moved. `mirrored`: the whole skeleton is drawn mirrored. */
  follow(mirrored: boolean): void;
}

export const createSlotView = (plan: SlotPlan, joints: Joint[]): SlotView =>
  plan.along.length ? new BentSlotView(plan, joints) : new RigidSlotView(plan, joints);

class RigidSlotView implements SlotView {
  readonly node = new Sprite();
  private readonly joint: Joint;
  private piece: Piece | null = null;

  constructor(
    private readonly plan: SlotPlan,
    joints: Joint[],
  ) {
    this.joint = joints[plan.joint];
    if (plan.light) this.node.blendMode = "add";
  }

  show(piece: Piece | null) {
    this.piece = piece;
    this.node.visible = piece !== null;
    if (piece) this.node.texture = piece.texture;
  }

  follow(mirrored: boolean) {
    if (!this.piece) return;
    const { joint, node } = this;
    const { texture, left, top, width, height } = this.piece;
    const scaleX = width / texture.frame.width;
    const scaleY = height / texture.frame.height;
    // A readable picture, such as a sign, is mirrored once more in its place, so that its text can be read.
    const mirror = mirrored && this.plan.readable ? -1 : 1;
    const x = mirror < 0 ? left + width : left;
    joint.placeNode(node, x, top, scaleX * mirror, scaleY);
  }
}

/** Rows of the mesh on which a picture is bent. */
const MESH_ROWS = 12;

class BentSlotView implements SlotView {
  readonly node: Mesh;
  private readonly curve: BendCurve;
  private readonly vertices = new Float32Array((MESH_ROWS + 1) * 4);
  private piece: Piece | null = null;

  constructor(plan: SlotPlan, joints: Joint[]) {
    this.curve = new BendCurve(plan.along.map((at) => joints[at]));
    const uvs = new Float32Array(this.vertices.length);
    const indices = new Uint32Array(MESH_ROWS * 6);
    for (let row = 0; row <= MESH_ROWS; row++) {
      uvs.set([0, row / MESH_ROWS, 1, row / MESH_ROWS], row * 4);
      const at = row * 2;
      if (row < MESH_ROWS) indices.set([at, at + 1, at + 2, at + 1, at + 3, at + 2], row * 6);
    }
    const geometry = new MeshGeometry({ positions: this.vertices, uvs, indices });
    this.node = new Mesh({ geometry, texture: Texture.EMPTY });
    if (plan.light) this.node.blendMode = "add";
  }

  show(piece: Piece | null) {
    this.piece = piece;
    this.node.visible = piece !== null;
    if (piece) this.node.texture = piece.texture;
  }

  follow() {
    if (!this.piece) return;
    const { curve, vertices } = this;
    const { left, top, width, height } = this.piece;
    curve.measure();
    for (let row = 0; row <= MESH_ROWS; row++) {
      curve.moveToDistance(top + (height * row) / MESH_ROWS);
      // The vector across the curve: it points to the right where the curve goes straight down.
      const acrossX = curve.directionY;
      const acrossY = -curve.directionX;
      vertices[row * 4] = curve.x + acrossX * left;
      vertices[row * 4 + 1] = curve.y + acrossY * left;
      vertices[row * 4 + 2] = curve.x + acrossX * (left + width);
      vertices[row * 4 + 3] = curve.y + acrossY * (left + width);
    }
    this.node.geometry.getBuffer("aPosition").update();
  }
}
