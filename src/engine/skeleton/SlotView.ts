/** What a slot shows on the screen: a stiff picture on one joint, or a soft one bent along several. */
import { Mesh, MeshGeometry, Sprite, Texture } from "pixi.js";
import type { Joint } from "./Joint";
import { Limb } from "./Limb";
import type { Piece, SlotPlan } from "./SkeletonTemplate";

export interface SlotView {
  readonly node: Sprite | Mesh;
  show(piece: Piece | null): void;
  /** Follows its joints, once they are placed. */
  follow(mirrored: boolean): void;
}

export const slotView = (plan: SlotPlan, joints: Joint[]): SlotView =>
  plan.along.length ? new Bent(plan, joints) : new Stiff(plan, joints);

class Stiff implements SlotView {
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
    const across = width / texture.frame.width;
    const down = height / texture.frame.height;
    // A readable picture is turned over on its own place, which undoes the mirror that the whole skeleton is in.
    const side = mirrored && this.plan.readable ? -1 : 1;
    const x = side < 0 ? left + width : left;
    joint.carry(node, x, top, across * side, down);
  }
}

/** Rows of the net that a bent picture is stretched on. */
const ROWS = 12;

class Bent implements SlotView {
  readonly node: Mesh;
  private readonly limb: Limb;
  private readonly corners = new Float32Array((ROWS + 1) * 4);
  private piece: Piece | null = null;

  constructor(plan: SlotPlan, joints: Joint[]) {
    this.limb = new Limb(plan.along.map((at) => joints[at]));
    const uvs = new Float32Array(this.corners.length);
    const indices = new Uint32Array(ROWS * 6);
    for (let row = 0; row <= ROWS; row++) {
      uvs.set([0, row / ROWS, 1, row / ROWS], row * 4);
      const at = row * 2;
      if (row < ROWS) indices.set([at, at + 1, at + 2, at + 1, at + 3, at + 2], row * 6);
    }
    const geometry = new MeshGeometry({ positions: this.corners, uvs, indices });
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
    const { limb, corners } = this;
    const { left, top, width, height } = this.piece;
    limb.measure();
    for (let row = 0; row <= ROWS; row++) {
      limb.go(top + (height * row) / ROWS);
      // The right of who hangs straight down.
      const acrossX = limb.alongY;
      const acrossY = -limb.alongX;
      corners[row * 4] = limb.x + acrossX * left;
      corners[row * 4 + 1] = limb.y + acrossY * left;
      corners[row * 4 + 2] = limb.x + acrossX * (left + width);
      corners[row * 4 + 3] = limb.y + acrossY * (left + width);
    }
    this.node.geometry.getBuffer("aPosition").update();
  }
}
