/** The camera of all scenes, and the picture behind everything that it sees. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { BACKDROP } from "../art/scenery";
import { sizeOf } from "./prefab";

export const CameraRoot: NodeFile = {
  name: "CameraRoot",
  children: [
    {
      name: "Camera",
      position: [0, 0, -100],
      euler: [0, 180, 0],
      children: [
        { name: "Camera", kind: "camera" },
        {
          name: "Background",
          kind: "backdrop",
          position: [0, 0, -500],
          scale: sizeOf(BACKDROP.width, BACKDROP.height),
        },
      ],
    },
  ],
};
