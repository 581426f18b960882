/** Adds skills to entities, finds and uses them. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { SkillComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { GameCore } from "../../ecs/GameCore";
import { readSkill } from "./readSkill";
import { SkillCenter } from "./SkillCenter";
import { FULL_ENERGY, SkillData } from "./SkillData";

export class SkillHelper {
  /** Fills a skill with the numbers of its table row. */
  static readonly GetData = readSkill;

  /** A skill that the entity has already rises by a level. */
  static AddSkill(entity: Entity, skillFunName: string, skillId: string) {
    const existing = SkillHelper.GetSkill(entity, skillId);
    const skill = existing ?? Object.assign(new SkillData(), { skillFunName, skillId });
    if (existing) existing.level++;
    SkillCenter.SkillInit(GameCore.NowGameWorld, entity, skill);
    if (!existing) skillsOf(entity).push(skill);
  }

  /** Does nothing while the skill is in use or cooling down. */
  static TriggerSkill(entity: Entity, skillId: string) {
    for (const skill of skillsOf(entity)) {
      if (skill.skillId !== skillId || skill.isSklling || skill.cdTime > 0) continue;
      if (skill.needEnergy && skill.energy < FULL_ENERGY) return;
      skill.cdTime = skill.cdMaxTime;
      skill.energy = 0;
      skill.isSklling = true;
      SkillCenter.TriggerSkill(GameCore.NowGameWorld, entity, skill, TimeMgr.FixedTimeDelta);
    }
  }

  static GetSkill(entity: Entity, skillId: string) {
    return skillsOf(entity).find((skill) => skill.skillId === skillId) ?? null;
  }
  static GetFirstSkill(entity: Entity) {
    return skillsOf(entity)[0] ?? null;
  }

  /** Ends all uses in the next fixed step. */
  static ClearAllSkill(entity: Entity) {
    for (const skill of skillsOf(entity)) skill.skillKeepTime = 0;
  }

  /** Reserved for skills that hit somebody; there are none yet. */
  static HitTarget() {}
}

const skillsOf = (entity: Entity) => entity.GetComponent(SkillComponent)?.skillList ?? [];
