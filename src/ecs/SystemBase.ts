/** Base of all systems: what happens to the entities of a world. Each overrides the hooks that it needs. */
import type { ComponentBase } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import type { Entity } from "./Entity";

export class SystemBase {
  /** Others find it by this. */
  systemName = "";
  world!: EcsWorld;

  /** Before any other hook. */
  LoadWorld(world: EcsWorld) {
    this.world = world;
  }
  /** At each start of the scene game, once all its systems are there. */
  Init() {}
  /** Every frame. */
  Update() {}
  /** Every step of game time, which lasts `TimeMgr.FixedTimeDelta`. */
  FixedUpdate() {}
  /** Every frame, after all else. */
  LateUpdate() {}
  Destroy() {}
  /** At once, inside the call that adds it. */
  OnAddComponent(_entity: Entity, _component: ComponentBase) {}
  /** For each component of a destroyed entity too; it can still be read. */
  OnRemoveComponent(_entity: Entity, _component: ComponentBase) {}
  /** After each `SetActive`. */
  OnActiveEntity(_entity: Entity) {}
}
