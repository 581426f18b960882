/** Reads the widths of letters from a WOFF2 font file, for measuring texts without a display. */
import { brotliDecompressSync } from "node:zlib";

/** The tables that are needed; their indexes are the tags that they have in a WOFF2 directory. */
const neededTables = ["cmap", "head", "hhea", "hmtx"] as const;
type TableName = (typeof neededTables)[number];
/** With this tag a directory entry has the table's name in four more bytes. */
const OTHER_TAG = 63;
/** Tags of the tables `glyf` and `loca`. These are transformed unless their version is 3, all others only if it isn't 0. */
const glyphTags = [10, 11];

interface Table {
  bytes: Buffer;
  /** Whether the table is in WOFF2's own, smaller format. */
  isTransformed: boolean;
}

function tablesOf(font: Buffer) {
  if (font.toString("latin1", 0, 4) !== "wOF2") throw new Error("This is no WOFF2 font");
  let at = 48;
  const readVarint = () => {
    let value = 0;
    for (let byte = 128; byte & 128; ) {
      byte = font[at++];
      value = value * 128 + (byte & 127);
    }
    return value;
  };
  const directory = Array.from({ length: font.readUInt16BE(12) }, () => {
    const flags = font[at++];
    const [tag, version] = [flags & 63, flags >> 6];
    if (tag === OTHER_TAG) at += 4;
    const length = readVarint();
    const isTransformed = glyphTags.includes(tag) ? version !== 3 : version !== 0;
    return { tag, isTransformed, length: isTransformed ? readVarint() : length };
  });
  const data = brotliDecompressSync(font.subarray(at, at + font.readUInt32BE(20)));
  const found: Partial<Record<TableName, Table>> = {};
  let start = 0;
  for (const { tag, isTransformed, length } of directory) {
    if (neededTables[tag])
      found[neededTables[tag]] = { bytes: data.subarray(start, start + length), isTransformed };
    start += length;
  }
  return found as Record<TableName, Table>;
}

/** The glyph's index for each letter code. */
function* glyphsOf(cmap: Buffer): Generator<[letter: number, glyph: number]> {
  for (let i = 0; i < cmap.readUInt16BE(2); i++) {
    const at = cmap.readUInt32BE(8 + i * 8);
    if (cmap.readUInt16BE(at) !== 4) continue; // format 4 is the one for letters up to U+FFFF
    const size = cmap.readUInt16BE(at + 6);
    for (let range = 0; range < size; range += 2) {
      const column = (number: number) => at + 14 + number * size + (number > 0 ? 2 : 0) + range;
      const [last, first] = [cmap.readUInt16BE(column(0)), cmap.readUInt16BE(column(1))];
      const [shift, offset] = [cmap.readUInt16BE(column(2)), cmap.readUInt16BE(column(3))];
      for (let letter = first; letter <= last && letter < 0xffff; letter++) {
        const listed = offset && cmap.readUInt16BE(column(3) + offset + (letter - first) * 2);
        const glyph = offset ? listed && listed + shift : letter + shift;
        if (glyph & 0xffff) yield [letter, glyph & 0xffff];
      }
    }
    return;
  }
}

/** Widths by letter code, in shares of the font's height. */
export function letterWidths(font: Buffer) {
  const { cmap, head, hhea, hmtx } = tablesOf(font);
  const unitsPerEm = head.bytes.readUInt16BE(18);
  const lastWidth = hhea.bytes.readUInt16BE(34) - 1; // all further glyphs are as wide as this one
  const widthOf = (glyph: number) => {
    const index = Math.min(glyph, lastWidth);
    return hmtx.bytes.readUInt16BE(hmtx.isTransformed ? 1 + index * 2 : index * 4) / unitsPerEm;
  };
  return new Map([...glyphsOf(cmap.bytes)].map(([letter, glyph]) => [letter, widthOf(glyph)]));
}
