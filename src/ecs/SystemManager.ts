/** The systems of a scene game in their order, which is that of every pass and of all news. */
import { GameLog } from "../core/log/GameLog";
import type { ComponentBase } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import type { Entity } from "./Entity";
import type { SystemBase } from "./SystemBase";

export class SystemManager {
  private systems: SystemBase[] = [];
  /** What was told of each: a system that fails does so every frame. */
  private readonly troubles = new WeakMap<SystemBase, string>();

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
    const leaves = (system: SystemBase) => system.systemName === name;
    for (const system of this.systems.filter(leaves)) system.Destroy();
    this.systems = this.systems.filter((system) => !leaves(system));
  }
  DestroyAllSystem() {
    this.each((system) => system.Destroy());
    this.systems = [];
  }

  InitSystems() {
    this.each((system) => system.Init());
  }
  UpdateSystems() {
    this.each((system) => system.Update());
  }
  LateUpdateSystems() {
    this.each((system) => system.LateUpdate());
  }
  FixedUpdateSystems() {
    this.each((system) => system.FixedUpdate());
  }
  OnAddComponent(entity: Entity, component: ComponentBase) {
    this.each((system) => system.OnAddComponent(entity, component));
  }
  OnRemoveComponent(entity: Entity, component: ComponentBase) {
    this.each((system) => system.OnRemoveComponent(entity, component));
  }
  OnActiveEntity(entity: Entity) {
    this.each((system) => system.OnActiveEntity(entity));
  }

  /** Those that are added meanwhile have their turn too. One that fails is told, and the others go on. */
  private each(run: (system: SystemBase) => void) {
    for (let i = 0; i < this.systems.length; i++) {
      const system = this.systems[i];
      try {
        run(system);
      } catch (error) {
        if (String(error) !== this.troubles.get(system))
          GameLog.Erro(`系统${system.systemName}出错：`, error);
        this.troubles.set(system, String(error));
      }
    }
  }
}
