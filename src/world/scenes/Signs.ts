/** Signs on the island say what the run knows, and whoever has brought a letter carries it no more. */
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { ConditionMgr } from "../../rules/language/ConditionMgr";

const holds = (when: string) => ConditionMgr.IsOK(when);
export const tellSigns = (skeleton: Skeleton) => skeleton.updateConditions(holds);

export class Signs {
  private readonly shown = new EntityMatcher([RenderSpine2DComponent.id]);

  constructor(private readonly world: EcsWorld) {}

  Update() {
    for (const entity of this.shown.GetEntitys(this.world)) {
      const { sp } = entity.GetComponent(RenderSpine2DComponent);
      if (sp) tellSigns(sp);
    }
  }
}
