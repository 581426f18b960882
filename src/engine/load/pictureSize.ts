/** Reads the size of a picture from its file's header, without decoding it. Null if it is no picture, or a truncated WebP. */
export function pictureSize(bytes: Uint8Array): { width: number; height: number } | null {
  const data = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const name = (at: number) => String.fromCharCode(...bytes.subarray(at, at + 4));
  if (name(0) === "\x89PNG") return { width: data.getUint32(16), height: data.getUint32(20) };
  if (name(0) === "RIFF" && name(8) === "WEBP")
    return data.getUint32(4, true) + 8 > bytes.length ? null : webpSize(name(12), data);
  if (bytes[0] === 0xff && bytes[1] === 0xd8) return jpegSize(data);
  return null;
}

function webpSize(form: string, data: DataView) {
  if (form === "VP8 ")
    return { width: data.getUint16(26, true) & 0x3fff, height: data.getUint16(28, true) & 0x3fff };
  if (form === "VP8L") {
    const bits = data.getUint32(21, true); // 14 for the width less one, 14 for the height less one
    return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 };
  }
  const uint24 = (at: number) => data.getUint16(at, true) + (data.getUint8(at + 2) << 16) + 1;
  return { width: uint24(24), height: uint24(27) };
}

/** Reads a JPEG's size from its frame header, which comes after any number of other segments. */
function jpegSize(data: DataView) {
  for (let at = 2; at + 9 < data.byteLength; at += 2 + data.getUint16(at + 2)) {
    const marker = data.getUint8(at + 1);
    const isFrame = marker >= 0xc0 && marker <= 0xcf && ![0xc4, 0xc8, 0xcc].includes(marker);
    if (isFrame) return { width: data.getUint16(at + 7), height: data.getUint16(at + 5) };
  }
  return null;
}
