/** One call of an effect. The run keeps it until the effect is finished, and saves it in this form. */
export class FunCallRecord {
  callUuid = 0;
  funName = "";
  /** Id of a survivor or item, the word for the whole group, or "". */
  target = "";
  /** The argument: the text between the brackets. */
  funStr = "";
  extraIndex = -1;
  /** Values that an effect keeps from day to day. */
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = "";
  t1 = 0;
  t2 = 0;
  t3 = 0;
  /** The effect is finished; the call is removed at the day's end. */
  isOK = false;
  /** `uuid` of the event whose text contains the call. */
  eventuuId = 0;

  static of(funName: string, funStr: string, more: Partial<FunCallRecord> = {}) {
    return Object.assign(new FunCallRecord(), { funName, funStr }, more);
  }
}
