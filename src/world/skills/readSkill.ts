/** Fills a skill with the values of its table row; `m1` to `m6` multiply its numbers F1 to F6. */
import { tables } from "../../rules/data";
import type { SkillData } from "./SkillData";

export function readSkill(skill: SkillData, m1 = 1, m2 = 1, m3 = 1, m4 = 1, m5 = 1, m6 = 1) {
  const row = tables().skillTable.GetByKey(skill.skillId);
  if (!row) return;
  const { CD, keepTime, F1, F2, F3, F4, F5, F6, F7, F8 } = row;
  Object.assign(skill, { cdMaxTime: CD / 1000, skillTime: keepTime / 1000, f7: F7, f8: F8 });
  Object.assign(skill, { f1: F1 * m1, f2: F2 * m2, f3: F3 * m3, f4: F4 * m4, f5: F5 * m5, f6: F6 * m6 });
}
