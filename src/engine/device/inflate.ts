/** Unpacks deflated bytes by a script of ours, for machines that have no way of their own. */
import { inflateSync } from "fflate";

/** `size` is that of the result: so it is made in one piece, with a byte more for what is longer than it should be. */
export const inflate = (bytes: Uint8Array, size: number): Uint8Array =>
  inflateSync(bytes, { out: new Uint8Array(size + 1) });
