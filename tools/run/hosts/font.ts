/** Fonts for mini-game hosts: they read TrueType alone, and know a font by the name that stands in its file. */
import { basename } from "node:path";
import { convert } from "fontverter";

interface Table {
  tag: string;
  data: Buffer;
}

/** "res/Title.woff2" is the font that the game calls "Title". */
export async function trueType(path: string, data: Buffer) {
  const font = await convert(data, "sfnt");
  return rename(Buffer.from(font), basename(path, ".woff2")); // copied, since the converter's next font overwrites it
}

function rename(font: Buffer, name: string) {
  const tables: Table[] = Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
    const at = 12 + i * 16;
    const start = font.readUInt32BE(at + 8);
    const tag = font.toString("latin1", at, at + 4);
    return {
      tag,
      data: tag === "name" ? names(name) : font.subarray(start, start + font.readUInt32BE(at + 12)),
    };
  });
  const head = Buffer.alloc(12 + tables.length * 16);
  font.copy(head, 0, 0, 12);
  let start = head.length;
  const contents = tables.map(({ tag, data }, i) => {
    const padded = Buffer.concat([data], Math.ceil(data.length / 4) * 4);
    if (tag === "head") padded.writeUInt32BE(0, 8); // the sum of the whole file, see below
    const at = 12 + i * 16;
    head.write(tag, at, "latin1");
    head.writeUInt32BE(sum(padded), at + 4);
    head.writeUInt32BE(start, at + 8);
    head.writeUInt32BE(data.length, at + 12);
    start += padded.length;
    return padded;
  });
  const whole = Buffer.concat([head, ...contents]);
  const place = head.readUInt32BE(12 + tables.findIndex(({ tag }) => tag === "head") * 16 + 8);
  whole.writeUInt32BE((0xb1b0afba - sum(whole)) >>> 0, place + 8);
  return whole;
}

function sum(data: Buffer) {
  let total = 0;
  for (let at = 0; at < data.length; at += 4) total = (total + data.readUInt32BE(at)) >>> 0;
  return total;
}

/** The table of names: family, cut, full name and PostScript name, for Windows in English, as all readers know it. */
function names(name: string) {
  const texts: [id: number, text: string][] = [
    [1, name],
    [2, "Regular"],
    [4, name],
    [6, name],
  ];
  const head = Buffer.alloc(6 + texts.length * 12);
  head.writeUInt16BE(texts.length, 2);
  head.writeUInt16BE(head.length, 4);
  let start = 0;
  const written = texts.map(([id, text], i) => {
    const data = Buffer.from(text, "utf16le").swap16();
    const record = [3, 1, 0x409, id, data.length, start];
    for (const [at, value] of record.entries()) head.writeUInt16BE(value, 6 + i * 12 + at * 2);
    start += data.length;
    return data;
  });
  return Buffer.concat([head, ...written]);
}
