/** Makes the small pictures that stand on things, answers and rewards: `CDN/Icon/`. */
import { icons } from "../../content/art/icons";
import { itemPictures } from "../../content/art/itemPictures";
import { itemAt } from "../../content/art/items";
import { face, mooded, PEEKING, peeking } from "../../content/art/portraits";
import { caught, proud } from "../../content/art/reflections";
import { at } from "../../content/art/shapes";
import { HeroData } from "../../content/tables/HeroData";
import { ItemData } from "../../content/tables/ItemData";
import type { ItemRow } from "../../src/data/tables/rows";
import { encodeDrawing } from "./encode";
import type { Job } from "./job";
import { paint } from "./paint";

/** x, y, width, height. */
type Box = Parameters<typeof paint>[1];
type Drawn = [name: string, picture: string, box: Box, how: { scale: number; trim?: false }];

/** For what is shown in a text, or small. */
const COARSE = { scale: 1.2 };
const SMALL = { scale: 0.9 };

/** Dots by px: things grow in the hand, and on their cards. */
const FINE = { scale: 1.7 };
const REFLECTION: Box = [-116, -280, 232, 290];
/** With a little air. */
const RIM = 4.2;
/** How large a thing is in its cells, by columns and rows. */
const rooms: Record<string, [width: number, height: number]> = {
  "1x1": [60, 60],
  "1x2": [64, 142],
  "1x3": [64, 232],
  "2x2": [140, 136],
  "2x3": [144, 226],
};

function thing({ ID, Width, Height, Res, DiaryRes }: ItemRow): Drawn[] {
  const look = itemPictures[ID as keyof typeof itemPictures];
  const [picture, upright] = typeof look === "string" ? [look, 0] : look;
  const [width, height] = rooms[`${Width}x${Height}`];
  const drawn = itemAt(picture, 0, 0, width, { height, upright, rim: RIM - 1 });
  const [w, h] = [width + 2 * RIM, height + 2 * RIM];
  const upwards: Drawn = [Res, drawn, [-w / 2, -h / 2, w, h], FINE];
  if (DiaryRes === Res) return [upwards];
  // In texts it lies on its side, and is smaller.
  return [upwards, [DiaryRes, at(0, 0, 1, 90, drawn), [-h / 2, -w / 2, h, w], COARSE]];
}

const HEAD: Box = [-110, -160, 220, 260];
const portraits = (id: string): Drawn[] => [
  [`Icon_${id}`, face(id), HEAD, COARSE],
  // Beside what he is good at, and what he can't stand.
  [`Glad_${id}`, mooded(id, "laugh"), HEAD, SMALL],
  [`Worried_${id}`, mooded(id, "worry"), HEAD, SMALL],
  [`Peek_${id}`, peeking(id), PEEKING.box, PEEKING.how],
];

/** They all stand on the same line, so their empty borders stay. */
const reflections = (id: string): Drawn[] => [
  [`Proud_${id}`, proud(id), REFLECTION, { scale: 1.8, trim: false }],
  [`Caught_${id}`, caught(id), REFLECTION, { scale: 1.8, trim: false }],
];

const groups: Record<string, Drawn[]> = {
  ...Object.fromEntries(
    Array.from({ length: Math.ceil(ItemData.length / 12) }, (_, i) => {
      const rows = ItemData.slice(12 * i, 12 * i + 12);
      return [`things from ${rows[0].Name}`, rows.flatMap(thing)];
    }),
  ),
  faces: HeroData.flatMap(({ ID }) => portraits(ID)),
  reflections: HeroData.flatMap(({ ID }) => reflections(ID)),
  marks: Object.entries(icons).map(([name, picture]) => [name, picture, [0, 0, 80, 80], FINE]),
};

export const iconJobs = (): Job[] =>
  Object.entries(groups).map(([name, pictures]) => ({
    name: `icons: ${name}`,
    reads: ["tools/content/icons.ts"],
    make: async () => {
      const files: Record<string, Uint8Array> = {};
      for (const [file, ...drawn] of pictures) files[`CDN/Icon/${file}.png`] = await png(...drawn);
      return files;
    },
  }));

const png = async (...drawn: Parameters<typeof paint>) => encodeDrawing(await paint(...drawn));
