/** Fixed-length bit set, stored in 32-bit words. Operations on two sets require equal lengths. */

/** Thrown for every invalid use of a BitSet. */
export class BitSetError extends Error {
  override name = "BitSetError";
  override toString() {
    return `{${this.name}: ${this.message}}`;
  }
}

/** Text formats of a bit set. The values 1 and 2 are reserved for two more. */
export enum BitSetFormat {
  OneZero = 0,
}
const PREFIXED_FORMAT = /^BitSet:01\((\d+)\):([01]+)$/;

const WORD_BITS = 32;
const ALL_BITS = 0xffffffff;

export class BitSet {
  buf: Uint32Array;
  len: number;

  /** Creates a set of the given length with all bits clear, or a copy of another set or of whole words. */
  constructor(from: number | BitSet | readonly number[] | Uint32Array | ArrayBuffer) {
    if (typeof from === "number") {
      BitSet.assertLen(from);
      this.buf = new Uint32Array(from / WORD_BITS);
    } else if (from instanceof BitSet) this.buf = from.buf.slice();
    else if (from instanceof ArrayBuffer) this.buf = new Uint32Array(from.slice(0));
    else if (from instanceof Uint32Array || Array.isArray(from)) this.buf = Uint32Array.from(from);
    else throw new BitSetError(`BitSet can't be made from ${typeof from}!`);
    this.len = this.buf.length * WORD_BITS;
    BitSet.assertLen(this.len);
  }

  length() {
    return this.len;
  }
  buffer() {
    return this.buf;
  }
  clone() {
    return new BitSet(this);
  }

  /** Bits beyond the new length are lost, new ones are clear. */
  resize(length: number) {
    BitSet.assertLen(length);
    const old = this.buf;
    this.buf = new Uint32Array(length / WORD_BITS);
    this.buf.set(old.subarray(0, this.buf.length));
    this.len = length;
    return this;
  }

  /** Sets all bits, one, or those from `i` to `j`, both included. */
  set(i?: number, j?: number) {
    if (i === undefined) this.buf.fill(ALL_BITS);
    else this.each(i, j ?? i, (word, bit) => word | bit);
    return this;
  }
  unset(i?: number, j?: number) {
    if (i === undefined) this.buf.fill(0);
    else this.each(i, j ?? i, (word, bit) => word & ~bit);
    return this;
  }
  /** Whether a bit is set; without a number, whether any is. */
  isset(i?: number) {
    if (i === undefined) return this.buf.some((word) => word !== 0);
    this.assertIDX(i);
    return (this.buf[i >>> 5] & (1 << (i & 31))) !== 0;
  }

  and(other: BitSet) {
    return this.combine(other, (a, b) => a & b);
  }
  or(other: BitSet) {
    return this.combine(other, (a, b) => a | b);
  }
  xor(other: BitSet) {
    return this.combine(other, (a, b) => a ^ b);
  }
  not() {
    return this.combine(this, (a) => ~a);
  }
  nand(other: BitSet) {
    return this.and(other).not();
  }
  nor(other: BitSet) {
    return this.or(other).not();
  }

  equals(other: BitSet) {
    this.assertEQ(other);
    return this.buf.every((word, i) => word === other.buf[i]);
  }

  /** A new set with the bits `from` to `to`, both included; their number must be a multiple of 32. */
  slice(from: number, to = this.len - 1) {
    this.assertIDX(from);
    this.assertIDX(to);
    const part = new BitSet(to - from + 1);
    for (let i = 0; i < part.len; i++) if (this.isset(from + i)) part.set(i);
    return part;
  }

  /**
   * Writes one digit per bit, the highest bit first. If `format` is given, the text begins with its name and the
   * length.
   */
  static toOneZero(bits: BitSet, format?: BitSetFormat) {
    if (format !== undefined && format !== BitSetFormat.OneZero) return null;
    const digits = Array.from({ length: bits.len }, (_, i) => (bits.isset(bits.len - 1 - i) ? "1" : "0"));
    return (format === undefined ? "" : `BitSet:01(${bits.len}):`) + digits.join("");
  }

  static parseOneZero(text: string) {
    const [, count, digits] = PREFIXED_FORMAT.exec(text) ?? ["", text.length, text];
    if (/[^01]/.test(digits)) throw new BitSetError(`No bits can be read from "${text}"!`);
    if (Number(count) !== digits.length)
      throw new BitSetError("Parse OneZero format (prefixed) failed - length mismatch!");
    const bits = new BitSet(digits.length);
    for (let i = 0; i < bits.len; i++) if (digits[bits.len - 1 - i] === "1") bits.set(i);
    return bits;
  }

  private each(i: number, j: number, change: (word: number, bit: number) => number) {
    this.assertIDX(i);
    this.assertIDX(j);
    for (let at = i; at <= j; at++) this.buf[at >>> 5] = change(this.buf[at >>> 5], 1 << (at & 31));
  }

  private combine({ buf, len }: BitSet, change: (a: number, b: number) => number) {
    this.assertEQ({ len });
    for (let i = 0; i < buf.length; i++) this.buf[i] = change(this.buf[i], buf[i]);
    return this;
  }

  private static assertLen(length: number) {
    if (length === undefined) throw new BitSetError("BitSet needs a length!");
    if (!(length > 0)) throw new BitSetError("Length of BitSet has to be greater than zero!");
    if (!Number.isInteger(length)) throw new BitSetError("Length of BitSet has to be an integer value!");
    if (length % WORD_BITS) throw new BitSetError("Length of BitSet have to be the multiply of 32 bit!");
  }
  private assertIDX(i: number) {
    if (!Number.isInteger(i)) throw new BitSetError("Index has to be an integer value!");
    if (i < 0) throw new BitSetError("Index out of range: index has to be greater than 0!");
    if (i >= this.len) throw new BitSetError(`Index out of range: index has to be less than ${this.len}!`);
  }
  private assertEQ({ len }: { len: number }) {
    if (this.len !== len) throw new BitSetError("Both BitSets have to have the same length!");
  }
}
