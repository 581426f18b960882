/** Makes the icons of items, survivors and marks: `CDN/Icon/`. */
import { icons } from "../../content/art/icons";
import { itemPictures } from "../../content/art/itemPictures";
import { itemAt } from "../../content/art/items";
import { face, faceWithMood, PEEKING, peeking } from "../../content/art/portraits";
import { badReflection, goodReflection } from "../../content/art/reflections";
import { at } from "../../content/art/shapes";
import { HeroData } from "../../content/tables/HeroData";
import { ItemData } from "../../content/tables/ItemData";
import type { ItemRow } from "../../src/data/tables/rows";
import { encodeDrawing } from "./encode";
import type { Job } from "./job";
import { type Box, paint } from "./paint";

type Icon = [name: string, picture: string, box: Box, options: { scale: number; trim?: false }];

/** For pictures inside texts, and other small ones. */
const COARSE_SCALE = { scale: 1.2 };
const SMALL_SCALE = { scale: 0.9 };

/** Dots per design pixel: items grow while they are dragged, and on their cards. */
const FINE_SCALE = { scale: 1.7 };
const REFLECTION_BOX: Box = [-116, -280, 232, 290];
/** Px round an item: its rim, and a little space. */
const RIM_SPACE = 4.2;
/** Size of an item's picture in px, by its cells (columns x rows). */
const itemSizes: Record<string, [width: number, height: number]> = {
  "1x1": [60, 60],
  "1x2": [64, 142],
  "1x3": [64, 232],
  "2x2": [140, 136],
  "2x3": [144, 226],
};

function itemIcons({ ID, Width, Height, Res, DiaryRes }: ItemRow): Icon[] {
  const look = itemPictures[ID as keyof typeof itemPictures];
  const [picture, upright] = typeof look === "string" ? [look, 0] : look;
  const [width, height] = itemSizes[`${Width}x${Height}`];
  const drawn = itemAt(picture, 0, 0, width, { height, upright, rim: RIM_SPACE - 1 });
  const [w, h] = [width + 2 * RIM_SPACE, height + 2 * RIM_SPACE];
  const upwards: Icon = [Res, drawn, [-w / 2, -h / 2, w, h], FINE_SCALE];
  if (DiaryRes === Res) return [upwards];
  // In texts a tall item lies on its side, and is smaller.
  return [upwards, [DiaryRes, at(0, 0, 1, 90, drawn), [-h / 2, -w / 2, h, w], COARSE_SCALE]];
}

const HEAD_BOX: Box = [-110, -160, 220, 260];
const portraits = (id: string): Icon[] => [
  [`Icon_${id}`, face(id), HEAD_BOX, COARSE_SCALE],
  // Shown beside a survivor's strengths and weaknesses.
  [`Glad_${id}`, faceWithMood(id, "laugh"), HEAD_BOX, SMALL_SCALE],
  [`Worried_${id}`, faceWithMood(id, "worry"), HEAD_BOX, SMALL_SCALE],
  [`Peek_${id}`, peeking(id), PEEKING.box, PEEKING.how],
];

/** All reflections stand on the same line, so their empty borders aren't trimmed. */
const reflections = (id: string): Icon[] => [
  [`Proud_${id}`, goodReflection(id), REFLECTION_BOX, { scale: 1.8, trim: false }],
  [`Caught_${id}`, badReflection(id), REFLECTION_BOX, { scale: 1.8, trim: false }],
];

const groups: Record<string, Icon[]> = {
  ...Object.fromEntries(
    Array.from({ length: Math.ceil(ItemData.length / 12) }, (_, i) => {
      const rows = ItemData.slice(12 * i, 12 * i + 12);
      return [`things from ${rows[0].Name}`, rows.flatMap(itemIcons)];
    }),
  ),
  faces: HeroData.flatMap(({ ID }) => portraits(ID)),
  reflections: HeroData.flatMap(({ ID }) => reflections(ID)),
  marks: Object.entries(icons).map(([name, picture]) => [name, picture, [0, 0, 80, 80], FINE_SCALE]),
};

export const iconJobs = (): Job[] =>
  Object.entries(groups).map(([name, pictures]) => ({
    name: `icons: ${name}`,
    reads: ["tools/content/icons.ts"],
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const [file, ...drawing] of pictures)
        files[`CDN/Icon/${file}.png`] = await encodeDrawing(await paint(...drawing));
      return files;
    },
  }));
