/** Deals with the events of the run's day, after the state machine of the day and before the lasting effects. */
import { SystemBase } from "../../ecs/SystemBase";
import { conditions } from "../../rules/conditions/registered";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { runSafely } from "./runSafely";

export class EventDealSystemSystem extends SystemBase {
  override systemName = "EventDealSystemSystem";

  override Init() {
    ConditionMgr.Register(conditions);
  }
  override FixedUpdate() {
    runSafely((run) => run.dealEvents());
  }
}
