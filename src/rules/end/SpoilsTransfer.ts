/** What a run brings home lies in a bag, and is put into the store for the next runs. What stays in the bag is lost. */
import type { GridBagRecord } from "../../core/vocabulary/records";
import { player } from "../data";
import { bagFor, moveAll } from "../grid/bags";
import { GridBag } from "../grid/GridBag";

/** Rows that the store shows at once. */
const PAGE = 4;

export class SpoilsTransfer {
  readonly bag: GridBag;
  readonly store = new GridBag();

  /** `things` are ids, or "Wood*2". */
  constructor(store: GridBagRecord, things: readonly string[]) {
    this.bag = bagFor(things);
    this.store.SetPageSize(PAGE);
    this.store.LoadJson(store);
  }

  /** False when something is left. */
  transferAll() {
    return moveAll(this.bag, [this.store]);
  }
  get isBagEmpty() {
    return this.bag.GetItemIDList().length === 0;
  }
  save() {
    player().SetSpoils(this.store.ToJson().items);
  }
}
