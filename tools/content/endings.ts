/** Makes the pictures and the titles that a run ends with, and tells who stands where: `CDN/End/`. */
import { endings } from "../../content/art/endings";
import { inWindows } from "../../content/art/endings/aboard";
import { coat, type Scene } from "../../content/art/endings/scene";
import { HAT } from "../../content/art/hats";
import { ROOM } from "../../content/art/scenery";
import type { EndScene } from "../../src/ui/common/survivors";
import { encodeDrawing, encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { room } from "./scenery";

const reads = ["tools/content/endings.ts"];
export const endingJobs = (): Job[] => [
  ...Object.entries(endings).map(([name, ending]) => ({
    name: `ending: ${name}`,
    reads,
    make: async () => ({
      [`CDN/End/${name}.jpg`]: await room(name, ending.picture, 130_000),
      [`CDN/End/Text/${name}.png`]: await png(ending.title, [-240, -80, 480, 160]),
      ...(await peopled(`CDN/End/${name}`, ending)),
    }),
  })),
  {
    name: "ending: coat",
    reads,
    make: async () => ({ "CDN/End/Coat.png": await png(coat, [-84, -190, 168, 206]) }),
  },
  ...inWindows.map(([name, picture]) => ({
    name: `ending: ${name} in a window`,
    reads,
    make: async () => ({
      [`CDN/End/Friend_${name}.png`]: await png(picture, [-WINDOW, -WINDOW, 2 * WINDOW, 2 * WINDOW]),
    }),
  })),
];

/** Of a window with somebody in it. */
const WINDOW = 70;

async function peopled(
  path: string,
  { seats, friends, hasChairs, things, skin, light, isFarewell, over, front, hat }: Scene,
) {
  const files: Record<string, Uint8Array> = {};
  const hasHat = hat !== undefined;
  const scene: EndScene = { seats, friends, hasChairs, things, skin, light, isFarewell, hasHat };
  const part = async (name: string, picture: string): Promise<[x: number, y: number]> => {
    const painted = await paint(picture, [ROOM.left, ROOM.top, ROOM.width, ROOM.height]);
    files[`${path}_${name}.webp`] = await encodeScene(painted);
    return [painted.x, painted.y];
  };
  if (over) scene.over = await part("Over", over);
  if (front) scene.front = await part("Front", front);
  if (hat) {
    const [width, height] = [HAT.width / HAT.fine, HAT.height / HAT.fine];
    files[`${path}_Hat.png`] = await png(hat, [-width / 2, -height / 2, width, height], HAT.fine);
  }
  files[`${path}.json`] = Buffer.from(JSON.stringify(scene));
  return files;
}

const png = async (picture: string, box: Parameters<typeof paint>[1], scale?: number) =>
  encodeDrawing(await paint(picture, box, { scale, trim: false }));
