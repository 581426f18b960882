/** Parallax scrolling: moves each layer of the map by a share of the camera's position. */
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
    const cameraPos = this.world
      .GetSingleCompoentEntity(CameraComponent)
      ?.GetComponent(TransformComponent)?.pos;
    if (!cameraPos) return;
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const { layeroldPos: origin, layerMoveScale: scale } = entity.GetComponent(MapBgMoveComponent);
      const { pos } = entity.GetComponent(TransformComponent);
      pos.x = origin.x + scale.x * cameraPos.x;
      pos.y = origin.y + scale.y * cameraPos.y;
    }
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof MapBgMoveComponent)) return;
    const pos = entity.GetComponent(TransformComponent)?.pos;
    if (pos) component.layeroldPos.copy(pos);
  }
}
