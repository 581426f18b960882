/** Makes the hats of `SkinData`, as they are worn and as they stand on cards: `CDN/Skin/`. */
import { HAT, hats } from "../../content/art/hats";
import { people } from "../../content/art/people";
import { SkinData } from "../../content/tables/SkinData";
import { encode } from "./encode";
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
      }
      return files;
    },
  }));

async function png(hat: string, hero: string, how: { scale: number; trim?: false }) {
  const [x, y] = people[hero].crown;
  const [width, height] = [HAT.width / HAT.fine, HAT.height / HAT.fine];
  const painted = await paint(hats[hat], [x - width / 2, y - height / 2, width, height], how);
  return encode(painted, "png", { palette: true, quality: 90, effort: 7 });
}
