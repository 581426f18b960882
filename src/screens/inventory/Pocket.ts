/** A slot for one item, which remembers where the item came from. */
import type { GridBag } from "../../rules/grid/GridBag";
import { putBack } from "../../rules/grid/GridDrag";
import type { GridItem } from "../../rules/grid/GridItem";
import type { List } from "../../toolkit/widgets";
import type { GridLayer } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "./GridBagPanel";
import { itemDrag } from "./itemDrag";

/** Largest scale of an item that fills its pocket, compared with its size in a grid. */
const MAX_ITEM_SCALE = 1.45;

export class Pocket {
  readonly panel: GridBagPanel;
  private source: { item: GridItem; from: GridBagPanel } | null = null;

  constructor(
    private readonly view: { readonly m_Slot: List<GridLayer> },
    slot: GridBag,
    onPress: () => void,
  ) {
    this.panel = new GridBagPanel(view.m_Slot);
    this.panel.slotBgType = "Empty";
    this.panel.allowDragOut = this.panel.allowDragIn = false;
    this.panel.allowSlotWarnAutoRot = true;
    this.panel.onPress = onPress;
    this.panel.Show(slot);
  }

  get item() {
    return this.panel.container.items.find((item) => item !== null) ?? null;
  }

  Update(isOpen: boolean) {
    const { panel, view, item } = this;
    panel.allowDragIn = isOpen && !item;
    view.m_Slot.greyed = itemDrag.isInDrag && !panel.allowDragIn;
    const itemView = item && panel.viewOf(item);
    if (!itemView) return;
    itemView.m_SlotBg.page = "Empty";
    const { width, height } = view.m_Slot;
    itemView.scaleX = itemView.scaleY = Math.min(
      MAX_ITEM_SCALE,
      (1.1 * width) / itemView.width,
      (1.1 * height) / itemView.height,
    );
    itemView.setPosition((width - itemView.width) / 2, (height - itemView.height) / 2);
  }

  remember(item: GridItem, from: GridBagPanel) {
    this.source = { item, from };
  }
  /**
   * Moves the item back to where it came from, else to any store with room. Returns the item at its new place; without room the
   * item stays here, and the result is null.
   */
  giveBack(stores: readonly GridBagPanel[]) {
    const { source, panel, item } = this;
    if (!source || !item) return null;
    let lying = putBack(source.item, source.from.container);
    for (const { container } of stores)
      lying ??= container.AutoAddItem(item.id, item.width, item.height, item.state, item.count);
    if (!lying) return null;
    panel.container.TakeItem(panel.container.items.indexOf(item) + 1);
    this.source = null;
    return lying;
  }
}
