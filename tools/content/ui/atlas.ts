/** Puts painted pictures onto atlas pages. */
import sharp from "sharp";
import type { PictureFile } from "../../../src/toolkit/format";
import { remember } from "../cache";
import { digest } from "../files";
import type { Painted } from "../paint";
import { pack, type Size } from "./pack";
import type { Package } from "./packages";

const LARGEST = 2048;
/** Each picture's outermost dots are there twice, so that smooth drawing never mixes in a neighbour's. */
const GAP = 1;

export interface Atlas {
  pages: Uint8Array[];
  /** By the picture's key. */
  places: Map<string, Pick<PictureFile, "page" | "frame">>;
}

export async function atlas(pictures: Painted[], format: Package["format"]): Promise<Atlas> {
  const unlike = [...new Map(pictures.map((picture) => [picture.key, picture])).values()];
  const sizes = unlike.map(({ width, height }): [number, number] => [width + 2 * GAP, height + 2 * GAP]);
  const packed = pack(sizes, LARGEST);
  const sheets = packed.pages.map(([width, height]) => Buffer.alloc(width * height * 4));
  const places: Atlas["places"] = new Map();
  for (const [i, picture] of unlike.entries()) {
    const { page, x, y } = packed.places[i];
    copy(picture, sheets[page], packed.pages[page][0], x, y);
    places.set(picture.key, { page, frame: [x + GAP, y + GAP, picture.width, picture.height] });
  }
  return {
    pages: await Promise.all(sheets.map((sheet, i) => encode(sheet, packed.pages[i], format))),
    places,
  };
}

function copy(
  { pixels, width, height }: Painted,
  sheet: Buffer,
  sheetWidth: number,
  left: number,
  top: number,
) {
  for (let row = 0; row < height + 2 * GAP; row++) {
    const from = Math.min(Math.max(row - GAP, 0), height - 1) * width * 4;
    const to = ((top + row) * sheetWidth + left) * 4;
    pixels.copy(sheet, to, from, from + 4);
    pixels.copy(sheet, to + 4 * GAP, from, from + width * 4);
    pixels.copy(sheet, to + 4 * (GAP + width), from + (width - 1) * 4, from + width * 4);
  }
}

/** Neither way changes a picture so that one would see it. */
const encode = (sheet: Buffer, [width, height]: Size, format: Package["format"]) =>
  remember(digest("page", sheet, `${width}`, format), () => {
    const page = sharp(sheet, { raw: { width, height, channels: 4 } });
    return format === "png"
      ? page.png({ palette: true, quality: 100, effort: 7 }).toBuffer()
      : page.webp({ nearLossless: true, quality: 40 }).toBuffer();
  });
