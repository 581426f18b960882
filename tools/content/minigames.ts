/**
 * Makes the pictures of mini-games and other screens that list them as `GamePictures`. Names without a folder go to
 * `CDN/MiniGame/`.
 */
import { bottlePictures } from "../../content/art/bottles";
import { catchPictures } from "../../content/art/catch";
import { placesOnCharts } from "../../content/art/charts";
import type { GamePictures } from "../../content/art/gamePictures";
import { mousePictures } from "../../content/art/mice";
import { giftPictures } from "../../content/art/news/gifts";
import { noticePictures } from "../../content/art/news/notices";
import { servicePictures } from "../../content/art/services";
import { encodeDrawing, encodeScene } from "./encode";
import { extendSky } from "./extendSky";
import type { Job } from "./job";
import { paint } from "./paint";

/** Pictures by folder. */
const games = {
  Bottle: bottlePictures,
  ItemCollection: catchPictures,
  Mouse: mousePictures,
  Gift: giftPictures,
  Notice: noticePictures,
  Services: servicePictures,
  Chart: placesOnCharts,
};
/** Pictures of one job. Small jobs can run at the same time. */
const PICTURES_PER_JOB = 12;

async function pictureFile(name: string, { picture, box, scale }: GamePictures[string]) {
  const painted = await paint(picture, box, { scale, trim: false });
  return name.endsWith(".jpg") ? encodeScene(extendSky(painted)) : encodeDrawing(painted);
}
const pathOf = (game: string, name: string) => {
  const whole = name.includes("/") ? name : `CDN/MiniGame/${game}/${name}`;
  return whole.endsWith(".jpg") ? whole : `${whole}.png`;
};

export const miniGameJobs = (): Job[] =>
  Object.entries(games).flatMap(([game, pictures]) => {
    const all = Object.entries(pictures);
    return Array.from({ length: Math.ceil(all.length / PICTURES_PER_JOB) }, (_, i) => ({
      name: `${game}: ${all[i * PICTURES_PER_JOB][0]} and more`,
      reads: ["tools/content/minigames.ts"],
      async make() {
        const files: Record<string, Uint8Array> = {};
        for (const [name, drawn] of all.slice(i * PICTURES_PER_JOB, (i + 1) * PICTURES_PER_JOB))
          files[pathOf(game, name)] = await pictureFile(name, drawn);
        return files;
      },
    }));
  });
