/** Puts items that a run brings home, or that arrive there, into the player's store. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { SPOILS_PAGE_ROWS } from "../grid/bags";
import { Transfer } from "../grid/Transfer";
import { homecoming } from "./homecoming";

export class SpoilsTransfer extends Transfer {
  constructor(store: GridBagRecord, things: readonly string[]) {
    super(store, things, SPOILS_PAGE_ROWS);
  }

  save() {
    player().SetSpoils(this.store.ToJson().items);
  }
  /** Puts the rest of the bag to the luggage that is handed over after the next run. The camp can use it until then. */
  postponeRest() {
    homecoming.pending.things.push(...this.bag.GetItemIDList());
    for (const index of this.bag.GetAllItemIndexList()) this.bag.TakeItem(index);
  }
}
