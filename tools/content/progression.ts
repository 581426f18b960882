/** Makes the backgrounds of the camp's progression screens: the tree with its lanterns, and the laboratory with its wheel. */
import { campTree } from "../../content/art/campTree";
import { laboratory, RADIUS, wheel } from "../../content/art/laboratory";
import { encodeDrawing } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { roomPicture } from "./scenery";

const reads = ["tools/content/progression.ts"];
const backdrops = { CampTree: campTree, Laboratory: laboratory };
/** Radius of the wheel with its edge. */
const WHEEL_RADIUS = RADIUS + 12;

export const progressionJobs = (): Job[] => [
  ...Object.entries(backdrops).map(([name, picture]) => ({
    name: `scenery: ${name}`,
    reads,
    make: async () => ({ [`CDN/Common/${name}.jpg`]: await roomPicture(name, picture, 150_000) }),
  })),
  {
    name: "scenery: wheel",
    reads,
    async make() {
      const painted = await paint(wheel, [-WHEEL_RADIUS, -WHEEL_RADIUS, 2 * WHEEL_RADIUS, 2 * WHEEL_RADIUS], {
        trim: false,
      });
      return {
        "CDN/Common/Wheel.png": await encodeDrawing(painted),
      };
    },
  },
];
