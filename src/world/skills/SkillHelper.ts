/** Gives skills to entities that can have them, finds them, and lets them be used. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { SkillComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { GameCore } from "../../ecs/GameCore";
import { readSkill } from "./readSkill";
import { SkillCenter } from "./SkillCenter";
import { FULL, SkillData } from "./SkillData";

export class SkillHelper {
  /** Fills a skill from the table. */
  static readonly GetData = readSkill;

  /** One that the entity has already rises by a level. */
  static AddSkill(entity: Entity, skillFunName: string, skillId: string) {
    const old = SkillHelper.GetSkill(entity, skillId);
    const skill = old ?? Object.assign(new SkillData(), { skillFunName, skillId });
    if (old) old.level++;
    SkillCenter.SkillInit(GameCore.NowGameWorld, entity, skill);
    if (!old) skillsOf(entity).push(skill);
  }

  /** Nothing happens while it is in use or can't be used again yet. */
  static TriggerSkill(entity: Entity, skillId: string) {
    for (const skill of skillsOf(entity)) {
      if (skill.skillId !== skillId || skill.isSklling || skill.cdTime > 0) continue;
      if (skill.needEnergy && skill.energy < FULL) return;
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

  /** All uses end in the next step. */
  static ClearAllSkill(entity: Entity) {
    for (const skill of skillsOf(entity)) skill.skillKeepTime = 0;
  }

  /** For skills that strike somebody; none does yet. */
  static HitTarget() {}
}

const skillsOf = (entity: Entity) => entity.GetComponent(SkillComponent)?.skillList ?? [];
