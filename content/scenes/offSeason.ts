/** The beach of 淡季岛. Everybody has the same place as on the first one, and the fire is the same, too. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { offSeason } from "../scenery/offSeason";
import { Map_Map1_Map } from "./beach";
import { place, skeleton } from "./prefab";

const fire = beach.groups.filter(({ name }) => name === "BeachFire");
const scenery = [...offSeason.groups, ...fire].map(({ name, at, depth }) =>
  place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
);
const people = Map_Map1_Map.children?.filter(({ name }) => name.includes('"SitPoint"')) ?? [];

export const Map_Map1_Map2: NodeFile = { name: "Map_Map1_Map2", children: [...scenery, ...people] };
