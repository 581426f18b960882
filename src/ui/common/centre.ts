/** Lists of a few things. */
import type { Component, List } from "../../toolkit/widgets";

/** What stands beside each other, at most so many, stands in the middle. */
export function centre<Item extends Component>(list: List<Item>, most = list.count) {
  const last = list.itemAt(Math.min(most, list.count) - 1);
  if (last && list.parent) list.x = (list.parent.width - last.x - last.width) / 2;
}
