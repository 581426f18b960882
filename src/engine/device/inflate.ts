/** Unpacks deflated bytes in JavaScript, for devices without a native function for it. */
import { inflateSync } from "fflate";

/** `size` is the unpacked size. One byte more is allocated, so that a result that is too long can be recognised by its length. */
export const inflate = (bytes: Uint8Array, size: number): Uint8Array =>
  inflateSync(bytes, { out: new Uint8Array(size + 1) });
