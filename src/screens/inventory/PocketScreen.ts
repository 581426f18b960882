/** A screen with stores and a few pockets, each for one thing: a tap there gives it back. */
import { play } from "../../core/audio/play";
import { AddSlotItemIDList } from "../../rules/choices/Packing";
import type { GridItem } from "../../rules/grid/GridItem";
import { DeskScreen } from "./DeskScreen";
import type { DragView } from "./DragScreen";
import type { GridBagPanel } from "./GridBagPanel";
import { hand } from "./hand";
import type { Pocket } from "./Pocket";

export abstract class PocketScreen<V extends DragView> extends DeskScreen<V> {
  protected pockets: Pocket[] = [];
  /** Where a thing goes that finds no room where it came from. */
  protected stores: GridBagPanel[] = [];

  override Hide() {
    super.Hide();
    this.pockets = this.stores = [];
  }

  /** A pocket is higher than wide, so a thing goes in upright. */
  protected override findTarget() {
    super.findTarget();
    const item = hand.selectItemTargetData;
    const isOverPocket = this.pockets.some(({ panel }) => panel === hand.selectItemTargetContainerPanel);
    if (item && isOverPocket && item.width > item.height) this.turnHeld();
  }
  protected override moved(source: GridItem, from: GridBagPanel, to: GridBagPanel) {
    for (const pocket of this.pockets) if (pocket.panel === to) pocket.remember(source, from);
  }

  /** Without the bag that holds more than two things, those behind it are given back first. */
  protected unpack(i: number) {
    const isBag = (pocket: number) => AddSlotItemIDList.includes(this.pockets[pocket].item?.id ?? "");
    const isLastBag = i < 2 && isBag(i) && !isBag(1 - i);
    const behind = isLastBag ? this.pockets.slice(2) : [];
    [...behind, this.pockets[i]].every((pocket) => this.TryReturnBackItemToSource(pocket));
  }
  /** False when there is no room for it anywhere. */
  private TryReturnBackItemToSource(pocket: Pocket) {
    this.putBack();
    const { item } = pocket;
    if (!item) return true;
    const view = pocket.panel.viewOf(item);
    const lying = pocket.giveBack(this.stores);
    if (!lying) return false;
    this.land(view && pocket.panel.giveView(item), lying);
    play("DragEnd");
    return true;
  }
}
