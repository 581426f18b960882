/** Base of the skill classes: reads the numbers of the skill's table row, and does nothing else. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { readSkill } from "./readSkill";
import type { SkillData } from "./SkillData";

export class BaseSkill {
  static readonly skillFunName = "BaseSkill";

  static SkillInit(_world: EcsWorld, _entity: Entity, skill: SkillData) {
    readSkill(skill);
  }
  static UseSkill(_world: EcsWorld, _entity: Entity, _skill: SkillData) {}
  static SkillUpdate(_world: EcsWorld, _entity: Entity, _skill: SkillData, _seconds: number) {}
  static SkillDispose(_world: EcsWorld, _entity: Entity, _skill: SkillData, _seconds: number) {}
}
