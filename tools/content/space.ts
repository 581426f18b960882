/** Makes the pictures of the museum's ship, `CDN/Space/`: cut open, on its way, and with everybody aboard. */
import { astronaut } from "../../content/art/people/astronaut";
import { invitation } from "../../content/art/space/invitation";
import { flames, hole, ship } from "../../content/art/space/ship";
import { HeroData } from "../../content/tables/HeroData";
import { encodeDrawing } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";

type Box = Parameters<typeof paint>[1];
const png = async (picture: string, box: Box, scale?: number) =>
  encodeDrawing(await paint(picture, box, { scale, trim: false }));

/** In a room of the ship, and behind the lower edge of a screen, in a helmet: the feet stand on 0,0. */
const crew = (id: string): Record<string, [picture: string, box: Box]> => ({
  [`Aboard_${id}`]: [
    astronaut(id, 0, 0, 0.7, "sit", "", { helmet: false, shadow: 0 }),
    [-90, -166, 180, 168],
  ],
  [`LooksIn_${id}`]: [astronaut(id, 0, 0, 1.06, "", "", { shadow: 0 }), [-130, -280, 270, 204]],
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
        files[`CDN/Space/${file}.png`] = await png(picture, box);
      return files;
    },
  })),
  {
    name: "space: the way in",
    reads,
    make: async () => ({ "CDN/Common/SpaceMode.png": await png(invitation, [0, 0, 404, 252], 2) }),
  },
];
