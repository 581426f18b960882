/** The beach, the four places round its fire, and who sits there while nobody plays. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { beach } from "../scenery/beach";
import { EYE, place, skeleton } from "./prefab";

/** The outer two stand, the inner two sit: so the fire stays free. */
const seats = [
  { id: "Limei", at: [90, 800], clip: "Idle" },
  { id: "Chuichui", at: [240, 816], clip: "Idle_Sit" },
  { id: "Dandan", at: [458, 816], clip: "Idle_Sit", mirrored: true },
  { id: "Bobo", at: [598, 800], clip: "Idle" },
] as const;

const scenery = beach.groups.map(({ name, at, depth }) =>
  place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
);

/** Behind the home screen. */
export const CoverScene1: NodeFile = {
  name: "CoverScene1",
  children: [
    {
      name: "Prefabs",
      children: [
        { name: "CameraRoot", position: [0, EYE, 0] },
        ...scenery,
        ...seats.map(({ at }) => place({ prefab: "Shadow", at })),
        ...seats.map(({ id, clip, ...seat }) =>
          place({
            ...seat,
            prefab: "Guest",
            with: { RenderSpine2DComponent: skeleton(`Role1_${id}`, clip) },
          }),
        ),
      ],
    },
  ],
};

/** Where the days are lived. */
export const Map_Map1_Map: NodeFile = {
  name: "Map_Map1_Map",
  children: [
    ...scenery,
    ...seats.map(({ at }, i) =>
      place({ prefab: "SitPoint", at, with: { PointComponent: { spName: `SitPoint${i + 1}` } } }),
    ),
  ],
};
