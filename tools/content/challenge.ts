/** Makes what a daily challenge is chosen by: the entrance that it hangs on, and its picture. */
import { AIM, aims } from "../../content/art/challenge/aims";
import { mainEntrance } from "../../content/art/challenge/door";
import { join } from "../../content/art/shapes";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

const reads = ["tools/content/challenge.ts"];
const here = "CDN/Common/Challenge_";
const { width, height, above } = AIM;

export const challengeJobs = (): Job[] => [
  {
    name: "challenge: entrance",
    reads,
    make: async () => ({ [`${here}Entrance.jpg`]: await room("entrance", mainEntrance, 130_000) }),
  },
  ...Object.entries(aims).map(([kind, { place, people }]) => ({
    name: `challenge: ${kind}`,
    reads,
    async make() {
      const behind = await paint(join(place), [0, 0, width, height], { trim: false });
      const before = await paint(join(people), [0, -above, width, height + above], { trim: false });
      return {
        [`${here}${kind}_Bg.jpg`]: await encodeScene(behind),
        [`${here}${kind}.png`]: await encodeDrawing(before),
      };
    },
  })),
];
