/** MD5 digests of texts. */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { MathTools } from "../maths/MathTools";

export class Md5 {
  /**
   * Digest as 32 lowercase hexadecimal digits. Only the lower byte of each character counts, so different Chinese texts
   * may have the same digest.
   */
  static Hex(text: string) {
    return bytesToHex(md5(MathTools.StrToUint8Array(text)));
  }
}
