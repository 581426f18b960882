/** Makes the pictures of the screen on which a daily challenge is chosen: the entrance, and one for each kind of challenge. */
import { AIM, aims } from "../../content/art/challenge/aims";
import { mainEntrance } from "../../content/art/challenge/door";
import { join } from "../../content/art/shapes";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { roomPicture } from "./scenery";

const reads = ["tools/content/challenge.ts"];
const PATH_START = "CDN/Common/Challenge_";
const { width, height, above } = AIM;

export const challengeJobs = (): Job[] => [
  {
    name: "challenge: entrance",
    reads,
    make: async () => ({
      [`${PATH_START}Entrance.jpg`]: await roomPicture("entrance", mainEntrance, 130_000),
    }),
  },
  ...Object.entries(aims).map(([kind, { place, people }]) => ({
    name: `challenge: ${kind}`,
    reads,
    async make() {
      const background = await paint(join(place), [0, 0, width, height], { trim: false });
      const foreground = await paint(join(people), [0, -above, width, height + above], { trim: false });
      return {
        [`${PATH_START}${kind}_Bg.jpg`]: await encodeScene(background),
        [`${PATH_START}${kind}.png`]: await encodeDrawing(foreground),
      };
    },
  })),
];
