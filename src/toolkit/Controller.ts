/** A state switch of a component: it has named pages, and the component's children look as the selected page says. */
import type { ControllerFile } from "./format";

export class Controller<Page extends string = string> {
  readonly name: string;
  readonly pages: readonly Page[];
  /** The page that is selected at the start. */
  readonly start: Page;
  private currentPage: Page;
  private listener: (() => void) | null = null;

  constructor(
    file: ControllerFile,
    private readonly onPageChange: (controller: Controller, before: string) => void,
  ) {
    this.name = file.name;
    this.pages = file.pages as Page[];
    this.start = (file.start ?? file.pages[0]) as Page;
    this.currentPage = this.start;
  }

  get page(): Page {
    return this.currentPage;
  }
  set page(page: Page) {
    this.select(page);
  }
  get index() {
    return this.pages.indexOf(this.currentPage);
  }
  set index(index: number) {
    this.select(index);
  }

  /** Selects a page by its name or index. If there is no such page nothing changes. */
  select(page: string | number) {
    const next = typeof page === "number" ? this.pages[page] : this.pages.find((name) => name === page);
    if (next === undefined || next === this.currentPage) return;
    const previousPage = this.currentPage;
    this.currentPage = next;
    this.onPageChange(this, previousPage);
    this.listener?.();
  }

  /** Sets the only listener, which is called after the component looks as the new page says. */
  onChange(listener: (() => void) | null) {
    this.listener = listener;
  }
}
