/** One skill that an entity has. Its numbers come from the table, and what it does stands in the class of its function. */
export class SkillData {
  skillFunName = "";
  /** In the table. */
  skillId = "";
  /** Seconds of the use that goes on; -1 has no end. */
  skillKeepTime = -1;
  /** It is in use. */
  isSklling = false;
  /** Seconds until it can be used again, and how many a use costs. */
  cdTime = 0;
  cdMaxTime = 0;
  /** It takes `FULL` energy, and all of it. */
  needEnergy = false;
  energy = 0;
  /** Rises each time it is given again. */
  level = 0;
  maxLevel = 3;
  // From the table.
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = 0;
  f6 = 0;
  f7 = "";
  f8 = "";
  /** Seconds that a use may last; its class makes them the `skillKeepTime`. */
  skillTime = 0;
  // What its class may remember.
  t1 = 0;
  t2 = 0;
  t3 = 0;
  t4 = 0;
  t5 = 0;
  effectId = -1;
  idList: number[] = [];
}

/** Of energy. */
export const FULL = 100;
