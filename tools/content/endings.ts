/** Makes the pictures and the titles that a run ends with: `CDN/End/`. */
import { endings } from "../../content/art/endings";
import { encode } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { still } from "./scenery";

export const endingJobs = (): Job[] =>
  Object.entries(endings).map(([name, { picture, title }]) => ({
    name: `ending: ${name}`,
    reads: ["tools/content/endings.ts"],
    make: async () => ({
      [`CDN/End/${name}.jpg`]: await still(name, picture, 130_000),
      [`CDN/End/Text/${name}.png`]: await lettered(title),
    }),
  }));

async function lettered(title: string) {
  const painted = await paint(title, [-240, -80, 480, 160], { trim: false });
  return encode(painted, "png", { palette: true, quality: 90, effort: 7 });
}
