/** Shows or hides the parts of skeletons that have a condition of the rules, such as the numbers on a sign. */
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { ConditionMgr } from "../../rules/language/ConditionMgr";

const holds = (when: string) => ConditionMgr.IsOK(when);
export const updateConditionalSlots = (skeleton: Skeleton) => skeleton.updateConditions(holds);

export class ConditionalSlots {
  private readonly skeletons = new EntityMatcher([RenderSpine2DComponent.id]);

  constructor(private readonly world: EcsWorld) {}

  Update() {
    for (const entity of this.skeletons.GetEntitys(this.world)) {
      const { sp } = entity.GetComponent(RenderSpine2DComponent);
      if (sp) updateConditionalSlots(sp);
    }
  }
}
