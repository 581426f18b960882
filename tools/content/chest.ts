/** Makes the pictures of the chest that somebody is in: `CDN/MiniGame/Key/`, and those of its cards. */
import * as chest from "../../content/art/chest/chest";
import { invitation, LISTENER, listener, objection } from "../../content/art/chest/people";
import { HeroData } from "../../content/tables/HeroData";
import { encodeScene } from "./encode";
import { gamePicture } from "./gamePicture";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

const here = "CDN/MiniGame/Key";
const reads = ["tools/content/chest.ts"];

const jpg = async (picture: string, width: number, height: number) =>
  encodeScene(await paint(picture, [0, 0, width, height], { trim: false }));

export const chestJobs = (): Job[] => [
  {
    name: "chest",
    reads,
    make: async () => ({
      [`${here}/Bg.jpg`]: await room("chest", chest.cave, 110_000),
      [`${here}/boxOff.png`]: await gamePicture(chest.closedLid, chest.LID),
      [`${here}/boxOn.png`]: await gamePicture(chest.openLid, chest.LID),
      [`${here}/Body.png`]: await gamePicture(chest.body, chest.BODY),
      [`${here}/Mark.png`]: await gamePicture(chest.mark, chest.DIAL),
      [`${here}/Hub.png`]: await gamePicture(chest.hub, chest.DIAL),
      [`${here}/Key.png`]: await gamePicture(chest.key, chest.DIAL),
      "CDN/Common/MiniGame_Tip3.jpg": await jpg(invitation, 600, 320),
      "CDN/Common/MiniGame_Window.jpg": await jpg(objection, 520, 240),
    }),
  },
  {
    name: "chest: who listens",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const { ID } of HeroData) files[`${here}/${ID}.png`] = await gamePicture(listener(ID), LISTENER);
      return files;
    },
  },
];
