/** Masks that tell which components an entity has, or a group wants: one bit a component number. */
import { BitSet } from "./BitSet";

export class ComponentMask {
  static readonly ComponentCount = 96;
  /** Of no component; nobody writes to it. */
  static readonly emptyBitSet = new BitSet(ComponentMask.ComponentCount);
  private static readonly tempBitSet = new BitSet(ComponentMask.ComponentCount);

  /** Whether every bit of `a` is set in `b` too. */
  static Contains(a: BitSet, b: BitSet) {
    for (let i = 0; i < a.buf.length; i++) if (a.buf[i] & ~b.buf[i]) return false;
    return true;
  }

  /** A copy that makes nothing new: it is good until the next call. */
  static CopyToTemp(mask: BitSet) {
    ComponentMask.tempBitSet.buf.set(mask.buf);
    return ComponentMask.tempBitSet;
  }
}
