/** The 3D node of an entity: a camera, or a layout whose nodes mark places. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, text, vector3, vectors3 } from "./schema";

export class Render3DComponent extends component("Render3DComponent", 3, {
  /** The pool that the node is from. */
  spName: text(),
  /** The model's file, for a pool that isn't there yet. */
  spPath: text(),
  isSpLoad: flag(),
  isCamera: flag(),
  /** The node is shown. */
  render: flag(true),
  banCull: flag(),
  /** The node goes with the entity; off, it stays as it was when it came. */
  updateTransfrom: flag(true),
  updateRotation: flag(true),
  updateScale: flag(true),
  /** The node glides between the places of the last fixed steps. */
  useLerp: flag(),
  lerpStart: flag(),
  sourePos: vector3(),
  /** Those places, the oldest first. */
  lerpPos: vectors3(),
  /** What is further away stands higher. */
  addYByPosZ: flag(),
  /** What is nearer is drawn later. */
  sortRender: flag(),
  loadMat: flag(),
}) {
  sp: Node3D | null = null;
  /** How the model's meshes are drawn: those with a higher `renderQueue` later. */
  bodyMat: Node3D["data"] | null = null;
  secondMat: Node3D["data"] | null = null;
}
