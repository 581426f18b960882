/** MD5 of texts. */
import { md5 } from "@noble/hashes/legacy.js";
import { bytesToHex } from "@noble/hashes/utils.js";
import { MathTools } from "../maths/MathTools";

export class Md5 {
  /**
   * 32 lowercase digits. Only the lower half of each character counts, so some Chinese texts have the same digest as
   * others: take a `Digest` where that matters.
   */
  static Hex(text: string) {
    return bytesToHex(md5(MathTools.StrToUint8Array(text)));
  }
}

/** Of many texts, whose every letter counts. */
export class Digest {
  private readonly sum = md5.create();

  add(text: string) {
    this.sum.update(new TextEncoder().encode(text));
  }
  /** At the end. */
  get hex() {
    return bytesToHex(this.sum.clone().digest());
  }
}
