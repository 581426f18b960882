/** An entity of a world: an id and its components, at most one of each class. */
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

  /**
   * Adds a component with its initial values. Returns null if the entity has one of that class already, or is
   * destroyed.
   */
  AddComponent<C extends ComponentBase>(Kind: ComponentClass<C>): C | null {
    return this.components.has(Kind.id) ? null : this.AddComponentAdv(Kind, new Kind());
  }

  /** Adds a component that is filled already, so that systems find its final values in `OnAddComponent`. */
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
    this.detach(id, component);
    this.components.delete(id);
  }

  /** Removes the entity from its world. Its components can still be read. */
  Destory() {
    if (this.destoryed) return;
    this.destoryed = true;
    for (const [id, component] of [...this.components].sort(([a], [b]) => a - b))
      if (this.HasComponent(id)) this.detach(id, component); // a listener may have removed it meanwhile
    this._world.DestoryEntity(this);
  }

  IsDestoryed() {
    return this.destoryed;
  }

  SetActive(active: boolean) {
    this._isActive = active;
    this._world.SetActiveEntity(this);
  }

  /** Removes a component from the masks and groups, then fires the event; listeners can still read it on the entity. */
  private detach(id: number, component: ComponentBase) {
    const old = ComponentMask.CopyToTemp(this._componentIdMask);
    this._componentIdMask.unset(id);
    this._world.RemoveFromGroup(this, old, this._componentIdMask);
    this._world.onRemoveComponent.Call(this, component);
  }
}
