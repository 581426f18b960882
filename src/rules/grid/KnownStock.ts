/**
 * What a run has in its store, its safe box and its bag, as a screen knows it. Should anything have changed there meanwhile, then
 * that counts, and no older order is put over it.
 */
import type { MainDataComponent } from "../state/MainDataComponent";

export class KnownStock {
  private known = this.now;

  constructor(private readonly main: MainDataComponent) {}

  private get now() {
    const { ware, safeBox, newItem } = this.main;
    return JSON.stringify([ware, safeBox, newItem]);
  }
  get isCurrent() {
    return this.known === this.now;
  }
  /** What the screen changes there itself, it knows. */
  change(effect: () => void) {
    const { isCurrent } = this;
    effect();
    if (isCurrent) this.known = this.now;
  }
}
