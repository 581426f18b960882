/** A screen with stores and a few pockets for one item each: a tap on a full pocket moves its item back. */
import { playSound } from "../../core/audio/playSound";
import { AddSlotItemIDList } from "../../rules/choices/Packing";
import type { GridItem } from "../../rules/grid/GridItem";
import { middleOf } from "../../ui/common/middleOf";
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
  /** A pocket's own item makes room for another, unless it is a bag in use. */
  protected override fits(panel: GridBagPanel, column: number, row: number) {
    const item = itemDrag.selectItemTargetData;
    const i = this.pockets.findIndex((pocket) => pocket.panel === panel);
    if (!item || !this.pockets[i]?.item) return super.fits(panel, column, row);
    const { width, height } = panel.container;
    return item.width <= width && item.height <= height && this.pocketsOfBag(i).every((one) => !one.item);
  }
  protected override makeRoom(panel: GridBagPanel) {
    for (const pocket of this.pockets) if (pocket.panel === panel) this.TryReturnBackItemToSource(pocket);
  }
  protected override moved(source: GridItem, from: GridBagPanel, to: GridBagPanel, lying: GridItem | null) {
    if (!lying || !to.container.items.includes(lying)) return;
    for (const pocket of this.pockets) if (pocket.panel === to) pocket.remember(source, from);
  }

  /**
   * Called when a finger comes down on a pocket's item: a selected item takes its place, else the pocket is emptied. The last
   * bag that gives more than two pockets comes out only after the items in the extra ones.
   */
  protected unpack(i: number) {
    if (this.putSelected(middleOf(this.pockets[i].panel.rootUI))) return;
    this.putBack();
    const emptied = [...this.pocketsOfBag(i), this.pockets[i]];
    if (emptied.every((pocket) => this.TryReturnBackItemToSource(pocket))) playSound("DragEnd");
  }
  /** The pockets that close when this one is emptied, because it holds the last bag. */
  private pocketsOfBag(i: number) {
    const isBag = (pocket: number) => AddSlotItemIDList.includes(this.pockets[pocket].item?.id ?? "");
    return i < 2 && isBag(i) && !isBag(1 - i) ? this.pockets.slice(2) : [];
  }
  /** Returns false when there is no room for the item anywhere. */
  private TryReturnBackItemToSource(pocket: Pocket) {
    const { item } = pocket;
    if (!item) return true;
    const view = pocket.panel.viewOf(item);
    const lying = pocket.giveBack(this.stores);
    if (!lying) return false;
    this.land(view && pocket.panel.detachView(item), lying);
    return true;
  }
}
