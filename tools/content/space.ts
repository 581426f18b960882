/** Makes the pictures of the museum's spaceship, `CDN/Space/`: cut open, in flight, and with its crew. */
import { astronaut } from "../../content/art/people/astronaut";
import { invitation } from "../../content/art/space/invitation";
import { flames, hole, ship } from "../../content/art/space/ship";
import { HeroData } from "../../content/tables/HeroData";
import type { Job } from "./job";
import type { Box } from "./paint";
import { drawingFile } from "./pictureFiles";

/**
 * A survivor sitting in a room of the ship, and one in a helmet who looks over the lower edge of a screen. The feet are at
 * 0,0.
 */
const crew = (id: string): Record<string, [picture: string, box: Box]> => ({
  [`Aboard_${id}`]: [
    astronaut(id, 0, 0, 0.7, "sit", "", { helmet: false, shadow: 0 }),
    [-90, -166, 180, 168],
  ],
  [`LooksIn_${id}`]: [astronaut(id, 0, 0, 1.06, "", "", { shadow: 0 }), [-130, -280, 270, 234]],
});
const pictures: Record<string, Record<string, [picture: string, box: Box]>> = {
  ship: {
    Ship: [ship, [0, 140, 460, 750]],
    Flames: [flames, [36, 755, 300, 300]],
    Hole: [hole, [-64, -50, 128, 110]],
  },
  crew: Object.assign({}, ...HeroData.map(({ ID }) => crew(ID))),
};

const reads = ["tools/content/space.ts"];
export const spaceJobs = (): Job[] => [
  ...Object.entries(pictures).map(([name, group]) => ({
    name: `space: ${name}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [file, [picture, box]] of Object.entries(group))
        files[`CDN/Space/${file}.png`] = await drawingFile(picture, box);
      return files;
    },
  })),
  {
    name: "space: the way in",
    reads,
    make: async () => ({
      "CDN/Common/SpaceMode.png": await drawingFile(invitation, [0, 0, 404, 252], { scale: 2 }),
    }),
  },
];
