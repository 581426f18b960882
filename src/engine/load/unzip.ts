/** Reads the files of a zip: stored and deflated ones, as our build writes them. */
import type { Device } from "../device/Device";
import { inflate } from "../device/inflate";

const END = 0x06054b50;
const ENTRY = 0x02014b50;

interface Entry {
  name: string;
  content: Uint8Array;
  isPacked: boolean;
  /** When it is unpacked. */
  size: number;
}

/** Throws when the zip is cut or broken. */
export const unzip = (zip: Uint8Array) =>
  Object.fromEntries(entriesOf(zip).map((entry) => [entry.name, whole(entry, unpacked(entry))]));

/** The same in the way that the device has for it, which is faster than a script of ours. */
export async function unzipWith(inflate: Device["inflate"], zip: Uint8Array) {
  const files = entriesOf(zip).map(async (entry) => {
    const { name, content, isPacked, size } = entry;
    return [name, whole(entry, isPacked ? await inflate(content, size) : content)] as const;
  });
  return Object.fromEntries(await Promise.all(files));
}

function entriesOf(zip: Uint8Array) {
  const view = new DataView(zip.buffer, zip.byteOffset, zip.byteLength);
  const short = (at: number) => view.getUint16(at, true);
  const long = (at: number) => view.getUint32(at, true);

  let end = zip.length - 22;
  while (end >= 0 && long(end) !== END) end--;
  if (end < 0) throw new Error("its end is missing");

  const entries: Entry[] = [];
  let at = long(end + 16);
  for (let left = short(end + 10); left > 0; left--) {
    if (long(at) !== ENTRY) throw new Error("its list of files is broken");
    const [packed, size, nameLength] = [long(at + 20), long(at + 24), short(at + 28)];
    const name = new TextDecoder().decode(zip.subarray(at + 46, at + 46 + nameLength));
    const head = long(at + 42);
    const start = head + 30 + short(head + 26) + short(head + 28);
    entries.push({
      name,
      content: zip.subarray(start, start + packed),
      isPacked: short(at + 10) !== 0,
      size,
    });
    at += 46 + nameLength + short(at + 30) + short(at + 32);
  }
  return entries;
}

const unpacked = ({ content, isPacked, size }: Entry) => (isPacked ? inflate(content, size) : content);

function whole({ name, size }: Entry, content: Uint8Array) {
  if (content.length !== size) throw new Error(`${name} in it is cut`);
  return content;
}
