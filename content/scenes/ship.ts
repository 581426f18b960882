/** The ship's scene: everybody has the place that he has on an island, and behind them is the window. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { WINDOW } from "../art/space/cabin";
import { aboard, friendNames } from "../scenery/aboard";
import { Map_Map1_Map } from "./beach";
import { place, skeleton } from "./prefab";

const people = Map_Map1_Map.children?.filter(({ name }) => name.includes('"SitPoint"')) ?? [];
/** All of it stands behind everybody; which lies over which is told by the prefabs. */
const BEHIND = 640;
/** While there are days left the game shows it higher and smaller, and lower and larger as it comes. */
const PLANET_Y = WINDOW.y - 480;

const isFriend = (name: string) => friendNames.some((friend) => name.endsWith(friend));

export const Map_Map1_SpaceMap: NodeFile = {
  name: "Map_Map1_SpaceMap",
  children: [
    place({ prefab: "Map_Map1_SpaceMap_Window", at: [WINDOW.x, WINDOW.y], depth: BEHIND }),
    place({ prefab: "Map_Map1_SpaceMap_Planet", at: [WINDOW.x, PLANET_Y], depth: BEHIND }),
    place({ prefab: "Map_Map1_SpaceMap_Hull", at: [360, 640], depth: BEHIND }),
    place({ prefab: "Map_Map1_SpaceMap_CracksWindows2", at: [WINDOW.x, WINDOW.y], depth: BEHIND }),
    place({ prefab: "Map_Map1_SpaceMap_CracksWindows1", at: [WINDOW.x, WINDOW.y], depth: BEHIND }),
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
