/** Base of all systems, which contain the behaviour of a world's entities. Each overrides the hooks that it needs. */
import type { ComponentBase } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import type { Entity } from "./Entity";

export class SystemBase {
  /** Name for `SystemManager.GetSystemByName`, and for logs. */
  systemName = "";
  world!: EcsWorld;

  /** Called before any other hook. */
  LoadWorld(world: EcsWorld) {
    this.world = world;
  }
  /** Called at each start of the scene game, after all systems were added. */
  Init() {}
  /** Called every frame. */
  Update() {}
  /** Called in fixed steps of game time, each `TimeMgr.FixedTimeDelta` seconds long. */
  FixedUpdate() {}
  /** Called every frame, after all other updates. */
  LateUpdate() {}
  Destroy() {}
  /** Called immediately when a component is added. */
  OnAddComponent(_entity: Entity, _component: ComponentBase) {}
  /** Called when a component is removed or its entity destroyed; the component can still be read. */
  OnRemoveComponent(_entity: Entity, _component: ComponentBase) {}
  /** Called after each `SetActive` of an entity. */
  OnActiveEntity(_entity: Entity) {}
}
