/**
 * Makes the pictures of the game in which a chest with somebody inside is unlocked: `CDN/MiniGame/Key/`, and those of its
 * cards.
 */
import * as chest from "../../content/art/chest/chest";
import { invitation, LISTENER, listener, objection } from "../../content/art/chest/people";
import { HeroData } from "../../content/tables/HeroData";
import type { Job } from "./job";
import { gamePartFile, sceneFile } from "./pictureFiles";
import { roomPicture } from "./scenery";

const FOLDER = "CDN/MiniGame/Key";
const reads = ["tools/content/chest.ts"];

export const chestJobs = (): Job[] => [
  {
    name: "chest",
    reads,
    make: async () => ({
      [`${FOLDER}/Bg.jpg`]: await roomPicture("chest", chest.cave, 110_000),
      [`${FOLDER}/boxOff.png`]: await gamePartFile(chest.closedLid, chest.LID),
      [`${FOLDER}/boxOn.png`]: await gamePartFile(chest.openLid, chest.LID),
      [`${FOLDER}/Body.png`]: await gamePartFile(chest.body, chest.BODY),
      [`${FOLDER}/Mark.png`]: await gamePartFile(chest.mark, chest.DIAL),
      [`${FOLDER}/Hub.png`]: await gamePartFile(chest.hub, chest.DIAL),
      [`${FOLDER}/Key.png`]: await gamePartFile(chest.key, chest.DIAL),
      "CDN/Common/MiniGame_Tip3.jpg": await sceneFile(invitation, [0, 0, 600, 320]),
      "CDN/Common/MiniGame_Window.jpg": await sceneFile(objection, [0, 0, 520, 240]),
    }),
  },
  {
    name: "chest: who listens",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const { ID } of HeroData)
        files[`${FOLDER}/${ID}.png`] = await gamePartFile(listener(ID), LISTENER);
      return files;
    },
  },
];
