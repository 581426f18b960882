/** Converts fonts for mini-game hosts, which read only TrueType, and know a font by the family name inside its file. */
import { basename } from "node:path";
import { convert } from "fontverter";

interface Table {
  tag: string;
  data: Buffer;
}

/** The game knows a font by the name of its file: "Title" for "res/Title.woff2". */
export async function trueType(path: string, data: Buffer) {
  const font = await convert(data, "sfnt");
  return renameFont(Buffer.from(font), basename(path, ".woff2")); // copied, since the converter's next call overwrites it
}

function renameFont(font: Buffer, name: string) {
  const tables: Table[] = Array.from({ length: font.readUInt16BE(4) }, (_, i) => {
    const at = 12 + i * 16;
    const start = font.readUInt32BE(at + 8);
    const tag = font.toString("latin1", at, at + 4);
    return {
      tag,
      data: tag === "name" ? nameTable(name) : font.subarray(start, start + font.readUInt32BE(at + 12)),
    };
  });
  const head = Buffer.alloc(12 + tables.length * 16);
  font.copy(head, 0, 0, 12);
  let start = head.length;
  const contents = tables.map(({ tag, data }, i) => {
    const padded = Buffer.concat([data], Math.ceil(data.length / 4) * 4);
    // The checksum of the whole file must be 0 while it is computed, below.
    if (tag === "head") padded.writeUInt32BE(0, 8);
    const at = 12 + i * 16;
    head.write(tag, at, "latin1");
    head.writeUInt32BE(checksum(padded), at + 4);
    head.writeUInt32BE(start, at + 8);
    head.writeUInt32BE(data.length, at + 12);
    start += padded.length;
    return padded;
  });
  const whole = Buffer.concat([head, ...contents]);
  const headTable = head.readUInt32BE(12 + tables.findIndex(({ tag }) => tag === "head") * 16 + 8);
  whole.writeUInt32BE((0xb1b0afba - checksum(whole)) >>> 0, headTable + 8);
  return whole;
}

function checksum(data: Buffer) {
  let total = 0;
  for (let at = 0; at < data.length; at += 4) total = (total + data.readUInt32BE(at)) >>> 0;
  return total;
}

/** The "name" table: family, style, full name and PostScript name. Every reader knows the entries for Windows in English. */
function nameTable(name: string) {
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
