/** Bit masks of components, one bit per component id: those that an entity has, or that a group requires. */
import { BitSet } from "./BitSet";

export class ComponentMask {
  static readonly ComponentCount = 96;
  /** Mask without components; read-only. */
  static readonly emptyBitSet = new BitSet(ComponentMask.ComponentCount);
  private static readonly tempBitSet = new BitSet(ComponentMask.ComponentCount);

  /** Whether every bit of `a` is set in `b` too. */
  static Contains(a: BitSet, b: BitSet) {
    for (let i = 0; i < a.buf.length; i++) if (a.buf[i] & ~b.buf[i]) return false;
    return true;
  }

  /** Copies a mask into a shared buffer, without allocating. The copy is valid until the next call. */
  static CopyToTemp(mask: BitSet) {
    ComponentMask.tempBitSet.buf.set(mask.buf);
    return ComponentMask.tempBitSet;
  }
}
