/** The beach, and the four places round its fire. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { place, skeleton } from "./prefab";

/** The outer two stand, the inner two sit: so the fire stays free. */
const seats = [
  [90, 800],
  [240, 816],
  [458, 816],
  [598, 800],
] as const;

const scenery = beach.groups.map(({ name, at, depth }) =>
  place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
);

/** Where the days are lived. */
export const Map_Map1_Map: NodeFile = {
  name: "Map_Map1_Map",
  children: [
    ...scenery,
    ...seats.map((at, i) =>
      place({ prefab: "SitPoint", at, with: { PointComponent: { spName: `SitPoint${i + 1}` } } }),
    ),
  ],
};
