/** Where entities are shown: raised by their depth, and gliding between the fixed steps at any frame rate. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { Vector3 } from "../../engine/space/Vector";
import type { TransformComponent } from "../components/general";
import { GameCore } from "../GameCore";

/** How much higher on the map something stands for each unit that it is further away. */
export const mapscaleyByz = 0.8;

export function positionOf({ pos }: TransformComponent, addYByPosZ: boolean, out: Vector3) {
  return out.set(pos.x, pos.y + (addYByPosZ ? pos.z * mapscaleyByz : 0), pos.z);
}

/** How far this frame lies between the places of the last three steps: from 0, the oldest, to 2, the newest. */
export function stepShare() {
  const { fixedAccumulator, isUpHaveFixedUpdate } = GameCore.EcsGameMgr;
  return Math.min(fixedAccumulator / TimeMgr.FixedTime + (isUpHaveFixedUpdate ? 1 : 0), 2);
}

/** False, and nothing changes, until there are three places. */
export function glide(lerpPos: readonly Vector3[], share: number, out: Vector3) {
  if (lerpPos.length < 3) return false;
  const from = share <= 1 ? 0 : 1;
  Vector3.lerp(lerpPos[from], lerpPos[from + 1], share - from, out);
  return true;
}

/** Keeps the places of the last three steps; to be called every frame, after `glide`. */
export function recordPlace(lerpPos: Vector3[], place: Vector3) {
  if (!GameCore.EcsGameMgr.isUpHaveFixedUpdate) return;
  const oldest = lerpPos.length < 3 ? null : lerpPos.shift();
  lerpPos.push((oldest ?? new Vector3()).copy(place));
}
