/** All entities that have certain components, kept up to date so that a query doesn't search the whole world. */
import type { Entity } from "./Entity";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class EntityGroup {
  private readonly componentIdMask: BitSet;
  private readonly entitysMap = new Map<number, Entity>();
  /** Members in the order in which they joined; after one has left, the remaining ones are sorted by id. */
  private _entitysCache: Entity[] = [];
  /** Number of members that remained when the last one left; -1 while the list is up to date. */
  private remainingCount = -1;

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
    const required = this.componentIdMask;
    if (!ComponentMask.Contains(required, oldMask) || ComponentMask.Contains(required, newMask)) return;
    if (this.entitysMap.delete(entity.id)) this.remainingCount = this.entitysMap.size;
  }

  GetEntitys(includeInactive: boolean) {
    if (this.remainingCount >= 0) this.sortMembers();
    return this._entitysCache.filter((entity) => includeInactive || entity.isActive);
  }

  /** Sorts lazily, because thousands of entities may leave between two queries. */
  private sortMembers() {
    const members = [...this.entitysMap.values()];
    const joined = members.splice(this.remainingCount);
    this._entitysCache = [...members.sort((a, b) => a.id - b.id), ...joined];
    this.remainingCount = -1;
  }
}
