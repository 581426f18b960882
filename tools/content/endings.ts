/**
 * Makes the pictures and titles with which a run ends, and the files that say where the survivors stand in them: `CDN/End/`.
 */
import { endings } from "../../content/art/endings";
import { inWindows } from "../../content/art/endings/aboard";
import { coat, type Scene } from "../../content/art/endings/scene";
import { HAT } from "../../content/art/hats";
import { ROOM } from "../../content/art/scenery";
import type { EndScene } from "../../src/ui/common/survivors";
import { encodeScene } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";
import { drawingFile } from "./pictureFiles";
import { roomPicture } from "./scenery";

const reads = ["tools/content/endings.ts"];
export const endingJobs = (): Job[] => [
  ...Object.entries(endings).map(([name, ending]) => ({
    name: `ending: ${name}`,
    reads,
    make: async () => ({
      [`CDN/End/${name}.jpg`]: await roomPicture(name, ending.picture, 130_000),
      [`CDN/End/Text/${name}.png`]: await drawingFile(ending.title, [-240, -80, 480, 160]),
      ...(await sceneFiles(`CDN/End/${name}`, ending)),
    }),
  })),
  {
    name: "ending: coat",
    reads,
    make: async () => ({ "CDN/End/Coat.png": await drawingFile(coat, [-84, -190, 168, 206]) }),
  },
  ...inWindows.map(([name, picture]) => ({
    name: `ending: ${name} in a window`,
    reads,
    make: async () => ({
      [`CDN/End/Friend_${name}.png`]: await drawingFile(picture, [
        -WINDOW_RADIUS,
        -WINDOW_RADIUS,
        2 * WINDOW_RADIUS,
        2 * WINDOW_RADIUS,
      ]),
    }),
  })),
];

/** Half the size of the picture of somebody in a window. */
const WINDOW_RADIUS = 70;

async function sceneFiles(
  path: string,
  { seats, friends, hasChairs, things, skin, light, isFarewell, over, front, hat }: Scene,
) {
  const files: Record<string, Uint8Array> = {};
  const hasHat = hat !== undefined;
  const scene: EndScene = { seats, friends, hasChairs, things, skin, light, isFarewell, hasHat };
  const addLayer = async (name: string, picture: string): Promise<[x: number, y: number]> => {
    const painted = await paint(picture, [ROOM.left, ROOM.top, ROOM.width, ROOM.height]);
    files[`${path}_${name}.webp`] = await encodeScene(painted);
    return [painted.x, painted.y];
  };
  if (over) scene.over = await addLayer("Over", over);
  if (front) scene.front = await addLayer("Front", front);
  if (hat) {
    const [width, height] = [HAT.width / HAT.fine, HAT.height / HAT.fine];
    files[`${path}_Hat.png`] = await drawingFile(hat, [-width / 2, -height / 2, width, height], {
      scale: HAT.fine,
    });
  }
  files[`${path}.json`] = Buffer.from(JSON.stringify(scene));
  return files;
}
