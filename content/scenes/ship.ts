/**
 * The spaceship's cabin as a layout: the survivors' places are those of an island, with the ship's window behind them.
 */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { WINDOW } from "../art/space/cabin";
import { aboard, friendNames } from "../scenery/aboard";
import { Map_Map1_Map } from "./beach";
import { place, skeleton } from "./prefab";

const people = Map_Map1_Map.children?.filter(({ name }) => name.includes('"SitPoint"')) ?? [];
/** All of this is behind the survivors. The prefabs define which picture lies over which. */
const BACK_DEPTH = 640;
/**
 * Y of the planet. The game shows it higher and smaller while it is days away, and lower and larger when the ship
 * approaches.
 */
const PLANET_Y = WINDOW.y - 480;

const isFriend = (name: string) => friendNames.some((friend) => name.endsWith(friend));

export const Map_Map1_SpaceMap: NodeFile = {
  name: "Map_Map1_SpaceMap",
  children: [
    place({ prefab: "Map_Map1_SpaceMap_Window", at: [WINDOW.x, WINDOW.y], depth: BACK_DEPTH }),
    place({ prefab: "Map_Map1_SpaceMap_Planet", at: [WINDOW.x, PLANET_Y], depth: BACK_DEPTH }),
    place({ prefab: "Map_Map1_SpaceMap_Hull", at: [360, 640], depth: BACK_DEPTH }),
    place({ prefab: "Map_Map1_SpaceMap_CracksWindows2", at: [WINDOW.x, WINDOW.y], depth: BACK_DEPTH }),
    place({ prefab: "Map_Map1_SpaceMap_CracksWindows1", at: [WINDOW.x, WINDOW.y], depth: BACK_DEPTH }),
    ...aboard.groups.map(({ name, at, depth }) =>
      isFriend(name)
        ? place({
            prefab: "Friend",
            at,
            depth,
            with: {
              RenderSpine2DComponent: skeleton(name, "Day"),
              SceneItemComponent: { con: `Sp(${name.replace("Aboard", "")}=1)`, fresh: true },
            },
          })
        : place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
    ),
    ...people,
  ],
};
