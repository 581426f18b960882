/** Plays the requested animation clips on 3D nodes, with a fade between two clips. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../ComponentBase";
import { type AnimatedNode, AnimatorComponent } from "../components/AnimatorComponent";
import { Render3DComponent } from "../components/Render3DComponent";
import type { Entity } from "../Entity";
import { EntityMatcher } from "../EntityMatcher";
import { SystemBase } from "../SystemBase";

export class AnimatorSystem extends SystemBase {
  override systemName = "AnimatorSystem";
  private readonly grounp = new EntityMatcher([AnimatorComponent.id, Render3DComponent.id]);

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof AnimatorComponent)) return;
    const node = entity.GetComponent(Render3DComponent)?.sp;
    if (node && "crossFade" in node) component.animator = node as AnimatedNode;
  }

  override Update() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const anim = entity.GetComponent(AnimatorComponent);
      const { render } = entity.GetComponent(Render3DComponent);
      if (anim.banKeepTime > 0) anim.banKeepTime -= TimeMgr.LimitTimeDelta;
      const isChanged = render !== anim.oldRender;
      anim.oldRender = render;
      if (!anim.animator || (isChanged && !render)) continue;
      if (isChanged) anim.animator.play(anim.nowClipName);
      this.playNext(anim, anim.animator);
      anim.animator.speed = anim.nowSpeed * anim.animatorSpeedScale * TimeMgr.TimeScale;
    }
  }

  private playNext(anim: AnimatorComponent, animator: AnimatedNode) {
    if (anim.useClipName) {
      if (anim.useClipName !== anim.nowClipName) {
        animator.crossFade(anim.useClipName, anim.useCross / (animator.duration || 1));
        anim.nowClipName = anim.useClipName;
        anim.isCanUseNext = false;
      }
      anim.useClipName = "";
      anim.nowSpeed = anim.useSpeed;
    }
    if (!anim.nextUseClipName) return;
    // Until the requested clip has really begun, `normalizedTime` belongs to the previous one.
    if (!anim.isCanUseNext) anim.isCanUseNext = animator.normalizedTime < 1;
    if (!anim.isCanUseNext || animator.normalizedTime < anim.nextPlayTime) return;
    animator.crossFade(anim.nextUseClipName, anim.nextCross);
    anim.nowClipName = anim.nextUseClipName;
    anim.nextUseClipName = "";
    anim.nowSpeed = anim.nextSpeed;
  }
}
