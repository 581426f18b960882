/** One of the workshop's three slots that take items apart. The player can take the item back until that is done. */
import { tables } from "../../rules/data";
import { emptyGrid } from "../../rules/grid/bags";
import type { WorkshopSlotRecord } from "../../rules/space/Workshop";
import { RunKey } from "../../rules/words";
import type { Controller } from "../../toolkit/widgets";
import type { RecoSlotCom, SlotOtherCom } from "../../ui/bindings/InGameUI";
import type { GridBagPanel } from "../inventory/GridBagPanel";
import { itemDrag } from "../inventory/itemDrag";
import { Pocket } from "../inventory/Pocket";
import { shipValue } from "./shipState";

interface SlotWidgets {
  slot: RecoSlotCom;
  /** Lies over the slot while it is locked, or at work. */
  cover: SlotOtherCom;
  lock: Controller;
}

export class RecyclingSlot {
  readonly pocket: Pocket;
  private readonly bag = emptyGrid(2, 3);

  constructor(
    private readonly widgets: SlotWidgets,
    readonly record: WorkshopSlotRecord,
    ware: GridBagPanel,
    onPress: () => void,
  ) {
    const { data } = record;
    const item = data && this.bag.AutoAddItem(data.id, data.width, data.height, data.state, data.count);
    this.pocket = new Pocket(widgets.slot, this.bag, onPress);
    if (item) this.pocket.remember(item, ware);
  }

  /** The item in the slot as it is saved; null if the slot is empty. */
  get savedItem() {
    return this.bag.ToJson().items[0] ?? null;
  }

  /** `canAccept`: the workshop shows the page on which items are taken apart. */
  Update(canAccept: boolean) {
    const { record, pocket, widgets } = this;
    const isWorking = record.workState === 1 && pocket.item?.id === record.id;
    widgets.slot.visible = record.isUnlock;
    widgets.lock.index = record.isUnlock && !isWorking ? 0 : 1;
    widgets.cover.m_Mode.page = record.isUnlock ? "1" : "2";
    widgets.cover.m_progress.fill = record.day / record.maxDay || 0;
    pocket.Update(canAccept && record.isUnlock);
    this.showItemInfo();
  }

  /** Shows the days and points for the item in the slot, or for one that the player holds over it. */
  private showItemInfo() {
    const { pocket, record, widgets } = this;
    const { slot } = widgets;
    const isHeldOver = itemDrag.isInDrag && itemDrag.selectItemTargetContainerPanel === pocket.panel;
    const heldItem = isHeldOver ? itemDrag.selectItemTargetData : null;
    const shown = pocket.item ?? heldItem;
    const row = shown && tables().item.Get(shown.id);
    const hasBegun = pocket.item?.id === record.id && record.day > 0;
    slot.m_label.text = heldItem ? "松手就拆" : "拖来就拆";
    slot.m_label.visible = !pocket.item;
    slot.m_ItemNameTxt.text = pocket.item ? (row?.Name ?? "") : "";
    for (const part of [slot.m_dayBg, slot.m_dayTxt, slot.m_recoBg, slot.m_cog, slot.m_recoTxt])
      part.visible = row !== null;
    if (!row) return;
    slot.m_dayTxt.text = `剩余${hasBegun ? record.day : row.RecoTime}天`;
    slot.m_recoTxt.text = `+${Math.round(row.RecoMat * Number(shipValue(RunKey.Space_Ship_RecoMatRatio)))}`;
  }
}
