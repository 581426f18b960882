/** Gives the events of a day their turn, after the ring of the day and before the effects that last. */
import { SystemBase } from "../../ecs/SystemBase";
import { conditions } from "../../rules/conditions/registered";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { guarded } from "./guarded";

export class EventDealSystemSystem extends SystemBase {
  override systemName = "EventDealSystemSystem";

  override Init() {
    ConditionMgr.Register(conditions);
  }
  override FixedUpdate() {
    guarded((run) => run.dealEvents());
  }
}
