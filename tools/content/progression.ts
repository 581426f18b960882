/** Makes what lies behind the screens of the camp's evenings: the tree with its lanterns, and the laboratory. */
import { campTree } from "../../content/art/campTree";
import { laboratory, RADIUS, wheel } from "../../content/art/laboratory";
import { encodeDrawing } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

const reads = ["tools/content/progression.ts"];
const backdrops = { CampTree: campTree, Laboratory: laboratory };
/** With its edge. */
const REACH = RADIUS + 12;

export const progressionJobs = (): Job[] => [
  ...Object.entries(backdrops).map(([name, picture]) => ({
    name: `scenery: ${name}`,
    reads,
    make: async () => ({ [`CDN/Common/${name}.jpg`]: await room(name, picture, 150_000) }),
  })),
  {
    name: "scenery: wheel",
    reads,
    async make() {
      const painted = await paint(wheel, [-REACH, -REACH, 2 * REACH, 2 * REACH], { trim: false });
      return {
        "CDN/Common/Wheel.png": await encodeDrawing(painted),
      };
    },
  },
];
