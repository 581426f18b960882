/** Moves layers of the map with the camera, each by its share: that gives the map its depth. */
import type { ComponentBase } from "../../ecs/ComponentBase";
import { CameraComponent } from "../../ecs/components/CameraComponent";
import { MapBgMoveComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";

export class BgMoveSystem extends SystemBase {
  override systemName = "BgMoveSystem";
  private readonly grounp = new EntityMatcher([MapBgMoveComponent.id, TransformComponent.id]);

  override Update() {
    const eye = this.world.GetSingleCompoentEntity(CameraComponent)?.GetComponent(TransformComponent)?.pos;
    if (!eye) return;
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const { layeroldPos: rest, layerMoveScale: share } = entity.GetComponent(MapBgMoveComponent);
      const { pos } = entity.GetComponent(TransformComponent);
      pos.x = rest.x + share.x * eye.x;
      pos.y = rest.y + share.y * eye.y;
    }
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof MapBgMoveComponent)) return;
    const pos = entity.GetComponent(TransformComponent)?.pos;
    if (pos) component.layeroldPos.copy(pos);
  }
}
