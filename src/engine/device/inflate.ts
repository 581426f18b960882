/** Unpacks deflated bytes by a script of ours, for machines that have no way of their own. */
import { inflateRaw } from "pako";

/** `size` is that of the result: so it is made in one piece. */
export const inflate = (bytes: Uint8Array, size: number): Uint8Array =>
  inflateRaw(bytes, { chunkSize: size + 1 });
