/** Registry of the classes that say what each kind of buff does. A new kind is a class in the list below. */
import { GameLog } from "../../core/log/GameLog";
import { DefaultBuff } from "../../core/vocabulary/DefaultBuff";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import type { BuffData } from "./BuffData";

export interface BuffClass {
  readonly buffName: string;
  /** `renewal`: the new values, when the entity has such a buff already; the class takes from them what it needs. */
  BuffInit(world: EcsWorld, entity: Entity, buff: BuffData, renewal: BuffData | null): void;
  BuffUpdate(world: EcsWorld, entity: Entity, buff: BuffData, seconds: number): void;
  BuffDispose(world: EcsWorld, entity: Entity, buff: BuffData, seconds: number): void;
}

const classes: BuffClass[] = [DefaultBuff];

export class BuffCenter {
  static readonly BuffClass = new Map<string, BuffClass>();

  static Register() {
    BuffCenter.BuffClass.clear();
    for (const buffClass of classes) BuffCenter.BuffClass.set(buffClass.buffName, buffClass);
  }

  /** A buff without a class is logged once, here, and does nothing. */
  static BuffInit(world: EcsWorld, entity: Entity, buff: BuffData, renewal: BuffData | null) {
    const kind = BuffCenter.BuffClass.get(buff.buffName);
    if (kind) kind.BuffInit(world, entity, buff, renewal);
    else GameLog.Warn("没有这种状态", buff.buffName);
  }
  static BuffUpdate(world: EcsWorld, entity: Entity, buff: BuffData, seconds: number) {
    BuffCenter.BuffClass.get(buff.buffName)?.BuffUpdate(world, entity, buff, seconds);
  }
  static BuffDispose(world: EcsWorld, entity: Entity, buff: BuffData, seconds: number) {
    BuffCenter.BuffClass.get(buff.buffName)?.BuffDispose(world, entity, buff, seconds);
  }
  /** Reserved for kinds of buffs that change what is drawn; there are none yet. */
  static BuffLateUpdate(_world: EcsWorld, _entity: Entity, _buff: BuffData, _seconds: number) {}
}
