/** Reads zip files, with stored and deflated entries, as our build writes them. */
import type { Device } from "../device/Device";
import { inflate } from "../device/inflate";

const END_SIGNATURE = 0x06054b50;
const ENTRY_SIGNATURE = 0x02014b50;

interface Entry {
  name: string;
  content: Uint8Array;
  isDeflated: boolean;
  /** Unpacked size in bytes. */
  size: number;
}

/** Returns the content of each file by its name. Throws when the zip is truncated or broken. */
export const unzip = (zip: Uint8Array) =>
  Object.fromEntries(entriesOf(zip).map((entry) => [entry.name, withCheckedSize(entry, inflated(entry))]));

/** Like `unzip`, but with the device's own inflate, which is faster. */
export async function unzipWith(inflate: Device["inflate"], zip: Uint8Array) {
  const files = entriesOf(zip).map(async (entry) => {
    const { name, content, isDeflated, size } = entry;
    return [name, withCheckedSize(entry, isDeflated ? await inflate(content, size) : content)] as const;
  });
  return Object.fromEntries(await Promise.all(files));
}

/** Reads the zip's directory, which stands at its end. */
function entriesOf(zip: Uint8Array) {
  const view = new DataView(zip.buffer, zip.byteOffset, zip.byteLength);
  const uint16 = (at: number) => view.getUint16(at, true);
  const uint32 = (at: number) => view.getUint32(at, true);

  let end = zip.length - 22;
  while (end >= 0 && uint32(end) !== END_SIGNATURE) end--;
  if (end < 0) throw new Error("its end is missing");

  const entries: Entry[] = [];
  let at = uint32(end + 16);
  for (let remaining = uint16(end + 10); remaining > 0; remaining--) {
    if (uint32(at) !== ENTRY_SIGNATURE) throw new Error("its list of files is broken");
    const [packedSize, size, nameLength] = [uint32(at + 20), uint32(at + 24), uint16(at + 28)];
    const name = new TextDecoder().decode(zip.subarray(at + 46, at + 46 + nameLength));
    const head = uint32(at + 42);
    const start = head + 30 + uint16(head + 26) + uint16(head + 28);
    entries.push({
      name,
      content: zip.subarray(start, start + packedSize),
      isDeflated: uint16(at + 10) !== 0,
      size,
    });
    at += 46 + nameLength + uint16(at + 30) + uint16(at + 32);
  }
  return entries;
}

const inflated = ({ content, isDeflated, size }: Entry) => (isDeflated ? inflate(content, size) : content);

function withCheckedSize({ name, size }: Entry, content: Uint8Array) {
  if (content.length !== size) throw new Error(`${name} in it is cut`);
  return content;
}
