/** What was gained lies in a bag, and is put into the store or the safe box; what stays in the bag goes into the fire. */

import type { GridBagRecord } from "../../core/vocabulary/records";
import { EventQueue } from "../events/EventQueue";
import { openMoreCells, SafeBoxCreateContainerSaveData, STORE_PAGE } from "../grid/bags";
import { GridBag } from "../grid/GridBag";
import { Transfer } from "../grid/Transfer";
import { nowRun, theRun } from "../run/now";

/** Cells that the store gains at a time. */
const MORE_CELLS = 5;

/** More cells for the store of the run, whether anybody looks at it or not. */
export function openStoreCells() {
  const run = nowRun();
  if (!run) return false;
  const record = run.deal.newBag ?? run.main.ware; // as it was just left, or as it is
  const store = new GridBag();
  store.SetPageSize(STORE_PAGE);
  store.LoadJson(record);
  openMoreCells(store, 1, MORE_CELLS);
  record.cellMap = store.ToJson().cellMap;
  return true;
}

export class Harvest extends Transfer {
  readonly safeBox = new GridBag();
  private readonly eventIndex = theRun().deal.nowIndex;
  private readonly event = theRun().event;

  constructor(store: GridBagRecord, gained: readonly string[]) {
    super(store, gained, STORE_PAGE);
    this.safeBox.LoadJson(SafeBoxCreateContainerSaveData(true));
  }

  protected override get places() {
    return theRun().isInSpace ? [this.store] : [this.store, this.safeBox];
  }

  /** Gives the places of the cells that were opened. */
  openCells() {
    const opened = openMoreCells(this.store, 1, MORE_CELLS);
    theRun().main.ware.cellMap = this.store.ToJson().cellMap;
    return opened;
  }

  /** In space something else may have begun meanwhile: then nothing is put away. */
  leave() {
    const { main, event } = theRun();
    if (event !== this.event) return;
    main.safeBox = this.safeBox.ToJson().items;
    EventQueue.FinishDeal(this.eventIndex, "", this.store.ToJson());
  }
}
