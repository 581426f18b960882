/** State of one buff of an entity. What the buff does stands in the class registered for its name in `BuffCenter`. */
export class BuffData {
  uuid = 0;
  buffName = "";
  /** Seconds that are left; -1 for a buff that lasts until it is cleared. */
  buffKeepTime = 0;
  /** Id of the entity that caused the buff; -1 for none. */
  sourceId = -1;
  // Arguments, given when the buff is added.
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = "";
  // Free for the buff's class to keep values in.
  t1 = 0;
  t2 = 0;
  t3 = 0;
  buffIdList: number[] = [];
  buffEffectId = -1;
  /** The time is up: this is the buff's last step. */
  expired = false;
}
