/** Shows the items of the scene while their conditions hold, and triggers those that were clicked. */
import { GameLog } from "../../core/log/GameLog";
import { OverallTarget } from "../../core/vocabulary/events";
import { SceneItemAniComponent, SceneItemComponent, SpTouchComponent } from "../../ecs/components/game";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { ConditionMgr } from "../../rules/language/ConditionMgr";

export class ConditionalShowSystem extends SystemBase {
  override systemName = "ConditionalShowSystem";
  private readonly grounp = new EntityMatcher([SceneItemComponent.id]);

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const item = entity.GetComponent(SceneItemComponent);
      if (item.fresh) updateVisibility(entity, item);
      item.fresh = false;
      const touch = entity.GetComponent(SpTouchComponent);
      if (!touch?.isClick) continue;
      touch.isClick = false;
      const swing = entity.GetComponent(SceneItemAniComponent);
      if (!swing) continue;
      GameLog.Log("点了场景里的东西", item.clickFun);
      swing.trigger = true;
    }
  }
}

function updateVisibility(entity: Entity, { con, clickTipCon }: SceneItemComponent) {
  const isVisible = ConditionMgr.IsOK(con, OverallTarget.Main);
  const displays = [
    entity.GetComponent(RenderSprite2DComponent),
    entity.GetComponent(RenderSpine2DComponent),
  ];
  for (const display of displays) if (display) display.render = isVisible;
  const swing = entity.GetComponent(SceneItemAniComponent);
  if (swing && isVisible)
    swing.isClickTip = clickTipCon !== "" && ConditionMgr.IsOK(clickTipCon, OverallTarget.Main);
}
