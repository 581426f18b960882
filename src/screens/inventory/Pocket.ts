/** A pocket for one thing, which remembers where the thing came from. */
import type { GridBag } from "../../rules/grid/GridBag";
import { layBack } from "../../rules/grid/GridDrag";
import type { GridItem } from "../../rules/grid/GridItem";
import type { List } from "../../toolkit/widgets";
import type { GridLayer } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "./GridBagPanel";
import { hand } from "./hand";

/** A thing fills its pocket, but is never more than so many times as large as the cells there. */
const LARGEST = 1.45;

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
    view.m_Slot.greyed = hand.isInDrag && !panel.allowDragIn;
    const shown = item && panel.viewOf(item);
    if (!shown) return;
    shown.m_SlotBg.page = "Empty";
    const { width, height } = view.m_Slot;
    shown.scaleX = shown.scaleY = Math.min(
      LARGEST,
      (1.1 * width) / shown.width,
      (1.1 * height) / shown.height,
    );
    shown.setPlace((width - shown.width) / 2, (height - shown.height) / 2);
  }

  remember(item: GridItem, from: GridBagPanel) {
    this.source = { item, from };
  }
  /** To where it came from, else where there is room. Gives null, and keeps it, when there is none. */
  giveBack(stores: readonly GridBagPanel[]) {
    const { source, panel, item } = this;
    if (!source || !item) return null;
    let lying = layBack(source.item, source.from.container);
    for (const { container } of stores)
      lying ??= container.AutoAddItem(item.id, item.width, item.height, item.state, item.count);
    if (!lying) return null;
    panel.container.TakeItem(panel.container.items.indexOf(item) + 1);
    this.source = null;
    return lying;
  }
}
