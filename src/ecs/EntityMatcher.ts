/** A query that a system makes once and asks every frame. */
import type { Id } from "./ComponentBase";
import type { EcsWorld } from "./EcsWorld";
import { BitSet } from "./masks/BitSet";
import { ComponentMask } from "./masks/ComponentMask";

export class EntityMatcher<Names extends string> {
  /** "3_7_": queries for the same numbers in the same order share one group. */
  readonly id: string;
  readonly mask = new BitSet(ComponentMask.ComponentCount);

  constructor(ids: readonly Id<Names>[]) {
    this.id = ids.map((id) => `${id}_`).join("");
    for (const id of ids) this.mask.set(id);
  }

  /** The active ones; each surely has the components that were asked for. */
  GetEntitys(world: EcsWorld) {
    return world.GetEntitysByMatcher(this);
  }
}
