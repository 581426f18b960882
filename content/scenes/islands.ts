/** Layouts of the later islands' beaches. The survivors' places and the fire are those of the first island. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { fullHouse } from "../scenery/fullHouse";
import { offSeason } from "../scenery/offSeason";
import type { Place } from "../scenery/place";
import { postponed } from "../scenery/postponed";
import { refund } from "../scenery/refund";
import { Map_Map1_Map } from "./beach";
import { place, skeleton } from "./prefab";

const fire = beach.groups.filter(({ name }) => name === "BeachFire");
const people = Map_Map1_Map.children?.filter(({ name }) => name.includes('"SitPoint"')) ?? [];

const camp = (name: string, { groups }: Pick<Place, "groups">): NodeFile => {
  const scenery = [...groups, ...fire].map(({ name, at, depth }) =>
    place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
  );
  return { name, children: [...scenery, ...people] };
};

export const islands = [
  camp("Map_Map1_Map2", offSeason),
  camp("Map_Map1_Map3", postponed),
  camp("Map_Map1_Map4", fullHouse),
  camp("Map_Map1_Map5", refund),
];
