/** The systems of a scene game. Updates and events reach them in the order in which they were added. */
import { GameLog } from "../core/log/GameLog";
import type { ComponentBase } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import type { Entity } from "./Entity";
import type { SystemBase } from "./SystemBase";

export class SystemManager {
  private systems: SystemBase[] = [];
  /** Last error that was logged for each system, so that one that fails in every frame is logged once. */
  private readonly loggedErrors = new WeakMap<SystemBase, string>();

  constructor(readonly world: EcsWorld) {
    world.onAddComponent.AddCallBack(this, this.OnAddComponent);
    world.onRemoveComponent.AddCallBack(this, this.OnRemoveComponent);
    world.onActiveEntity.AddCallBack(this, this.OnActiveEntity);
  }

  AddSystem(system: SystemBase) {
    system.LoadWorld(this.world);
    this.systems.push(system);
  }
  GetSystemByName(name: string) {
    return this.systems.find((system) => system.systemName === name) ?? null;
  }
  RemoveSystem(name: string) {
    const hasName = (system: SystemBase) => system.systemName === name;
    for (const system of this.systems.filter(hasName)) system.Destroy();
    this.systems = this.systems.filter((system) => !hasName(system));
  }
  DestroyAllSystem() {
    this.forEachSystem((system) => system.Destroy());
    this.systems = [];
  }

  InitSystems() {
    this.forEachSystem((system) => system.Init());
  }
  UpdateSystems() {
    this.forEachSystem((system) => system.Update());
  }
  LateUpdateSystems() {
    this.forEachSystem((system) => system.LateUpdate());
  }
  FixedUpdateSystems() {
    this.forEachSystem((system) => system.FixedUpdate());
  }
  OnAddComponent(entity: Entity, component: ComponentBase) {
    this.forEachSystem((system) => system.OnAddComponent(entity, component));
  }
  OnRemoveComponent(entity: Entity, component: ComponentBase) {
    this.forEachSystem((system) => system.OnRemoveComponent(entity, component));
  }
  OnActiveEntity(entity: Entity) {
    this.forEachSystem((system) => system.OnActiveEntity(entity));
  }

  /**
   * Runs a hook of every system, including those that are added meanwhile. An error is logged, and the others still
   * run.
   */
  private forEachSystem(run: (system: SystemBase) => void) {
    for (let i = 0; i < this.systems.length; i++) {
      const system = this.systems[i];
      try {
        run(system);
      } catch (error) {
        if (String(error) !== this.loggedErrors.get(system))
          GameLog.Erro(`系统${system.systemName}出错：`, error);
        this.loggedErrors.set(system, String(error));
      }
    }
  }
}
