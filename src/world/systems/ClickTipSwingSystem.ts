/** Lets things of the scene do what they do when they are clicked, with a short swing; some swing to invite a click. */

import { late } from "../../core/late";
import { TimeMgr } from "../../core/time/TimeMgr";
import { OverallTarget } from "../../core/vocabulary/events";
import { SceneItemAniComponent, SceneItemComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { nowRun } from "../../rules/run/now";

const ROUND = 2 * Math.PI;
/** What is found before the day is opened is told in it. */
const SOON = "已为您排进今天的活动。";

export class ClickTipSwingSystem extends SystemBase {
  override systemName = "ClickTipSwingSystem";
  private readonly grounp = new EntityMatcher([SceneItemAniComponent.id, TransformComponent.id]);

  override Update() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const swing = entity.GetComponent(SceneItemAniComponent);
      const isInviting = invites(swing);
      if (swing.trigger || isInviting) {
        const effects = swing.trigger ? entity.GetComponent(SceneItemComponent)?.clickFun : "";
        swing.trigger = false;
        if (effects) this.use(effects);
        begin(swing, entity.GetComponent(TransformComponent));
      }
      if (swing.isRun) goOn(swing, entity.GetComponent(TransformComponent));
    }
  }

  private use(effects: string) {
    FunctionMgr.BatchDoFuns(this.world, effects, OverallTarget.Main);
    if (nowRun()?.isOpenDeal === false) late.GameHelper.ShowTipHere(SOON);
  }
}

/** Now and then. */
function invites(swing: SceneItemAniComponent) {
  if (!swing.isClickTip) return false;
  swing.remainClickTipCD -= TimeMgr.TimeDelta;
  if (swing.remainClickTipCD >= 0) return false;
  swing.remainClickTipCD = swing.clickTipInterval;
  return true;
}

/** One that runs begins anew, from where the thing rests. */
function begin(swing: SceneItemAniComponent, transform: TransformComponent) {
  if (!swing.isRun) {
    swing.oldAngle = transform.rotation.z;
    swing.oldX = transform.pos.x;
  }
  swing.sinValue = 0;
  swing.isRun = true;
}

function goOn(swing: SceneItemAniComponent, { pos, rotation }: TransformComponent) {
  swing.sinValue += TimeMgr.TimeDelta * swing.sinSpeed;
  swing.isRun = swing.sinValue < ROUND;
  const out = swing.isRun ? Math.sin(swing.sinValue) : 0;
  if (swing.type === SceneItemAniComponent.Type_SinAngle)
    rotation.z = swing.oldAngle + out * swing.angleValue;
  if (swing.type === SceneItemAniComponent.Type_SinX) pos.x = swing.oldX + out * swing.xValue;
}
