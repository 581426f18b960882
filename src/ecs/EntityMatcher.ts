/** A query for entities by their components. A system creates it once, and runs it every frame. */
import type { Id } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class EntityMatcher<Names extends string> {
  /** Key such as "3_7_"; queries for the same ids in the same order share one group. */
  readonly id: string;

  constructor(private readonly ids: readonly Id<Names>[]) {
    this.id = `${ids.join("_")}_`;
  }

  /** Built on demand, because only a new group needs it. */
  get mask() {
    const mask = new BitSet(ComponentMask.ComponentCount);
    for (const id of this.ids) mask.set(id);
    return mask;
  }

  /** Active entities that have all the requested components. */
  GetEntitys(world: EcsWorld) {
    return world.GetEntitysByMatcher(this);
  }
}
