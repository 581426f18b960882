/** Creates and updates the state machines that entities name in their `BTFSMComponent`. */
import { GameLog } from "../../core/log/GameLog";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { BTFSMComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { RuleStateMachine } from "../../rules/day/RuleStateMachine";
import { RuleStateMachineBuilder } from "../../rules/day/RuleStateMachineBuilder";

export class BTFSMSystem extends SystemBase {
  override systemName = "BTFSMSystem";
  private readonly grounp = new EntityMatcher([BTFSMComponent.id]);

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const { ban, fsmhandle } = entity.GetComponent(BTFSMComponent);
      if (!ban && fsmhandle instanceof RuleStateMachine) fsmhandle.Update(TimeMgr.FixedTimeDelta);
    }
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof BTFSMComponent)) return;
    const machine = RuleStateMachineBuilder.GetFSM(component.fsmName);
    if (!machine) GameLog.Erro("没有这个状态机", component.fsmName);
    component.fsmhandle = machine;
    machine?.Init(entity);
  }
}
