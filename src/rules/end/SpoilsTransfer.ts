/** Puts items that a run brings home, or that arrive there, into the player's store. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { SPOILS_PAGE_ROWS } from "../grid/bags";
import { Transfer } from "../grid/Transfer";

export class SpoilsTransfer extends Transfer {
  constructor(store: GridBagRecord, things: readonly string[]) {
    super(store, things, SPOILS_PAGE_ROWS);
  }

  save() {
    player().SetSpoils(this.store.ToJson().items);
  }
}
