/** Random number generator with a seed: the same seed gives the same numbers on every device and in every version. */
export class SeededRandom {
  m_w = 0;
  m_z = 987654321;
  mask = 0xffffffff;

  /** Restarts the generator with a seed, which must be a whole number. */
  SetSeed(seed: number) {
    this.m_w = seed;
    this.m_z = 987654321;
    this.mask = 0xffffffff;
  }

  /**
   * Next random number in [0, 1). Two multiply-with-carry generators by G. Marsaglia, in signed 32 bits. The arithmetic
   * after them loses a few bits, but must stay as it is: the daily challenge of all players depends on the exact
   * values.
   */
  Random() {
    this.m_z = (36969 * (this.m_z & 0xffff) + (this.m_z >> 16)) & this.mask;
    this.m_w = (18000 * (this.m_w & 0xffff) + (this.m_w >> 16)) & this.mask;
    const value = (((this.m_z << 16) + this.m_w) & this.mask) / 4294967296;
    const tenfold = ((value * 1000000 + 0.5 * 1000000) / 1000000) * 10;
    return tenfold - Math.floor(tenfold);
  }
}
