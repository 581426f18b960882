/** The scene behind the home screen: the beach with three survivors on it. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { SEAT } from "../art/shore";
import { home } from "../scenery/shore";
import { CAMERA_Y, ORIGINAL_SCALE, place, skeleton } from "./prefab";

const guest = (id: string, at: readonly [number, number], clip: string, size: number, mirrored = false) =>
  place({
    prefab: "Guest",
    at,
    mirrored,
    with: {
      RenderSpine2DComponent: { ...skeleton(`Role1_${id}`, clip), baseScale: ORIGINAL_SCALE * size },
    },
  });

export const CoverScene1: NodeFile = {
  name: "CoverScene1",
  children: [
    {
      name: "Prefabs",
      children: [
        {
          name: JSON.stringify({
            name: "CameraRoot",
            list: [{ name: "CameraComponent", component: { bgPath: "CDN/Map/Shore_Day.webp" } }],
          }),
          layer: 1,
          position: [0, CAMERA_Y, 0],
        },
        ...home.groups.map(({ name, at, depth }) =>
          place({ prefab: "Scenery", at, depth, with: { RenderSpine2DComponent: skeleton(name, "Day") } }),
        ),
        place({ prefab: "Shadow", at: [264, 930] }),
        place({ prefab: "Shadow", at: [448, 930] }),
        guest("Chuichui", [264, 930], "Idle_Welcome", 1.04),
        guest("Limei", [448, 930], "Idle_Welcome", 1.04, true),
        guest("Bobo", SEAT, "Idle_Sit", 0.84, true),
      ],
    },
  ],
};
