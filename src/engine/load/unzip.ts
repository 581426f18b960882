/** Reads the files of a zip: stored and deflated ones, as our build writes them. */
import { inflateRaw } from "pako";

const END = 0x06054b50;
const ENTRY = 0x02014b50;

/** Throws when the zip is cut or broken. */
export function unzip(zip: Uint8Array): Record<string, Uint8Array> {
  const view = new DataView(zip.buffer, zip.byteOffset, zip.byteLength);
  const short = (at: number) => view.getUint16(at, true);
  const long = (at: number) => view.getUint32(at, true);

  let end = zip.length - 22;
  while (end >= 0 && long(end) !== END) end--;
  if (end < 0) throw new Error("its end is missing");

  const files: Record<string, Uint8Array> = {};
  let at = long(end + 16);
  for (let left = short(end + 10); left > 0; left--) {
    if (long(at) !== ENTRY) throw new Error("its list of files is broken");
    const [packed, size, nameLength] = [long(at + 20), long(at + 24), short(at + 28)];
    const name = new TextDecoder().decode(zip.subarray(at + 46, at + 46 + nameLength));
    const head = long(at + 42);
    const start = head + 30 + short(head + 26) + short(head + 28);
    const content = zip.subarray(start, start + packed);
    files[name] = short(at + 10) === 0 ? content : inflateRaw(content, { chunkSize: size + 1 }); // in one piece
    if (files[name].length !== size) throw new Error(`${name} in it is cut`);
    at += 46 + nameLength + short(at + 30) + short(at + 32);
  }
  return files;
}
