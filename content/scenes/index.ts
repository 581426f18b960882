/** List of all scenes, layouts and prefabs of the scene games. */
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import type { StartScene } from "../../src/start/openScene";
import { Map_Map1_Map } from "./beach";
import { CameraRoot } from "./camera";
import { CoverScene1 } from "./home";
import { islands } from "./islands";
import { Map_Map1_SpaceMap } from "./ship";

export { prefabs } from "./prefabs";

/** Layouts and other node trees; each belongs to the prefab with the same name. */
export const models: NodeFile[] = [
  CameraRoot,
  Map_Map1_Map,
  ...islands,
  Map_Map1_SpaceMap,
  // The game loads these two as well; they are still empty.
  ...["Map_Map1_Map1", "Map_Map1_SkinBg"].map((name) => ({ name })),
];

/** The day's scene is empty, because its rules load the island's layout. */
export const scenes: NodeFile[] = [CoverScene1, { name: "fightScene1" }];

/** The scene that the game starts with: one node with the script that runs the game. */
export const startScene: StartScene = {
  name: "2DRoot",
  script: "script/GameScript/Game/GameCore/GameCore",
};
