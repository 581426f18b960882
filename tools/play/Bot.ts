/** A simulated player: it gets what the screens of a run would show, and returns what a player would tap there. */
import type { MapRow } from "../../src/data/tables/rows";
import type { EventChoice } from "../../src/rules/choices/EventChoice";
import type { Harvest } from "../../src/rules/choices/Harvest";
import type { ItemPick } from "../../src/rules/choices/ItemPick";
import type { Packing } from "../../src/rules/choices/Packing";
import type { GridBag } from "../../src/rules/grid/GridBag";
import type { Workshop } from "../../src/rules/space/Workshop";

export interface Bot {
  /** Returns the index of an open choice. */
  choose(choice: EventChoice): number;
  /** Returns the id of the item to use, or "" for none. */
  use(pick: ItemPick): string;
  /** Moves new items into the store and the safe box. */
  putAway(harvest: Harvest): void;
  /** Chooses the destination of an outing among the open areas. */
  goTo(areas: MapRow[]): MapRow;
  /** Chooses what somebody takes along on an outing. */
  pack(packing: Packing): void;
  /** Prints and recycles things in the ship's workshop. */
  work(shop: Workshop, store: GridBag): void;
  /** Repairs broken rooms of the ship. */
  repair(): void;
}
