/**
 * Makes the hats of `SkinData`, as they are worn and as they are shown on cards: `CDN/Skin/`; and survivors with each of
 * their hats, as a face and peeking over an edge: `CDN/Icon/`.
 */
import { HAT, hats } from "../../content/art/hats";
import { people } from "../../content/art/people";
import { face, PEEKING, peeking } from "../../content/art/portraits";
import { SkinData } from "../../content/tables/SkinData";
import { ContentError, type Job } from "./job";
import type { Box } from "./paint";
import { drawingFile } from "./pictureFiles";

export const hatJobs = (): Job[] =>
  [...new Set(SkinData.map(({ Hero }) => Hero))].map((id) => ({
    name: `hats: ${id}`,
    reads: ["tools/content/hats.ts"],
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const { Res, Hero } of SkinData) {
        if (Hero !== id) continue;
        if (!hats[Res]) throw new ContentError("content/art/hats", Res, "isn't drawn");
        files[`CDN/Skin/${Res}.png`] = await hatFile(Res, id, { scale: HAT.fine });
        files[`CDN/Skin/Icon/${Res}.png`] = await hatFile(Res, id, { scale: 2, trim: true });
        files[`CDN/Icon/Icon_${Res}.png`] = await drawingFile(face(id, hats[Res]), HEAD_BOX, { scale: 1.2 });
        files[`CDN/Icon/Peek_${Res}.png`] = await drawingFile(
          peeking(id, hats[Res]),
          PEEKING.box,
          PEEKING.how,
        );
      }
      return files;
    },
  }));

/** Area round a head. Its empty border isn't trimmed, so that all faces have the same size and height. */
const HEAD_BOX: Box = [-110, -190, 220, 260];

function hatFile(hat: string, hero: string, options: { scale: number; trim?: boolean }) {
  const [x, y] = people[hero].crown;
  const [width, height] = [HAT.width / HAT.fine, HAT.height / HAT.fine];
  return drawingFile(hats[hat], [x - width / 2, y - height / 2, width, height], options);
}
