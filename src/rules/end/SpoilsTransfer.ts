/** What a run brings home, or what arrives there, is put into the store for the next runs. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { SPOILS_PAGE } from "../grid/bags";
import { Transfer } from "../grid/Transfer";

export class SpoilsTransfer extends Transfer {
  constructor(store: GridBagRecord, things: readonly string[]) {
    super(store, things, SPOILS_PAGE);
  }

  save() {
    player().SetSpoils(this.store.ToJson().items);
  }
}
