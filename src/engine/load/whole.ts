/** Tells the game's files from what some networks give in their place: a page of their own, half of the file, or nothing. */
import { NoAnswer } from "../device/answers";
import { pictureSize } from "../device/pictureSize";
import { kindOf } from "./kinds";

const signs = (bytes: Uint8Array) => String.fromCharCode(...bytes);

/** What a file that begins like this ends with. */
const ends: Partial<Record<string, string>> = { "{": "}", "[": "]" };
/** Of a zip: 22 bytes, the first of which are these. */
const ZIP_END = "PK\x05\x06";

/** Gives the file back. Throws for all else, as if nothing had come: who asks again later may get it. */
export function whole(url: string, file: Uint8Array) {
  if (isWhole(url, file)) return file;
  throw new NoAnswer(`${url} hasn't come: something else came in its place`);
}

/** By how such files begin and end alone: some are read when there is time for it. */
function isWhole(url: string, file: Uint8Array) {
  const start = signs(file.subarray(0, 4));
  if (start === "" || start.startsWith("<")) return false;
  const end = signs(file.subarray(-22));
  switch (kindOf(url)) {
    case "json":
      return end.trimEnd().endsWith(ends[start[0]] ?? "");
    case "zip":
      return end.startsWith(ZIP_END);
    case "picture":
      return pictureSize(file) !== null;
    case "font":
      return start !== "wOF2" || new DataView(file.buffer, file.byteOffset).getUint32(8) === file.length;
    default:
      return true;
  }
}
