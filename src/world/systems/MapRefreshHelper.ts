/** Lets the ship's decorations look again at how it is doing. */
import { SpaceMapDecorComponent } from "../../ecs/components/game";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import { nowWorld } from "../../rules/state/nowWorld";

const CRACKS = "Map_Map1_SpaceMap_CracksWindows";

function mark(isMeant: (name: string) => boolean) {
  for (const entity of nowWorld()?.GetEntitys([SpaceMapDecorComponent.id, RenderSprite2DComponent.id]) ??
    []) {
    if (isMeant(entity.GetComponent(RenderSprite2DComponent).spName))
      entity.GetComponent(SpaceMapDecorComponent).fresh = true;
  }
}

export const MapRefreshHelper = {
  MarkAllFresh: () => mark(() => true),
  MarkCracksWindowsFresh: () => mark((name) => name.includes(CRACKS)),
};
