/** MD5 of texts. */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { MathTools } from "../maths/MathTools";

export class Md5 {
  /**
   * 32 lowercase digits. Only the lower half of each character counts, so some Chinese texts have the same digest as
   * others: give their bytes where that matters.
   */
  static Hex(text: string) {
    return Md5.OfBytes(MathTools.StrToUint8Array(text));
  }
  static OfBytes(bytes: Uint8Array) {
    return bytesToHex(md5(bytes));
  }
}
