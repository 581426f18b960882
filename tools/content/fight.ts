/** Makes the pictures of the fights, `CDN/MiniGame/Pve/`: all opponents and all fighters. */
import { AT_HOME, atHome, OPPONENT, opponent, opponents } from "../../content/art/fight";
import { fields, GRASS, grass } from "../../content/art/fight/field";
import { fighters, PLAYER, toolOf, umbrella } from "../../content/art/fight/players";
import { HeroData } from "../../content/tables/HeroData";
import type { Job } from "./job";
import { gamePartFile } from "./pictureFiles";
import { roomPicture } from "./scenery";

const FOLDER = "CDN/MiniGame/Pve";
const reads = ["tools/content/fight.ts"];

export const fightJobs = (): Job[] => [
  ...Object.entries(fields).map(([name, field]) => ({
    name: `fight: ${name}`,
    reads,
    make: async () => ({ [`${FOLDER}/${name}.jpg`]: await roomPicture("fight", field, 110_000) }),
  })),
  {
    name: "fight: grass and umbrella",
    reads,
    make: async () => ({
      [`${FOLDER}/Grass.png`]: await gamePartFile(grass, GRASS),
      [`${FOLDER}/Umbrella.png`]: await gamePartFile(umbrella, [-180, -180, 360, 360], { trim: true }),
    }),
  },
  ...Object.entries(opponents).map(([id, one]) => ({
    name: `fight: ${id}`,
    reads,
    make: async () => ({
      [`${FOLDER}/${id}.png`]: await gamePartFile(opponent(one, "idle"), OPPONENT),
      [`${FOLDER}/${id}_Move.png`]: await gamePartFile(opponent(one, "move"), OPPONENT),
      [`${FOLDER}/${id}_Home.png`]: await gamePartFile(atHome(one), AT_HOME),
    }),
  })),
  ...HeroData.map(({ ID }) => ({
    name: `fight: ${ID}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {
        [`${FOLDER}/${ID}/Tool.png`]: await gamePartFile(toolOf(ID), [-120, -160, 240, 240], { trim: true }),
      };
      for (const [name, draw] of Object.entries(fighters))
        files[`${FOLDER}/${ID}/${name}.png`] = await gamePartFile(draw(ID), PLAYER);
      return files;
    },
  })),
];
