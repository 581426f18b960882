/** Resets the values of survivors who are added to the scene, except for those of the run, which keep their state. */
import type { ComponentBase } from "../../ecs/ComponentBase";
import type { Entity } from "../../ecs/Entity";
import { SystemBase } from "../../ecs/SystemBase";
import { nowRun } from "../../rules/run/now";
import { UnitComponent } from "../../rules/state/UnitComponent";

export class UnitInitSystem extends SystemBase {
  override systemName = "UnitInitSystem";

  override OnAddComponent(_entity: Entity, component: ComponentBase) {
    if (component instanceof UnitComponent && !nowRun()?.people.includes(component)) component.Reset();
  }
}
