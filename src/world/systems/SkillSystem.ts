/** Adds the initial skills of entities, triggers requested skills, and counts down their durations and cooldowns. */
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { SkillComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { tables } from "../../rules/data";
import { SkillCenter } from "../skills/SkillCenter";
import type { SkillData } from "../skills/SkillData";
import { SkillHelper } from "../skills/SkillHelper";

export class SkillSystem extends SystemBase {
  override systemName = "SkillSystem";
  private readonly grounp = new EntityMatcher([SkillComponent.id]);

  override Init() {
    SkillCenter.Register();
  }

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const component = entity.GetComponent(SkillComponent);
      this.dealAll(component, entity);
      const { triggerSkillName: requested } = component;
      component.triggerSkillName = "";
      if (requested && !component.IsBanSkillTrigger()) SkillHelper.TriggerSkill(entity, requested);
    }
  }

  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof SkillComponent)) return;
    for (const id of component.startInitSkill) {
      const row = tables().skillTable.GetByKey(id);
      if (row) SkillHelper.AddSkill(entity, row.SkillFun, row.SkillID);
    }
  }

  override OnRemoveComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof SkillComponent)) return;
    for (const skill of component.skillList) skill.skillKeepTime = 0;
    this.dealAll(component, entity);
  }

  /** One fixed step of all skills of an entity, the latest first. */
  private dealAll(component: SkillComponent, entity: Entity) {
    const seconds = TimeMgr.FixedTimeDelta * component.speedScale;
    for (const skill of component.skillList.toReversed()) this.DealSkill(component, entity, skill, seconds);
  }

  DealSkill({ skillCdScale }: SkillComponent, entity: Entity, skill: SkillData, seconds: number) {
    if (skill.isSklling && skill.skillKeepTime !== -1) {
      skill.skillKeepTime -= seconds;
      if (skill.skillKeepTime <= 0) {
        skill.isSklling = false;
        skill.skillKeepTime = -1;
        SkillCenter.SkillDispose(this.world, entity, skill, seconds);
      }
    }
    if (skill.cdTime > 0) skill.cdTime -= seconds * skillCdScale;
    SkillCenter.SkillUpdate(this.world, entity, skill, seconds);
  }
}
