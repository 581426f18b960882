/** Moves entities with their `FollowComponent`'s target, and destroys them when the target is gone. */
import { MathTools } from "../../core/maths/MathTools";
import { TimeMgr } from "../../core/time/TimeMgr";
import { Vector3 } from "../../engine/space/Vector";
import { FollowComponent, TransformComponent } from "../components/general";
import { EntityMatcher } from "../EntityMatcher";
import { SystemBase } from "../SystemBase";

export class FollowSystem extends SystemBase {
  override systemName = "FollowSystem";
  private readonly grounp = new EntityMatcher([FollowComponent.id, TransformComponent.id]);

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const follow = entity.GetComponent(FollowComponent);
      const target = this.world.GetEntity(follow.followTargetId)?.GetComponent(TransformComponent);
      if (!target) {
        entity.Destory();
        continue;
      }
      const own = entity.GetComponent(TransformComponent);
      Vector3.add(target.pos, follow.offset, own.pos);
      if (follow.moveTotargetOffset) this.moveOffset(follow);
      if (follow.followScale) own.scale.copy(target.scale);
      if (follow.followrotation) own.rotation.copy(target.rotation);
    }
  }

  private moveOffset({ offset, targetOffset, OffsetMoveSpeed }: FollowComponent) {
    const maxStep = OffsetMoveSpeed * TimeMgr.FixedTimeDelta;
    for (const axis of ["x", "y", "z"] as const)
      offset[axis] = MathTools.MoveTowards(offset[axis], targetOffset[axis], maxStep);
  }
}
