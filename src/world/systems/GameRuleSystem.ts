/** Leads the run that was begun at home through its days. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { FunctionComponent, GameRuleComponent } from "../../ecs/components/game";
import type { Entity } from "../../ecs/Entity";
import { SystemBase } from "../../ecs/SystemBase";
import { theRun } from "../../rules/run/now";
import { EventDealComponent } from "../../rules/state/EventDealComponent";
import { MainDataComponent } from "../../rules/state/MainDataComponent";
import { guarded } from "./guarded";

export class GameRuleSystem extends SystemBase {
  override systemName = "GameRuleSystem";

  override Init() {
    for (const screen of ["DayStatusHud", "InGameEventsUI", "CharStateLayerUI"] as const)
      ModuleCenter.UIModule.ShowUI(screen);
  }

  override FixedUpdate() {
    guarded((run) => run.turn(TimeMgr.FixedTimeDelta));
  }

  /** The world has its place for the rules now: what the run owns stands there, too. */
  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof GameRuleComponent)) return;
    const run = theRun();
    component.fsmhandle = run.days;
    entity.AddComponentAdv(MainDataComponent, run.main);
    entity.AddComponentAdv(EventDealComponent, run.deal);
    entity.AddComponentAdv(FunctionComponent, run.calls);
    run.begin();
    if (MyGameConfig.Platform === PlatformType.TT) ModuleCenter.PlatformModule.recordScreenStart();
  }
}
