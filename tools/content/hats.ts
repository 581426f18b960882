/**
 * Makes the hats of `SkinData`, as they are worn and as they stand on cards: `CDN/Skin/`; and whoever wears them, as a
 * face and behind an edge: `CDN/Icon/`.
 */
import { HAT, hats } from "../../content/art/hats";
import { people } from "../../content/art/people";
import { face, PEEKING, peeking } from "../../content/art/portraits";
import { SkinData } from "../../content/tables/SkinData";
import { encodeDrawing } from "./encode";
import { ContentError, type Job } from "./job";
import { paint } from "./paint";

export const hatJobs = (): Job[] =>
  [...new Set(SkinData.map(({ Hero }) => Hero))].map((id) => ({
    name: `hats: ${id}`,
    reads: ["tools/content/hats.ts"],
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const { Res, Hero } of SkinData) {
        if (Hero !== id) continue;
        if (!hats[Res]) throw new ContentError("content/art/hats", Res, "isn't drawn");
        files[`CDN/Skin/${Res}.png`] = await png(Res, id, { scale: HAT.fine, trim: false });
        files[`CDN/Skin/Icon/${Res}.png`] = await png(Res, id, { scale: 2 });
        const head = await paint(face(id, hats[Res]), HEAD, { scale: 1.2, trim: false });
        files[`CDN/Icon/Icon_${Res}.png`] = await encodeDrawing(head);
        const peek = await paint(peeking(id, hats[Res]), PEEKING.box, PEEKING.how);
        files[`CDN/Icon/Peek_${Res}.png`] = await encodeDrawing(peek);
      }
      return files;
    },
  }));

/** Round the middle of a head; the empty border stays, so that all heads are equally large and lie at one height. */
const HEAD: Parameters<typeof paint>[1] = [-110, -190, 220, 260];

async function png(hat: string, hero: string, how: { scale: number; trim?: false }) {
  const [x, y] = people[hero].crown;
  const [width, height] = [HAT.width / HAT.fine, HAT.height / HAT.fine];
  return encodeDrawing(await paint(hats[hat], [x - width / 2, y - height / 2, width, height], how));
}
