/** Makes the pictures of the fights: `CDN/MiniGame/Pve/`, with everybody who can be fought and everybody who fights. */
import { AT_HOME, atHome, OPPONENT, opponent, opponents } from "../../content/art/fight";
import { fields, GRASS, grass } from "../../content/art/fight/field";
import { fighters, PLAYER, toolOf, umbrella } from "../../content/art/fight/players";
import { HeroData } from "../../content/tables/HeroData";
import { gamePicture } from "./gamePicture";
import type { Job } from "./job";
import { room } from "./scenery";

const here = "CDN/MiniGame/Pve";
const reads = ["tools/content/fight.ts"];

export const fightJobs = (): Job[] => [
  ...Object.entries(fields).map(([name, field]) => ({
    name: `fight: ${name}`,
    reads,
    make: async () => ({ [`${here}/${name}.jpg`]: await room("fight", field, 110_000) }),
  })),
  {
    name: "fight: grass and umbrella",
    reads,
    make: async () => ({
      [`${here}/Grass.png`]: await gamePicture(grass, GRASS),
      [`${here}/Umbrella.png`]: await gamePicture(umbrella, [-180, -180, 360, 360], { trim: true }),
    }),
  },
  ...Object.entries(opponents).map(([id, one]) => ({
    name: `fight: ${id}`,
    reads,
    make: async () => ({
      [`${here}/${id}.png`]: await gamePicture(opponent(one, "idle"), OPPONENT),
      [`${here}/${id}_Move.png`]: await gamePicture(opponent(one, "move"), OPPONENT),
      [`${here}/${id}_Home.png`]: await gamePicture(atHome(one), AT_HOME),
    }),
  })),
  ...HeroData.map(({ ID }) => ({
    name: `fight: ${ID}`,
    reads,
    async make() {
      const files: Record<string, Uint8Array> = {
        [`${here}/${ID}/Tool.png`]: await gamePicture(toolOf(ID), [-120, -160, 240, 240], { trim: true }),
      };
      for (const [name, draw] of Object.entries(fighters))
        files[`${here}/${ID}/${name}.png`] = await gamePicture(draw(ID), PLAYER);
      return files;
    },
  })),
];
