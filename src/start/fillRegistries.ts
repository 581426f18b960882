/** Registers all component classes, and all conditions and effects of the rule language. */
import { ComponentRegistry } from "../ecs/ComponentRegistry";
import * as components from "../ecs/components";
import { registerRules } from "../rules/registerRules";
import { EventDealComponent } from "../rules/state/EventDealComponent";
import { MainDataComponent } from "../rules/state/MainDataComponent";
import { UnitComponent } from "../rules/state/UnitComponent";

export function fillRegistries() {
  ComponentRegistry.InitComponentIds([
    ...Object.values(components),
    EventDealComponent,
    MainDataComponent,
    UnitComponent,
  ]);
  registerRules();
}
