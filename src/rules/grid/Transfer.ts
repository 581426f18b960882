/** Moves newly arrived items from a bag into a store. Items that stay in the bag are lost. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { createBag, gridOf, moveAll } from "./bags";
import type { GridBag } from "./GridBag";
import type { GridItem } from "./GridItem";
import { rarestOf } from "./needRank";

export class Transfer {
  readonly bag: GridBag;
  readonly store: GridBag;

  /** `things` are ids, or "Wood*2". `storeRows` is the number of rows on a page of the store. */
  constructor(store: GridBagRecord, things: readonly string[], storeRows: number) {
    this.bag = createBag(things);
    this.store = gridOf(store, storeRows);
  }

  /** Stores for the items, in the order in which they are filled. */
  protected get places(): readonly GridBag[] {
    return [this.store];
  }
  /** Moves as many items as possible. Returns false if some are left. */
  transferAll() {
    return moveAll(this.bag, this.places);
  }
  /** Whether some item in the bag would fit into a store. */
  get hasRoom() {
    return this.bag.items.some((item) => item !== null && this.hasRoomFor(item));
  }
  hasRoomFor({ width, height }: GridItem) {
    return this.places.some((place) => place.FindPlace(width, height) !== null);
  }
  /** Id of the item in the bag whose loss the player should know of: the rarest one; "" for none. */
  get dearestItem() {
    return rarestOf(this.bag.GetItemIDList());
  }
  get isBagEmpty() {
    return this.bag.GetItemIDList().length === 0;
  }
}
