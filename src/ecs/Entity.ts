/** One thing of a world: a number, and the components that say what it is, at most one of each kind. */
import type { ComponentBase, ComponentClass } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class Entity {
  private _isActive = true;
  private destoryed = false;
  private readonly components = new Map<number, ComponentBase>();
  private readonly _componentIdMask = new BitSet(ComponentMask.ComponentCount);

  constructor(
    readonly id: number,
    private readonly _world: EcsWorld,
  ) {}

  /** Inactive entities stay in their groups, but queries leave them out unless they are asked for. */
  get isActive() {
    return this._isActive;
  }
  get componentIdMask() {
    return this._componentIdMask;
  }

  /** Null when it has one of that kind already, which stays, and for a destroyed entity. */
  AddComponent<C extends ComponentBase>(Kind: ComponentClass<C>): C | null {
    return this.components.has(Kind.id) ? null : this.AddComponentAdv(Kind, new Kind());
  }

  /** Adds a component that was filled before, so that the systems which hear of it find its final values. */
  AddComponentAdv<C extends ComponentBase>({ id }: ComponentClass<C>, component: C): C | null {
    if (this.destoryed || this.components.has(id)) return null;
    this._componentIdMask.set(id);
    this.components.set(id, component);
    this._world.AddToGroup(this, this._componentIdMask);
    this._world.onAddComponent.Call(this, component);
    return component;
  }

  GetComponent<C extends ComponentBase>({ id }: ComponentClass<C>): C | null {
    return (this.components.get(id) as C | undefined) ?? null;
  }

  HasComponent(id: number) {
    return this._componentIdMask.isset(id);
  }

  RemoveComponent({ id }: ComponentClass) {
    const component = this.components.get(id);
    if (!component || !this.HasComponent(id)) return;
    this.leave(id, component);
    this.components.delete(id);
  }

  /** Takes it out of the world, once. Whoever still holds it can read its components. */
  Destory() {
    if (this.destoryed) return;
    this.destoryed = true;
    for (const [id, component] of [...this.components].sort(([a], [b]) => a - b))
      if (this.HasComponent(id)) this.leave(id, component); // one that was told before may have removed it
    this._world.DestoryEntity(this);
  }

  IsDestoryed() {
    return this.destoryed;
  }

  SetActive(active: boolean) {
    this._isActive = active;
    this._world.SetActiveEntity(this);
  }

  /** The groups change first: who is told finds the entity where it now belongs, and the component still on it. */
  private leave(id: number, component: ComponentBase) {
    const old = ComponentMask.CopyToTemp(this._componentIdMask);
    this._componentIdMask.unset(id);
    this._world.RemoveFromGroup(this, old, this._componentIdMask);
    this._world.onRemoveComponent.Call(this, component);
  }
}
