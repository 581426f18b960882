/** Writes the prefabs, models and scenes of `content/scenes/` as files that the game loads. */
import { FIND, finds } from "../../content/art/finds";
import { models, prefabs, scenes, startScene } from "../../content/scenes";
import { entriesOf } from "../../content/scenes/prefab";
import { SHADOW, shadow } from "../../content/scenes/shadow";
import type { PrefabFile } from "../../src/ecs/prefabs/format";
import type { NodeFile } from "../../src/ecs/prefabs/nodeFile";
import { encode } from "./encode";
import { toRoundedJson } from "./files";
import type { Job } from "./job";
import { paint } from "./paint";

const FOLDER = "3DRes/EcsPrefabRes/Conventional";

export const sceneJobs = (): Job[] => [
  {
    name: "scenes",
    reads: ["tools/content/scenes.ts"],
    make: async () => ({ ...sceneFiles(), "CDN/Common/Shadow.png": await shadowPicture() }),
  },
  ...Object.entries(finds).map(([name, picture]) => ({
    name: `scenes: ${name}`,
    reads: ["tools/content/scenes.ts"],
    make: async () => ({ [`CDN/Common/${name}.png`]: await findPicture(picture) }),
  })),
];

async function findPicture(picture: string) {
  const { width, height, foot } = FIND;
  return encode(await paint(picture, [-foot[0], -foot[1], width, height], { trim: false }), "png", {});
}

async function shadowPicture() {
  const { width, height } = SHADOW;
  return encode(await paint(shadow, [0, 0, width, height], { scale: 1, trim: false }), "png", {});
}

export function sceneFiles(): Record<string, string> {
  const list = Object.entries(prefabs).map(([name, prefab]) => {
    const isSp = "Render3DComponent" in prefab;
    return { name, isSp, isPrefab: true, list: entriesOf(prefab) };
  });
  const files: Record<string, NodeFile | PrefabFile> = {
    "Prefab.json": { list },
    ...Object.fromEntries(models.map((model) => [`${model.name}.lh`, model])),
    ...Object.fromEntries(scenes.map((scene) => [`${scene.name}.json`, scene])),
  };
  const conventional = Object.entries(files).map(([name, file]) => [
    `${FOLDER}/${name}`,
    toRoundedJson(file, 1e5),
  ]);
  return { "Scene/Main.json": JSON.stringify(startScene), ...Object.fromEntries(conventional) };
}
