/** Gives the effects that go on a turn at each day's end, and lets go of those that are done. */
import { GameLog } from "../../core/log/GameLog";
import { TimeMgr } from "../../core/time/TimeMgr";
import { FunctionComponent } from "../../ecs/components/game";
import { SystemBase } from "../../ecs/SystemBase";
import { effects } from "../../rules/effects/registered";
import { FunctionBinder } from "../../rules/language/FunctionBinder";
import { FunctionMgr } from "../../rules/language/FunctionMgr";

export class FunctionSystem extends SystemBase {
  override systemName = "FunctionSystem";

  override Init() {
    FunctionMgr.Register(effects);
    FunctionBinder.funUUid = 0;
  }

  override FixedUpdate() {
    const component = this.world.GetSingleComponent(FunctionComponent);
    if (!component?.triggerDayDeal) return;
    GameLog.Log("【每日效果】");
    // Calls that are added meanwhile have their turn too, as the walk finds them at the end.
    for (const call of component.funList)
      FunctionMgr.FunctionDayDeal(this.world, call, TimeMgr.FixedTimeDelta);
    component.funList = component.funList.filter(({ isOK }) => !isOK);
    component.triggerDayDeal = false;
  }
}
