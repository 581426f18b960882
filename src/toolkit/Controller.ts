/** A switch with named pages: one of them is shown at a time, and the component's parts look as it says. */
import type { ControllerFile } from "./format";

export class Controller<Page extends string = string> {
  readonly name: string;
  readonly pages: readonly Page[];
  /** The page at the start. */
  readonly start: Page;
  private now: Page;
  private listener: (() => void) | null = null;

  constructor(
    file: ControllerFile,
    private readonly apply: (controller: Controller, before: string) => void,
  ) {
    this.name = file.name;
    this.pages = file.pages as Page[];
    this.start = (file.start ?? file.pages[0]) as Page;
    this.now = this.start;
  }

  get page(): Page {
    return this.now;
  }
  set page(page: Page) {
    this.select(page);
  }
  get index() {
    return this.pages.indexOf(this.now);
  }
  set index(index: number) {
    this.select(index);
  }

  /** By name or place. A page that doesn't exist changes nothing, so any text may be tried. */
  select(page: string | number) {
    const next = typeof page === "number" ? this.pages[page] : this.pages.find((name) => name === page);
    if (next === undefined || next === this.now) return;
    const before = this.now;
    this.now = next;
    this.apply(this, before);
    this.listener?.();
  }

  /** Called after each change, when all looks as the new page says. Takes the place of what was given before. */
  onChange(listener: (() => void) | null) {
    this.listener = listener;
  }
}
