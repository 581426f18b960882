/** Updates the state machine of the day, and adds the run to the world. */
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
import { runSafely } from "./runSafely";

export class GameRuleSystem extends SystemBase {
  override systemName = "GameRuleSystem";

  override Init() {
    for (const screen of ["DayStatusHud", "InGameEventsUI", "CharStateLayerUI"] as const)
      ModuleCenter.UIModule.ShowUI(screen);
  }

  override FixedUpdate() {
    runSafely((run) => run.updateDay(TimeMgr.FixedTimeDelta));
  }

  /** The components of the run are added to the entity of the rules as soon as that exists. */
  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof GameRuleComponent)) return;
    const run = theRun();
    component.fsmhandle = run.dayMachine;
    entity.AddComponentAdv(MainDataComponent, run.main);
    entity.AddComponentAdv(EventDealComponent, run.deal);
    entity.AddComponentAdv(FunctionComponent, run.calls);
    run.begin();
    if (MyGameConfig.Platform === PlatformType.TT) ModuleCenter.PlatformModule.recordScreenStart();
  }
}
