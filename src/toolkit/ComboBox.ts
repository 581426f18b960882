/**
 * One of several texts. Its child "face" shows the chosen one; a tap on it opens the child "list", a list of buttons, on the
 * page "yes" of its controller "open".
 */
import type { Button } from "./Button";
import { Component } from "./Component";
import type { List } from "./List";

export class ComboBox extends Component {
  /** What stands behind each text. */
  values: readonly string[] = [];
  private texts: readonly string[] = [];
  private chosen = -1;

  protected override onConstruct() {
    this.face?.onClick(() => this.open(!this.isOpen));
    this.list?.onClickItem((_, index) => {
      this.selectedIndex = index;
      this.open(false);
    });
  }
  private get face() {
    return this.child<Button>("face");
  }
  private get list() {
    return this.child<List<Button>>("list");
  }

  get items() {
    return this.texts;
  }
  set items(texts: readonly string[]) {
    this.texts = texts;
    this.open(false);
    this.selectedIndex = texts.length ? 0 : -1;
  }
  get selectedIndex() {
    return this.chosen;
  }
  set selectedIndex(index: number) {
    this.chosen = Math.min(index, this.texts.length - 1);
    if (this.face) this.face.title = this.texts[this.chosen] ?? "";
  }
  get value() {
    return this.values[this.chosen] ?? "";
  }

  private get isOpen() {
    return this.controller("open")?.page === "yes";
  }
  private open(isOpen: boolean) {
    this.controller("open")?.select(isOpen ? "yes" : "no");
    this.order = isOpen ? 1 : 0; // the list lies over what stands below
    const { list, texts } = this;
    if (!list) return;
    list.itemRenderer = (index, item) => {
      item.title = texts[index];
    };
    list.count = isOpen ? texts.length : 0;
    if (isOpen) list.scrollToItem(this.chosen);
  }
}
