/** Gives buffs to entities, finds them, and takes them away. */
import { BuffComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { GameCore } from "../../ecs/GameCore";
import { BuffCenter } from "./BuffCenter";
import { BuffData } from "./BuffData";

export class BuffHelper {
  /** `uuid` of the next buff. */
  static buffUUid = 0;

  /** With `refresh`, a buff of that name which the entity has already is renewed instead. */
  static AddBuff(
    entity: Entity,
    buffName: string,
    refresh: boolean,
    keepTime: number,
    f1 = 0,
    f2 = 0,
    f3 = 0,
    f4 = 0,
    f5 = "",
    sourceId = -1,
  ) {
    const component = entity.GetComponent(BuffComponent) ?? entity.AddComponent(BuffComponent);
    if (!component) return null; // the entity is gone
    const { buffList } = component;
    const existing = refresh ? buffList.findLast((buff) => buff.buffName === buffName) : null;
    const given = { uuid: BuffHelper.buffUUid++, buffName, buffKeepTime: keepTime, sourceId };
    const buff = Object.assign(new BuffData(), given, { f1, f2, f3, f4, f5 });
    BuffCenter.BuffInit(GameCore.NowGameWorld, entity, existing ?? buff, existing ? buff : null);
    if (!existing) buffList.push(buff);
    return component;
  }

  static GetBuff(entity: Entity, name: string) {
    return buffsOf(entity).find(({ buffName }) => buffName === name) ?? null;
  }

  /** The buffs end in the next fixed step. */
  static ClearBuffByName(entity: Entity, name: string) {
    for (const buff of buffsOf(entity)) if (buff.buffName === name) buff.buffKeepTime = 0;
  }
  static ClearAllBuff(entity: Entity) {
    for (const buff of buffsOf(entity)) buff.buffKeepTime = 0;
  }
}

const buffsOf = (entity: Entity) => entity.GetComponent(BuffComponent)?.buffList ?? [];
