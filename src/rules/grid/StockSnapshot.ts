/**
 * Snapshot of a run's items (store, safe box, and newly gained ones) when a screen showed them. If they change meanwhile,
 * the screen must not overwrite them with its older state.
 */
import type { MainDataComponent } from "../state/MainDataComponent";

export class StockSnapshot {
  private snapshot = this.current;

  constructor(private readonly main: MainDataComponent) {}

  private get current() {
    const { ware, safeBox, newItem } = this.main;
    return JSON.stringify([ware, safeBox, newItem]);
  }
  get isCurrent() {
    return this.snapshot === this.current;
  }
  /** Changes the items from the screen itself, and updates the snapshot. */
  change(effect: () => void) {
    const { isCurrent } = this;
    effect();
    if (isCurrent) this.snapshot = this.current;
  }
}
