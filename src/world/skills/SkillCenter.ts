/** Knows what each skill does, by the function that the table names. A new one is a class in the list below. */
import { GameLog } from "../../core/log/GameLog";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import { BaseSkill } from "./BaseSkill";
import type { SkillData } from "./SkillData";

export interface SkillClass {
  readonly skillFunName: string;
  /** When it is given, and each time it is given again. */
  SkillInit(world: EcsWorld, entity: Entity, skill: SkillData): void;
  UseSkill(world: EcsWorld, entity: Entity, skill: SkillData): void;
  /** Every step, in use or not. */
  SkillUpdate(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number): void;
  /** When a use is over. */
  SkillDispose(world: EcsWorld, entity: Entity, skill: SkillData, seconds: number): void;
}

const classes: SkillClass[] = [BaseSkill];

export class SkillCenter {
  static readonly SkillClass = new Map<string, SkillClass>();

  static Register() {
    SkillCenter.SkillClass.clear();
    for (const one of classes) SkillCenter.SkillClass.set(one.skillFunName, one);
  }

  /** A skill that nobody knows is told once, here, and does nothing. */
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
