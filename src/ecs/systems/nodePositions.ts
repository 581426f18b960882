/** Positions of the nodes that show entities: raised by the depth, and interpolated between the fixed steps. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { Vector3 } from "../../engine/space/Vector";
import type { TransformComponent } from "../components/general";
import { GameCore } from "../GameCore";

/** Height on the map per unit of depth (z). */
export const mapscaleyByz = 0.8;

/** Position of an entity's node. `addYByPosZ` raises it by the depth. */
export function nodePosition({ pos }: TransformComponent, addYByPosZ: boolean, out: Vector3) {
  return out.set(pos.x, pos.y + (addYByPosZ ? pos.z * mapscaleyByz : 0), pos.z);
}

/** Progress of this frame between the positions of the last three fixed steps: from 0, the oldest, to 2, the newest. */
export function stepProgress() {
  const { fixedAccumulator, isUpHaveFixedUpdate } = GameCore.EcsGameMgr;
  return Math.min(fixedAccumulator / TimeMgr.FixedTime + (isUpHaveFixedUpdate ? 1 : 0), 2);
}

/** Interpolates between the recorded positions. Returns false, without a change, until there are three. */
export function interpolatePosition(lerpPos: readonly Vector3[], progress: number, out: Vector3) {
  if (lerpPos.length < 3) return false;
  const from = progress <= 1 ? 0 : 1;
  Vector3.lerp(lerpPos[from], lerpPos[from + 1], progress - from, out);
  return true;
}

/** Records the positions of the last three fixed steps. Call it every frame, after `interpolatePosition`. */
export function recordPosition(lerpPos: Vector3[], position: Vector3) {
  if (!GameCore.EcsGameMgr.isUpHaveFixedUpdate) return;
  const oldest = lerpPos.length < 3 ? null : lerpPos.shift();
  lerpPos.push((oldest ?? new Vector3()).copy(position));
}
