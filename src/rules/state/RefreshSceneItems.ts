/** Asks every thing of the scene anew whether it is there, in the next step. */
import { SceneItemComponent } from "../../ecs/components/game";
import { nowWorld } from "./nowWorld";

export function RefreshSceneItems() {
  for (const thing of nowWorld()?.GetEntitys([SceneItemComponent.id]) ?? [])
    thing.GetComponent(SceneItemComponent).fresh = true;
}
