/** What most screens with grids are: their card and its tools have the same names. */
import { type Desk, DeskScreen } from "./DeskScreen";
import type { DragView } from "./DragScreen";

export interface GridView extends DragView, Desk {}

export abstract class GridScreen<V extends GridView> extends DeskScreen<V> {
  protected override desk(view: V): Desk {
    return view;
  }
}
