/** The camp between runs: facilities that can be upgraded, production at the workbench, and errands. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import { Errand } from "./Errand";
import { Facility } from "./Facility";
import { Making } from "./Making";
import type { Clock, TimedWork } from "./TimedWork";

export class Camp {
  constructor(
    private readonly now: Clock,
    private readonly nextRandom: () => number,
  ) {}

  facility(type: string) {
    return new Facility(type, this.now);
  }
  /** All facilities that can be upgraded, in the order of the table. */
  get facilities() {
    const rows = tables().research.GetDatas();
    const types = rows.filter(({ Enable }) => Enable).map(({ ID }) => ID.split("_")[0]);
    return [...new Set(types)].map((type) => this.facility(type));
  }
  /** Everything that the workbench can currently make. */
  get makings() {
    const rows = tables().formula.GetDatas();
    return rows
      .filter(({ Enable, ShowConditions }) => Enable && ConditionMgr.IsOK(ShowConditions))
      .map((row) => new Making(row, this.now));
  }
  making(id: string) {
    const row = tables().formula.GetByKey(id);
    return row && new Making(row, this.now);
  }
  get errands() {
    const rows = tables().entrustTable.GetDatas();
    return rows.filter(({ Enable }) => Enable).map((row) => new Errand(row, this.now, this.nextRandom));
  }

  /** Finishes all work that is due, and returns it. Screens call this before they draw. */
  finishDue<W extends TimedWork>(works: readonly W[]) {
    return works.filter((work) => work.finishWhenDue());
  }
}

/** Uses the game's clock, which can't be set back. */
export const camp = new Camp(() => TimeMgr.SystemTime, Math.random);
