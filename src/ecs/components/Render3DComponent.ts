/** Shows an entity as a 3D node: a camera, or a layout whose child nodes mark positions. */
import type { Node3D } from "../../engine/space/Node3D";
import { component, flag, text, vector3, vectors3 } from "./schema";

export class Render3DComponent extends component("Render3DComponent", 3, {
  /** Name of the pool that the node is taken from. */
  spName: text(),
  /** File of the model, to create the pool if it doesn't exist yet. */
  spPath: text(),
  isSpLoad: flag(),
  isCamera: flag(),
  /** Whether the node is visible. */
  render: flag(true),
  banCull: flag(),
  /** Whether the node follows the entity; otherwise it stays where it was created. */
  updateTransfrom: flag(true),
  updateRotation: flag(true),
  updateScale: flag(true),
  /** Interpolates the node's position between the last fixed steps. */
  useLerp: flag(),
  lerpStart: flag(),
  sourePos: vector3(),
  /** Positions of the last three fixed steps, the oldest first. */
  lerpPos: vectors3(),
  /** Raises the node by the entity's depth (z), as on a map seen from above. */
  addYByPosZ: flag(),
  /** Draws nearer nodes later. */
  sortRender: flag(),
  loadMat: flag(),
}) {
  sp: Node3D | null = null;
  /** Render settings of the model's two meshes; a mesh with a higher `renderQueue` is drawn later. */
  bodyMat: Node3D["data"] | null = null;
  secondMat: Node3D["data"] | null = null;
}
