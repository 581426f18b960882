/** One call of an effect. A running game keeps it until the effect is done, and saves it in this form. */
export class FunCallRecord {
  callUuid = 0;
  funName = "";
  /** A survivor, an item, the whole group, or nobody. */
  target = "";
  /** What stands between the brackets. */
  funStr = "";
  extraIndex = -1;
  /** Where an effect keeps what it must know from day to day. */
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = "";
  t1 = 0;
  t2 = 0;
  t3 = 0;
  /** It is done, and leaves the list at the day's end. */
  isOK = false;
  /** Of the event whose text made the call. */
  eventuuId = 0;

  static of(funName: string, funStr: string, more: Partial<FunCallRecord> = {}) {
    return Object.assign(new FunCallRecord(), { funName, funStr }, more);
  }
}
