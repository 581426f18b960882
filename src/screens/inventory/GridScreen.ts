/** Base of screens with grids whose view holds the widgets of the item card itself, under their usual names. */
import type { DragView } from "./DragScreen";
import { ItemCardScreen, type ItemCardView } from "./ItemCardScreen";

export interface GridView extends DragView, ItemCardView {}

export abstract class GridScreen<V extends GridView> extends ItemCardScreen<V> {
  protected override itemCard(view: V): ItemCardView {
    return view;
  }
}
