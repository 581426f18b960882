/** Makes the pictures of the camp, `CDN/Camp/`: its buildings at each level, finished and as plans, and its rooms. */
import { BUILDING, buildings, planOf } from "../../content/art/camp";
import { GUIDE, guides } from "../../content/art/camp/guide";
import { banner, guests, today } from "../../content/art/camp/opening";
import { postman } from "../../content/art/camp/postman";
import { meadow, planning, road, waving, workbench } from "../../content/art/camp/rooms";
import { ROOM } from "../../content/art/scenery";
import { join } from "../../content/art/shapes";
import type { Job } from "./job";
import type { Box } from "./paint";
import { drawingFile, sceneFile } from "./pictureFiles";
import { roomPicture } from "./scenery";

const FOLDER = "CDN/Camp";

const POSTMAN_BOX: Box = [-205, -280, 385, 300];
const GUESTS_BOX: Box = [-10, 620, 740, 290];
const peoplePictures: Record<string, [picture: () => string, box: Box]> = {
  Waving: [() => waving, [460, 240, 260, 250]],
  Postman: [() => postman(), POSTMAN_BOX],
  Postman_Asleep: [() => postman(true), POSTMAN_BOX],
  Banner: [() => banner, [-340, -80, 680, 180]],
  Today: [() => today, [-100, -76, 200, 140]],
  Guests: [() => guests(true), GUESTS_BOX],
  Guests_Before: [() => guests(false), GUESTS_BOX],
};
const rooms: Record<string, [picture: string, box: Box]> = {
  Workbench: [workbench, [0, 0, 720, 560]],
  Meadow: [meadow, [0, 0, 720, 560]],
  Road: [road, [0, ROOM.top, 720, 560 - ROOM.top]], // tall phones show the sky above 0
};

const reads = ["tools/content/camp.ts"];
export const campJobs = (): Job[] => [
  ...Object.entries(buildings).map(([facility, levels]) => ({
    name: `camp: ${facility}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [level, picture] of levels.entries()) {
        files[`${FOLDER}/${facility}_${level}.png`] = await drawingFile(join(picture), BUILDING);
        // A plan shows the next level of an open facility, so there is none for levels 0 and 1.
        if (level > 1)
          files[`${FOLDER}/${facility}_${level}_Plan.png`] = await drawingFile(planOf(picture), BUILDING);
      }
      return files;
    },
  })),
  ...Object.entries(rooms).map(([name, [picture, box]]) => ({
    name: `camp: ${name} room`,
    reads,
    make: async () => ({ [`${FOLDER}/${name}.jpg`]: await sceneFile(picture, box) }),
  })),
  {
    name: "camp: Plan room",
    reads,
    make: async () => ({ [`${FOLDER}/Plan.jpg`]: await roomPicture("plan", planning, 110_000) }),
  },
  {
    name: "camp: how grids are handled",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [kind, pictures] of Object.entries(guides))
        for (const [i, picture] of pictures.entries())
          files[`CDN/Common/Guide_${kind}_${i + 1}.jpg`] = await sceneFile(picture, GUIDE, { scale: 2 });
      return files;
    },
  },
  {
    name: "camp: who is there",
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {};
      for (const [name, [picture, box]] of Object.entries(peoplePictures))
        files[`${FOLDER}/${name}.png`] = await drawingFile(picture(), box);
      return files;
    },
  },
];
