/** Makes the scenes of the game in which items are searched for: `CDN/MiniGame/FindItem/`. */
import { cabin } from "../../content/art/findItem/cabin";
import { invitation } from "../../content/art/findItem/invitation";
import { kitchen } from "../../content/art/findItem/kitchen";
import { lobby } from "../../content/art/findItem/lobby";
import { otherBar, poolBar } from "../../content/art/findItem/poolBar";
import { SCENE, type Scene } from "../../content/art/findItem/scene";
import { otherDeck, ship } from "../../content/art/findItem/ship";
import { store } from "../../content/art/findItem/store";
import { join } from "../../content/art/shapes";
import type { Job } from "./job";
import { drawingFile, sceneFile } from "./pictureFiles";

const scenes: Record<string, Scene> = {
  Scene1_1: lobby,
  Scene1_2: store,
  Scene2_1: kitchen,
  Scene2_2: cabin,
  Scene3: poolBar,
  Scene3_2: otherBar,
  Scene4: ship,
  Scene4_2: otherDeck,
};

const reads = ["tools/content/findItem.ts"];

export const findItemJobs = (): Job[] => [
  {
    name: "find the item: invitation",
    reads,
    make: async () => ({ "CDN/Common/MiniGame_FindItem.jpg": await sceneFile(invitation, [0, 0, 600, 320]) }),
  },
  ...Object.entries(scenes).map(([name, { back, front }]) => ({
    name: `find the item: ${name}`,
    reads,
    async make() {
      const file = `CDN/MiniGame/FindItem/${name}`;
      const files: Record<string, Uint8Array> = {
        [`${file}.jpg`]: await sceneFile(join(back), [0, SCENE.top, 720, SCENE.height]),
      };
      if (front) files[`${file}_Front.png`] = await drawingFile(join(front.parts), front.box);
      return files;
    },
  })),
];
