/** Marks decorations of the ship for the `SpaceMapDecorSystem`, which then updates them to the state of the ship. */
import { SpaceMapDecorComponent } from "../../ecs/components/game";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import { nowWorld } from "../../rules/state/nowWorld";

/** First part of the names of the cracks' pools. */
const CRACKS_PREFIX = "Map_Map1_SpaceMap_CracksWindows";

function markFresh(matches: (name: string) => boolean) {
  for (const entity of nowWorld()?.GetEntitys([SpaceMapDecorComponent.id, RenderSprite2DComponent.id]) ??
    []) {
    if (matches(entity.GetComponent(RenderSprite2DComponent).spName))
      entity.GetComponent(SpaceMapDecorComponent).fresh = true;
  }
}

export const MapRefreshHelper = {
  MarkAllFresh: () => markFresh(() => true),
  MarkCracksWindowsFresh: () => markFresh((name) => name.includes(CRACKS_PREFIX)),
};
