/** State of one skill of an entity. What the skill does stands in the class registered for it in `SkillCenter`. */
export class SkillData {
  skillFunName = "";
  /** Id of the skill's row in the table. */
  skillId = "";
  /** Seconds left of the present use; -1 for a use without an end. */
  skillKeepTime = -1;
  /** The skill is in use. */
  isSklling = false;
  /** Cooldown: seconds until the skill can be used again, and the value that a use sets it to. */
  cdTime = 0;
  cdMaxTime = 0;
  /** The skill can only be used with `FULL_ENERGY`, and uses up all of it. */
  needEnergy = false;
  energy = 0;
  /** Rises each time the entity gets the same skill again. */
  level = 0;
  maxLevel = 3;
  // Numbers and texts from the table.
  f1 = 0;
  f2 = 0;
  f3 = 0;
  f4 = 0;
  f5 = 0;
  f6 = 0;
  f7 = "";
  f8 = "";
  /** Seconds that a use may last; the skill's class copies them to `skillKeepTime`. */
  skillTime = 0;
  // Free for the skill's class to keep values in.
  t1 = 0;
  t2 = 0;
  t3 = 0;
  t4 = 0;
  t5 = 0;
  effectId = -1;
  idList: number[] = [];
}

export const FULL_ENERGY = 100;
