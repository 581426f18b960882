/** Makes the pictures of the camp, `CDN/Camp/`: its buildings at all their levels, as they stand and as plans, and its rooms. */
import { BUILDING, buildings, planOf } from "../../content/art/camp";
import { GUIDE, guides } from "../../content/art/camp/guide";
import { banner, guests, today } from "../../content/art/camp/opening";
import { postman } from "../../content/art/camp/postman";
import { meadow, planning, road, waving, workbench } from "../../content/art/camp/rooms";
import { ROOM } from "../../content/art/scenery";
import { join } from "../../content/art/shapes";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

type Box = Parameters<typeof paint>[1];
const folder = "CDN/Camp";

const png = async (picture: string, box: Box) => encodeDrawing(await paint(picture, box, { trim: false }));
const jpg = async (picture: string, box: Box, scale?: number) =>
  encodeScene(await paint(picture, box, { scale, trim: false }));

const POSTMAN: Box = [-205, -280, 385, 300];
const GUESTS: Box = [-10, 620, 740, 290];
const things: Record<string, [picture: () => string, box: Box]> = {
  Waving: [() => waving, [460, 240, 260, 250]],
  Postman: [() => postman(), POSTMAN],
  Postman_Asleep: [() => postman(true), POSTMAN],
  Banner: [() => banner, [-340, -80, 680, 180]],
  Today: [() => today, [-100, -76, 200, 140]],
  Guests: [() => guests(true), GUESTS],
  Guests_Before: [() => guests(false), GUESTS],
};
const rooms: Record<string, [picture: string, box: Box]> = {
  Workbench: [workbench, [0, 0, 720, 560]],
  Meadow: [meadow, [0, 0, 720, 560]],
  Road: [road, [0, ROOM.top, 720, 560 - ROOM.top]], // the sky above it is for tall phones
};

const reads = ["tools/content/camp.ts"];
export const campJobs = (): Job[] => [
  ...Object.entries(buildings).map(([facility, levels]) => ({
    name: `camp: ${facility}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [level, picture] of levels.entries()) {
        files[`${folder}/${facility}_${level}.png`] = await png(join(picture), BUILDING);
        // Nothing is planned before it is open.
        if (level > 1)
          files[`${folder}/${facility}_${level}_Plan.png`] = await png(planOf(picture), BUILDING);
      }
      return files;
    },
  })),
  ...Object.entries(rooms).map(([name, [picture, box]]) => ({
    name: `camp: ${name} room`,
    reads,
    make: async () => ({ [`${folder}/${name}.jpg`]: await jpg(picture, box) }),
  })),
  {
    name: "camp: Plan room",
    reads,
    make: async () => ({ [`${folder}/Plan.jpg`]: await room("plan", planning, 110_000) }),
  },
  {
    name: "camp: how grids are handled",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [kind, pictures] of Object.entries(guides))
        for (const [i, picture] of pictures.entries())
          files[`CDN/Common/Guide_${kind}_${i + 1}.jpg`] = await jpg(picture, GUIDE, 2);
      return files;
    },
  },
  {
    name: "camp: who is there",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [name, [picture, box]] of Object.entries(things))
        files[`${folder}/${name}.png`] = await png(picture(), box);
      return files;
    },
  },
];
