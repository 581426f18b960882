/** One of the three mouths of the workshop: it takes a thing, and gives it back until it is eaten. */
import { tables } from "../../rules/data";
import { emptyGrid } from "../../rules/grid/bags";
import type { WorkshopSlotRecord } from "../../rules/space/Workshop";
import { RunKey } from "../../rules/words";
import type { Controller } from "../../toolkit/widgets";
import type { RecoSlotCom, SlotOtherCom } from "../../ui/bindings/InGameUI";
import type { GridBagPanel } from "../inventory/GridBagPanel";
import { hand } from "../inventory/hand";
import { Pocket } from "../inventory/Pocket";
import { shipValue } from "./points";

interface Parts {
  slot: RecoSlotCom;
  /** Lies over it while it is closed, or eats. */
  cover: SlotOtherCom;
  lock: Controller;
}

export class Mouth {
  readonly pocket: Pocket;
  private readonly bag = emptyGrid(2, 3);

  constructor(
    private readonly parts: Parts,
    readonly record: WorkshopSlotRecord,
    ware: GridBagPanel,
    onPress: () => void,
  ) {
    const { data } = record;
    const eaten = data && this.bag.AutoAddItem(data.id, data.width, data.height, data.state, data.count);
    this.pocket = new Pocket(parts.slot, this.bag, onPress);
    if (eaten) this.pocket.remember(eaten, ware);
  }

  /** As it is stored. */
  get thing() {
    return this.bag.ToJson().items[0] ?? null;
  }

  Update(isTaking: boolean) {
    const { record, pocket, parts } = this;
    const isEating = record.workState === 1 && pocket.item?.id === record.id;
    parts.slot.visible = record.isUnlock;
    parts.lock.index = record.isUnlock && !isEating ? 0 : 1;
    parts.cover.m_Mode.page = record.isUnlock ? "1" : "2";
    parts.cover.m_progress.fill = record.day / record.maxDay || 0;
    pocket.Update(isTaking && record.isUnlock);
    this.tell();
  }

  /** Of what lies in it, or would if the player let go. */
  private tell() {
    const { pocket, record, parts } = this;
    const { slot } = parts;
    const isOffered = hand.isInDrag && hand.selectItemTargetContainerPanel === pocket.panel;
    const offered = isOffered ? hand.selectItemTargetData : null;
    const shown = pocket.item ?? offered;
    const row = shown && tables().item.Get(shown.id);
    const isKnown = pocket.item?.id === record.id && record.day > 0;
    slot.m_label.text = offered ? "松手就拆" : "拖来就拆";
    slot.m_label.visible = !pocket.item;
    slot.m_ItemNameTxt.text = pocket.item ? (row?.Name ?? "") : "";
    for (const part of [slot.m_dayBg, slot.m_dayTxt, slot.m_recoBg, slot.m_cog, slot.m_recoTxt])
      part.visible = row !== null;
    if (!row) return;
    slot.m_dayTxt.text = `剩余${isKnown ? record.day : row.RecoTime}天`;
    slot.m_recoTxt.text = `+${Math.round(row.RecoMat * Number(shipValue(RunKey.Space_Ship_RecoMatRatio)))}`;
  }
}
