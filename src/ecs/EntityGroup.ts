/** All entities that have certain components, kept up to date so that queries need not search. */
import type { Entity } from "./Entity";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class EntityGroup {
  private readonly componentIdMask: BitSet;
  private readonly entitysMap = new Map<number, Entity>();
  /** The members in order: as they joined, but once one has left, those who stayed by their numbers. */
  private _entitysCache: Entity[] = [];
  /** How many stayed when the last one left; -1 while the list is up to date. */
  private stayed = -1;

  constructor(mask: BitSet, entitys: Iterable<Entity>) {
    this.componentIdMask = new BitSet(mask);
    for (const entity of entitys) this.Add(entity, entity.componentIdMask);
  }

  Add(entity: Entity, mask: BitSet) {
    if (!ComponentMask.Contains(this.componentIdMask, mask) || this.entitysMap.has(entity.id)) return;
    this.entitysMap.set(entity.id, entity);
    this._entitysCache.push(entity);
  }

  Remove(entity: Entity, oldMask: BitSet, newMask: BitSet) {
    const wanted = this.componentIdMask;
    if (!ComponentMask.Contains(wanted, oldMask) || ComponentMask.Contains(wanted, newMask)) return;
    if (this.entitysMap.delete(entity.id)) this.stayed = this.entitysMap.size;
  }

  GetEntitys(includeInactive: boolean) {
    if (this.stayed >= 0) this.putInOrder();
    return this._entitysCache.filter((entity) => includeInactive || entity.isActive);
  }

  /** Only here, since thousands may leave before somebody asks. */
  private putInOrder() {
    const members = [...this.entitysMap.values()];
    const joined = members.splice(this.stayed);
    this._entitysCache = [...members.sort((a, b) => a.id - b.id), ...joined];
    this.stayed = -1;
  }
}
