/** Centres lists with few items. */
import type { Component, List } from "../../toolkit/widgets";

/** Centres a horizontal list in its parent by its first `maxVisible` items. */
export function centre<Item extends Component>(list: List<Item>, maxVisible = list.count) {
  const last = list.itemAt(Math.min(maxVisible, list.count) - 1);
  if (last && list.parent) list.x = (list.parent.width - last.x - last.width) / 2;
}
