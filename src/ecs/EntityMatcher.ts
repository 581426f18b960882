/** A query that a system makes once and asks every frame. */
import type { Id } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class EntityMatcher<Names extends string> {
  /** "3_7_": queries for the same numbers in the same order share one group. */
  readonly id: string;

  constructor(private readonly ids: readonly Id<Names>[]) {
    this.id = `${ids.join("_")}_`;
  }

  /** Only a new group needs it, and most queries find theirs. */
  get mask() {
    const mask = new BitSet(ComponentMask.ComponentCount);
    for (const id of this.ids) mask.set(id);
    return mask;
  }

  /** The active ones; each surely has the components that were asked for. */
  GetEntitys(world: EcsWorld) {
    return world.GetEntitysByMatcher(this);
  }
}
