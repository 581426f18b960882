/** Somebody who plays: he sees what the screens would show him, and answers as they would. */
import type { MapRow } from "../../src/data/tables/rows";
import type { EventChoice } from "../../src/rules/choices/EventChoice";
import type { Harvest } from "../../src/rules/choices/Harvest";
import type { ItemPick } from "../../src/rules/choices/ItemPick";
import type { Packing } from "../../src/rules/choices/Packing";

export interface Player {
  /** The number of an open choice. */
  choose(choice: EventChoice): number;
  /** The id of one of the things, or "" for none. */
  use(pick: ItemPick): string;
  putAway(harvest: Harvest): void;
  /** One of the areas that are open. */
  goTo(areas: MapRow[]): MapRow;
  pack(packing: Packing): void;
}
