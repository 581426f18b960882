/** A screen with stores and a few pockets for one item each: a tap on a pocket moves its item back. */
import { playSound } from "../../core/audio/playSound";
import { AddSlotItemIDList } from "../../rules/choices/Packing";
import type { GridItem } from "../../rules/grid/GridItem";
import type { DragView } from "./DragScreen";
import type { GridBagPanel } from "./GridBagPanel";
import { ItemCardScreen } from "./ItemCardScreen";
import { itemDrag } from "./itemDrag";
import type { Pocket } from "./Pocket";

export abstract class PocketScreen<V extends DragView> extends ItemCardScreen<V> {
  protected pockets: Pocket[] = [];
  /** Grids for items that find no room where they came from. */
  protected stores: GridBagPanel[] = [];

  override Hide() {
    super.Hide();
    this.pockets = this.stores = [];
  }

  /** Turns a dragged item upright over a pocket, since pockets are higher than wide. */
  protected override findTarget() {
    super.findTarget();
    const item = itemDrag.selectItemTargetData;
    const isOverPocket = this.pockets.some(({ panel }) => panel === itemDrag.selectItemTargetContainerPanel);
    if (item && isOverPocket && item.width > item.height) this.turnHeld();
  }
  protected override moved(source: GridItem, from: GridBagPanel, to: GridBagPanel) {
    for (const pocket of this.pockets) if (pocket.panel === to) pocket.remember(source, from);
  }

  /** Empties a pocket. The last bag that gives more than two pockets comes out only after the items in the extra ones. */
  protected unpack(i: number) {
    const isBag = (pocket: number) => AddSlotItemIDList.includes(this.pockets[pocket].item?.id ?? "");
    const isLastBag = i < 2 && isBag(i) && !isBag(1 - i);
    const extraPockets = isLastBag ? this.pockets.slice(2) : [];
    [...extraPockets, this.pockets[i]].every((pocket) => this.TryReturnBackItemToSource(pocket));
  }
  /** Returns false when there is no room for the item anywhere. */
  private TryReturnBackItemToSource(pocket: Pocket) {
    this.putBack();
    const { item } = pocket;
    if (!item) return true;
    const view = pocket.panel.viewOf(item);
    const lying = pocket.giveBack(this.stores);
    if (!lying) return false;
    this.land(view && pocket.panel.detachView(item), lying);
    playSound("DragEnd");
    return true;
  }
}
