/** Somebody who plays: he sees what the screens would show him, and answers as they would. */
import type { MapRow } from "../../src/data/tables/rows";
import type { EventChoice } from "../../src/rules/choices/EventChoice";
import type { Harvest } from "../../src/rules/choices/Harvest";
import type { ItemPick } from "../../src/rules/choices/ItemPick";
import type { Packing } from "../../src/rules/choices/Packing";
import type { GridBag } from "../../src/rules/grid/GridBag";
import type { Workshop } from "../../src/rules/space/Workshop";

export interface Player {
  /** The number of an open choice. */
  choose(choice: EventChoice): number;
  /** The id of one of the things, or "" for none. */
  use(pick: ItemPick): string;
  putAway(harvest: Harvest): void;
  /** One of the areas that are open. */
  goTo(areas: MapRow[]): MapRow;
  pack(packing: Packing): void;
  /** In the ship's workshop, where things of the store can be taken apart. */
  work(shop: Workshop, store: GridBag): void;
  /** Before the ship's broken rooms. */
  mend(): void;
}
