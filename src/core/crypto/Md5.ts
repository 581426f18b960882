/** MD5 of texts. */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { MathTools } from "../maths/MathTools";

export class Md5 {
  /**
   * 32 lowercase digits. Only the lower half of each character counts, so some Chinese texts have the same digest as
   * others.
   */
  static Hex(text: string) {
    return bytesToHex(md5(MathTools.StrToUint8Array(text)));
  }
}
