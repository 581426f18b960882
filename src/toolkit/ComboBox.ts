/**
 * A drop-down list of texts. The child "face" shows the selected text; a tap on it opens the child "list", a list of buttons,
 * which is shown on the page "yes" of the controller "open".
 */
import type { Button } from "./Button";
import { Component } from "./Component";
import type { List } from "./List";

export class ComboBox extends Component {
  /** The value of each item, in the order of `items`. */
  values: readonly string[] = [];
  private texts: readonly string[] = [];
  private chosenIndex = -1;

  protected override onConstruct() {
    this.face?.onClick(() => this.setOpen(!this.isOpen));
    this.list?.onClickItem((_, index) => {
      this.selectedIndex = index;
      this.setOpen(false);
    });
  }
  private get face() {
    return this.child<Button>("face");
  }
  private get list() {
    return this.child<List<Button>>("list");
  }

  /** The texts to choose from. */
  get items() {
    return this.texts;
  }
  set items(texts: readonly string[]) {
    this.texts = texts;
    this.setOpen(false);
    this.selectedIndex = texts.length ? 0 : -1;
  }
  get selectedIndex() {
    return this.chosenIndex;
  }
  set selectedIndex(index: number) {
    this.chosenIndex = Math.min(index, this.texts.length - 1);
    if (this.face) this.face.title = this.texts[this.chosenIndex] ?? "";
  }
  /** The value of the selected item; "" for none. */
  get value() {
    return this.values[this.chosenIndex] ?? "";
  }

  private get isOpen() {
    return this.controller("open")?.page === "yes";
  }
  private setOpen(isOpen: boolean) {
    this.controller("open")?.select(isOpen ? "yes" : "no");
    this.order = isOpen ? 1 : 0; // an open list covers the widgets below it
    const { list, texts } = this;
    if (!list) return;
    list.itemRenderer = (index, item) => {
      item.title = texts[index];
    };
    list.count = isOpen ? texts.length : 0;
    if (isOpen) list.scrollToItem(this.chosenIndex);
  }
}
