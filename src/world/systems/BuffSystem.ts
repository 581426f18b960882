/** Updates the buffs of all entities, and ends those whose time is up. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { BuffComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { BuffCenter } from "../buffs/BuffCenter";
import type { BuffData } from "../buffs/BuffData";
import { BuffHelper } from "../buffs/BuffHelper";

export class BuffSystem extends SystemBase {
  override systemName = "BuffSystem";
  private readonly grounp = new EntityMatcher([BuffComponent.id]);

  override Init() {
    BuffCenter.Register();
    BuffHelper.buffUUid = 0;
  }

  override FixedUpdate() {
    this.each((entity, buff, component) => {
      const seconds = TimeMgr.FixedTimeDelta * component.speedScale;
      this.DealBuff(entity, buff, seconds);
      if (!buff.expired || !component.buffList.includes(buff)) return;
      BuffCenter.BuffDispose(this.world, entity, buff, seconds);
      component.buffList = component.buffList.filter((one) => one !== buff);
    });
  }

  override LateUpdate() {
    this.each((entity, buff) => BuffCenter.BuffLateUpdate(this.world, entity, buff, TimeMgr.TimeDelta));
  }

  override OnRemoveComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof BuffComponent)) return;
    const { buffList } = component;
    component.buffList = []; // first, since a buff that is just being updated may have removed the component
    for (const buff of buffList.toReversed()) {
      buff.buffKeepTime = 0;
      BuffCenter.BuffDispose(this.world, entity, buff, TimeMgr.FixedTimeDelta);
    }
  }

  /** One fixed step of a buff; it is also updated in its last step. */
  DealBuff(entity: Entity, buff: BuffData, seconds: number) {
    if (buff.buffKeepTime !== -1) {
      buff.buffKeepTime -= seconds;
      buff.expired = buff.buffKeepTime <= 0;
    }
    BuffCenter.BuffUpdate(this.world, entity, buff, seconds);
  }

  /** Calls `update` for each buff, the latest first; buffs that are added meanwhile wait for the next step. */
  private each(update: (entity: Entity, buff: BuffData, component: BuffComponent) => void) {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const component = entity.GetComponent(BuffComponent);
      if (component.ban) continue;
      for (const buff of component.buffList.toReversed())
        if (component.buffList.includes(buff)) update(entity, buff, component);
    }
  }
}
