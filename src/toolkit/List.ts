/** A scrollable list: copies of one component, in rows or columns. */
import { Node } from "../engine/node/Node";
import { Component } from "./Component";
import { flow } from "./flow";
import type { ListFile } from "./format";
import { Scroller } from "./Scroller";
import type { Area, Widget } from "./Widget";

export class List<Item = Component> extends Component {
  /** Fills an item. Called for each item in order when `count` is set. */
  itemRenderer: ((index: number, item: Item) => void) | null = null;
  /** Removed items, to be used again. */
  private readonly pool: Widget[] = [];
  private readonly scroller: Scroller | null = null;
  /** Many items are being changed; the layout is updated once at the end. */
  private isBatching = false;

  constructor(
    private readonly options: ListFile,
    private readonly make: (url: string) => Widget,
  ) {
    super();
    if (!options.scroll) return;
    this.childContainer = this.node.addChild(new Node());
    this.clip = true;
    const axis = options.scroll === "down" ? "y" : "x";
    this.scroller = new Scroller(this, this.childContainer, axis, options.page ?? 0, () =>
      this.hideOutsideItems(),
    );
  }

  // ---------- items ----------

  /** The address of the component that items are made of. */
  get itemUrl() {
    return this.options.item ?? "";
  }

  get count() {
    return this.children.length;
  }
  /** Adds or removes items until there are `count`, and calls `itemRenderer` for each of them. */
  set count(count: number) {
    this.batch(() => {
      while (this.count < count) this.addItem();
      this.recycle(this.children.slice(count));
      for (const [index, item] of this.children.entries()) this.itemRenderer?.(index, item as Item);
    });
  }

  /** Adds an item. One from the pool still looks as it did when it was last used. */
  addItem(): Item {
    return this.addChild(this.pool.pop() ?? this.make(this.itemUrl)) as Item;
  }
  /** Removes all items. */
  clear() {
    this.batch(() => this.recycle([...this.children]));
  }
  private recycle(items: Widget[]) {
    for (const item of items) item.remove();
    this.pool.push(...items);
  }

  itemAt(index: number) {
    return (this.children[index] as Item | undefined) ?? null;
  }
  /** Sets the only listener for taps on items. */
  onClickItem(run: (item: Item, index: number) => void) {
    this.onClick((event) => {
      const index = this.children.findIndex((item) => {
        const { x, y } = item.fromStage(event.x, event.y);
        return x >= 0 && y >= 0 && x < item.width && y < item.height;
      });
      if (index >= 0) run(this.children[index] as Item, index);
    });
  }

  override addChild<W extends Widget>(child: W, index?: number): W {
    super.addChild(child, index);
    child.areaListeners = [...child.areaListeners, this.onItemResize];
    this.layOutItems();
    return child;
  }
  override removeChild(child: Widget) {
    if (child.parent !== this) return;
    child.areaListeners = child.areaListeners.filter((one) => one !== this.onItemResize);
    child.setHidden("list", false);
    super.removeChild(child);
    this.layOutItems();
  }

  // ---------- layout ----------

  private readonly onItemResize = (before: Area, now: Area) => {
    if (before.width !== now.width || before.height !== now.height) this.layOutItems();
  };

  private batch(change: () => void) {
    this.isBatching = true;
    try {
      change();
    } finally {
      this.isBatching = false;
      this.layOutItems();
    }
  }

  private layOutItems() {
    if (this.isBatching || this.disposed) return;
    const end = flow(this.children, this.options, this.area);
    this.scroller?.setMaxPosition(this.options.scroll === "down" ? end.y - this.height : end.x - this.width);
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    this.layOutItems();
  }

  // ---------- scrolling ----------

  /** Distance from the start of the list, in px. */
  get scrollPosition() {
    return this.scroller?.position ?? 0;
  }
  set scrollPosition(position: number) {
    this.scrollTo(position);
  }
  scrollTo(position: number, animated = false) {
    this.scroller?.scrollTo(position, animated);
  }
  /** Scrolls just far enough to show an item, or with `alignStart` until it is at the start of the visible part. */
  scrollToItem(index: number, { animated = false, alignStart = false } = {}) {
    const item = this.children[index];
    if (!item) return;
    const down = this.options.scroll === "down";
    const [start, size, room] = down ? [item.y, item.height, this.height] : [item.x, item.width, this.width];
    const before = start - (this.options.border?.[down ? 1 : 0] ?? 0);
    const nearest = Math.min(before, Math.max(this.scrollPosition, start + size - room));
    this.scrollTo(alignStart ? before : nearest, animated);
  }
  /** Whether the player can scroll the list. */
  get touchScroll() {
    return this.scroller?.touchable ?? false;
  }
  set touchScroll(on: boolean) {
    if (this.scroller) this.scroller.touchable = on;
  }

  /** Hides items outside the visible part, so that they aren't drawn. */
  private hideOutsideItems() {
    const { scrollPosition: start, options, width, height } = this;
    const down = options.scroll === "down";
    for (const item of this.children) {
      const { left, top, width: w, height: h } = item.area;
      const [from, to] = down ? [top, top + h] : [left, left + w];
      item.setHidden("list", to <= start || from >= start + (down ? height : width));
    }
  }

  override dispose() {
    if (this.disposed) return;
    this.isBatching = true;
    this.scroller?.stop();
    for (const item of this.pool) item.dispose();
    super.dispose();
  }
}
