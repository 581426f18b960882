/** Base64 encoding and decoding, since not every host provides functions for it. */
const letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

export function toBase64(bytes: Uint8Array) {
  let text = "";
  for (let i = 0; i < bytes.length; i += 3) {
    const bits = (bytes[i] << 16) | (bytes[i + 1] << 8) | bytes[i + 2]; // bytes beyond the end count as 0
    for (const shift of [18, 12, 6, 0]) text += letters[(bits >> shift) & 63];
  }
  const missing = (3 - (bytes.length % 3)) % 3;
  return text.slice(0, text.length - missing) + "=".repeat(missing);
}

/** Decodes Base64. Line breaks and the padding at the end are ignored. */
export function fromBase64(text: string) {
  const digits = text.replace(/[\s=]/g, "");
  const bytes = new Uint8Array(Math.floor((digits.length * 3) / 4));
  let bits = 0;
  let length = 0;
  for (let i = 0; i < digits.length; i++) {
    const value = letters.indexOf(digits[i]);
    if (value < 0) throw new Error("This is no Base64 text");
    bits = ((bits << 6) | value) & 0xffffff;
    if (i % 4) bytes[length++] = bits >> (6 - (i % 4) * 2);
  }
  return bytes;
}
