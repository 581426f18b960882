/** The beach, and the four places round its fire. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { place, skeleton } from "./prefab";

/**
 * The outer two stand, the inner two sit: so the fire stays free. The game turns the first two round, so they are on the
 * right: everybody looks at the fire.
 */
export const seats = [
  [618, 800],
  [458, 816],
  [244, 816],
  [90, 800],
] as const;

/** When there is something to see in the middle, the outer two step forward, and the inner two look over their shoulders. */
const aside = [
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

/** Where the days are lived. */
export const Map_Map1_Map: NodeFile = {
  name: "Map_Map1_Map",
  children: [
    ...scenery,
    place({
      prefab: "Scenery",
      at: [690, 592], // his head is over that of who stands before him
      with: { RenderSpine2DComponent: skeleton("Goat", "Idle") },
    }),
    place({ prefab: "InteractionItem_Chest", at: [112, 986] }),
    place({ prefab: "InteractionItem_Letter", at: [618, 1036] }),
    ...seats.map((at, i) => point(`SitPoint${i + 1}`, at)),
    ...aside.map((at, i) => point(`AsidePoint${i + 1}`, at)),
  ],
};
