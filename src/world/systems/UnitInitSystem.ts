/** Gives each survivor who comes the values that he begins with. */
import type { ComponentBase } from "../../ecs/ComponentBase";
import type { Entity } from "../../ecs/Entity";
import { SystemBase } from "../../ecs/SystemBase";
import { UnitComponent } from "../../rules/state/UnitComponent";

export class UnitInitSystem extends SystemBase {
  override systemName = "UnitInitSystem";

  override OnAddComponent(_entity: Entity, component: ComponentBase) {
    if (component instanceof UnitComponent) component.Reset();
  }
}
