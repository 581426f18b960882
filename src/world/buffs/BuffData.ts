/** One buff that an entity has. What it does stands in the class of its name. */
export class BuffData {
  uuid = 0;
  buffName = "";
  /** Seconds; -1 lasts until it is cleared. */
  buffKeepTime = 0;
  /** The entity that it comes from; -1 for none. */
  sourceId = -1;
  // What is given when it is added.
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = "";
  // What its class may remember.
  t1 = 0;
  t2 = 0;
  t3 = 0;
  buffIdList: number[] = [];
  buffEffectId = -1;
  /** Its time is up: this is its last step. */
  expired = false;
}
