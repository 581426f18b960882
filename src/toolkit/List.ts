/** Copies of one component in rows or columns, as many as code asks for, which a finger can scroll. */
import { Node } from "../engine/node/Node";
import { Component } from "./Component";
import { flow } from "./flow";
import type { ListFile } from "./format";
import { Scroller } from "./Scroller";
import type { Area, Widget } from "./Widget";

export class List<Item = Component> extends Component {
  /** Called for each item when `count` is set, in order. */
  itemRenderer: ((index: number, item: Item) => void) | null = null;
  private readonly pool: Widget[] = [];
  private readonly scroller: Scroller | null = null;
  /** While many items change, they are placed once at the end. */
  private busy = false;

  constructor(
    private readonly how: ListFile,
    private readonly make: (url: string) => Widget,
  ) {
    super();
    if (!how.scroll) return;
    this.ground = this.node.addChild(new Node());
    this.clip = true;
    const axis = how.scroll === "down" ? "y" : "x";
    this.scroller = new Scroller(this, this.ground, axis, how.page ?? 0, () => this.cull());
  }

  // ---------- items ----------

  /** The address of the component that items are made of. */
  get itemUrl() {
    return this.how.item ?? "";
  }

  get count() {
    return this.children.length;
  }
  /** Makes so many items, and has each of them rendered before it returns. */
  set count(count: number) {
    this.together(() => {
      while (this.count < count) this.addItem();
      this.keep(this.children.slice(count));
      for (const [index, item] of this.children.entries()) this.itemRenderer?.(index, item as Item);
    });
  }

  /** One more, from the pool if there is one; it looks as it did when it was last used. */
  addItem(): Item {
    return this.addChild(this.pool.pop() ?? this.make(this.itemUrl)) as Item;
  }
  /** All items go to the pool. */
  clear() {
    this.together(() => this.keep([...this.children]));
  }
  private keep(items: Widget[]) {
    for (const item of items) item.remove();
    this.pool.push(...items);
  }

  itemAt(index: number) {
    return (this.children[index] as Item | undefined) ?? null;
  }
  /** Taps anywhere on an item. Takes the place of what was given before. */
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
    child.followers = [...child.followers, this.resized];
    this.arrange();
    return child;
  }
  override removeChild(child: Widget) {
    if (child.parent !== this) return;
    child.followers = child.followers.filter((one) => one !== this.resized);
    child.hide("list", false);
    super.removeChild(child);
    this.arrange();
  }

  // ---------- places ----------

  private readonly resized = (before: Area, now: Area) => {
    if (before.width !== now.width || before.height !== now.height) this.arrange();
  };

  private together(change: () => void) {
    this.busy = true;
    try {
      change();
    } finally {
      this.busy = false;
      this.arrange();
    }
  }

  private arrange() {
    if (this.busy || this.disposed) return;
    const end = flow(this.children, this.how, this.area);
    this.scroller?.fit(this.how.scroll === "down" ? end.y - this.height : end.x - this.width);
  }

  protected override onResize(before: Area) {
    super.onResize(before);
    this.arrange();
  }

  // ---------- scrolling ----------

  /** In px from the start. */
  get scrollPosition() {
    return this.scroller?.position ?? 0;
  }
  set scrollPosition(position: number) {
    this.scrollTo(position);
  }
  scrollTo(position: number, softly = false) {
    this.scroller?.go(position, softly);
  }
  /** Brings an item into view, or to the very start of the window. */
  scrollToItem(index: number, { softly = false, first = false } = {}) {
    const item = this.children[index];
    if (!item) return;
    const down = this.how.scroll === "down";
    const [start, size, room] = down ? [item.y, item.height, this.height] : [item.x, item.width, this.width];
    const before = start - (this.how.border?.[down ? 1 : 0] ?? 0);
    const nearest = Math.min(before, Math.max(this.scrollPosition, start + size - room));
    this.scrollTo(first ? before : nearest, softly);
  }
  /** Whether a finger can scroll it. */
  get touchScroll() {
    return this.scroller?.touchable ?? false;
  }
  set touchScroll(on: boolean) {
    if (this.scroller) this.scroller.touchable = on;
  }

  /** What lies outside the window costs nothing. */
  private cull() {
    const { scrollPosition: start, how, width, height } = this;
    const down = how.scroll === "down";
    for (const item of this.children) {
      const { left, top, width: w, height: h } = item.area;
      const [from, to] = down ? [top, top + h] : [left, left + w];
      item.hide("list", to <= start || from >= start + (down ? height : width));
    }
  }

  override dispose() {
    if (this.disposed) return;
    this.busy = true;
    this.scroller?.stop();
    for (const item of this.pool) item.dispose();
    super.dispose();
  }
}
