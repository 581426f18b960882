/** Registry of the classes that say what skills do, by the function name in the table. A new one goes into the list below. */
import { GameLog } from "../../core/log/GameLog";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { BaseSkill } from "./BaseSkill";
import type { SkillData } from "./SkillData";

export interface SkillClass {
  readonly skillFunName: string;
  /** Called when an entity gets the skill, and each time it gets the same skill again. */
  SkillInit(world: EcsWorld, entity: Entity, skill: SkillData): void;
  UseSkill(world: EcsWorld, entity: Entity, skill: SkillData): void;
  /** Called in every fixed step, whether the skill is in use or not. */
  SkillUpdate(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number): void;
  /** Called when a use is over. */
  SkillDispose(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number): void;
}

const classes: SkillClass[] = [BaseSkill];

export class SkillCenter {
  static readonly SkillClass = new Map<string, SkillClass>();

  static Register() {
    SkillCenter.SkillClass.clear();
    for (const skillClass of classes) SkillCenter.SkillClass.set(skillClass.skillFunName, skillClass);
  }

  /** A skill without a class is logged once, here, and does nothing. */
  static SkillInit(world: EcsWorld, entity: Entity, skill: SkillData) {
    const kind = SkillCenter.SkillClass.get(skill.skillFunName);
    if (kind) kind.SkillInit(world, entity, skill);
    else GameLog.Warn("没有这种技能", skill.skillFunName);
  }
  static TriggerSkill(world: EcsWorld, entity: Entity, skill: SkillData, _seconds: number) {
    SkillCenter.SkillClass.get(skill.skillFunName)?.UseSkill(world, entity, skill);
  }
  static SkillUpdate(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number) {
    SkillCenter.SkillClass.get(skill.skillFunName)?.SkillUpdate(world, entity, skill, seconds);
  }
  static SkillDispose(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number) {
    SkillCenter.SkillClass.get(skill.skillFunName)?.SkillDispose(world, entity, skill, seconds);
  }
}
