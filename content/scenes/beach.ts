/** The first island's beach as a layout: scenery, the survivors' places around the fire, and things to tap. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { place, skeleton } from "./prefab";

/**
 * Places around the fire: the outer two stand, the inner two sit, so that the fire stays visible. The game mirrors the
 * first two survivors, so they are on the right, and all look at the fire.
 */
export const seats = [
  [618, 800],
  [458, 816],
  [244, 816],
  [90, 800],
] as const;

/**
 * Places while a story's subject is shown in the middle: the outer two step forward, and the inner two look over their
 * shoulders.
 */
const asidePlaces = [
  [630, 820],
  [560, 690],
  [160, 690],
  [90, 820],
] as const;

const scenery = beach.groups.map(({ name, at, depth }) =>
  place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
);

const point = (spName: string, at: readonly [number, number]) =>
  place({ prefab: "SitPoint", at, with: { PointComponent: { spName } } });

/** Layout of the beach where the days of a run take place. */
export const Map_Map1_Map: NodeFile = {
  name: "Map_Map1_Map",
  children: [
    ...scenery,
    place({
      prefab: "Scenery",
      at: [690, 592], // his head is above that of the survivor in front of him
      with: { RenderSpine2DComponent: skeleton("Goat", "Idle") },
    }),
    place({ prefab: "InteractionItem_Chest", at: [112, 986] }),
    place({ prefab: "InteractionItem_Letter", at: [618, 1036] }),
    ...seats.map((at, i) => point(`SitPoint${i + 1}`, at)),
    ...asidePlaces.map((at, i) => point(`AsidePoint${i + 1}`, at)),
  ],
};
