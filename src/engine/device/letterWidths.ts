/** Reads from a WOFF2 font how wide its letters are, for measuring without a display. */
import { brotliDecompressSync } from "node:zlib";

/** The tables needed, by their numbers in a WOFF2 directory. */
const wanted = ["cmap", "head", "hhea", "hmtx"] as const;
type TableName = (typeof wanted)[number];
const OTHER_TAG = 63;
/** Shapes and their places are packed unless their version is 3, all other tables only when they have one. */
const shapes = [10, 11];

interface Table {
  bytes: Buffer;
  isPacked: boolean;
}

function tablesOf(font: Buffer) {
  if (font.toString("latin1", 0, 4) !== "wOF2") throw new Error("This is no WOFF2 font");
  let at = 48;
  const number = () => {
    let value = 0;
    for (let byte = 128; byte & 128; ) {
      byte = font[at++];
      value = value * 128 + (byte & 127);
    }
    return value;
  };
  const list = Array.from({ length: font.readUInt16BE(12) }, () => {
    const flags = font[at++];
    const [tag, version] = [flags & 63, flags >> 6];
    if (tag === OTHER_TAG) at += 4;
    const length = number();
    const isPacked = shapes.includes(tag) ? version !== 3 : version !== 0;
    return { tag, isPacked, length: isPacked ? number() : length };
  });
  const all = brotliDecompressSync(font.subarray(at, at + font.readUInt32BE(20)));
  const found: Partial<Record<TableName, Table>> = {};
  let start = 0;
  for (const { tag, isPacked, length } of list) {
    if (wanted[tag]) found[wanted[tag]] = { bytes: all.subarray(start, start + length), isPacked };
    start += length;
  }
  return found as Record<TableName, Table>;
}

/** The number of each letter's shape. */
function* shapesOf(cmap: Buffer): Generator<[letter: number, shape: number]> {
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const at = cmap.readUInt32BE(8 + i * 8);
    if (cmap.readUInt16BE(at) !== 4) continue; // the one for letters up to U+FFFF
    const size = cmap.readUInt16BE(at + 6);
    for (let range = 0; range < size; range += 2) {
      const column = (number: number) => at + 14 + number * size + (number > 0 ? 2 : 0) + range;
      const [last, first] = [cmap.readUInt16BE(column(0)), cmap.readUInt16BE(column(1))];
      const [shift, offset] = [cmap.readUInt16BE(column(2)), cmap.readUInt16BE(column(3))];
      for (let letter = first; letter <= last && letter < 0xffff; letter++) {
        const listed = offset && cmap.readUInt16BE(column(3) + offset + (letter - first) * 2);
        const shape = offset ? listed && listed + shift : letter + shift;
        if (shape & 0xffff) yield [letter, shape & 0xffff];
      }
    }
    return;
  }
}

/** By a letter's code, in shares of the font's height. */
export function letterWidths(font: Buffer) {
  const { cmap, head, hhea, hmtx } = tablesOf(font);
  const unit = head.bytes.readUInt16BE(18);
  const last = hhea.bytes.readUInt16BE(34) - 1; // all shapes after it are as wide
  const widthOf = (shape: number) => {
    const index = Math.min(shape, last);
    return hmtx.bytes.readUInt16BE(hmtx.isPacked ? 1 + index * 2 : index * 4) / unit;
  };
  return new Map([...shapesOf(cmap.bytes)].map(([letter, shape]) => [letter, widthOf(shape)]));
}
