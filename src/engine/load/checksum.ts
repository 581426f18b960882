/** Tells what a file holds from all else that it may have held: CRC-32, in eight hexadecimal digits. */
const shares = Uint32Array.from({ length: 256 }, (_, share) => {
  for (let bit = 0; bit < 8; bit++) share = (share >>> 1) ^ (share & 1 ? 0xedb88320 : 0);
  return share;
});

export function checksum(bytes: Uint8Array) {
  let sum = -1;
  // Counted, for megabytes pass through: "of" takes three times as long.
  for (let i = 0; i < bytes.length; i++) sum = shares[(sum ^ bytes[i]) & 0xff] ^ (sum >>> 8);
  return (~sum >>> 0).toString(16).padStart(8, "0");
}
