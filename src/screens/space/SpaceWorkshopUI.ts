/** Screen of the ship's workshop: it makes items for resource points, and takes items apart for points. Both take some days. */
import { playSound } from "../../core/audio/playSound";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import type { ItemRow } from "../../data/tables/rows";
import { EventQueue } from "../../rules/events/EventQueue";
import { Guides } from "../../rules/Guides";
import { gridOf, STORE_PAGE_ROWS } from "../../rules/grid/bags";
import { RunHelper } from "../../rules/RunHelper";
import { unlockSoltPriceList, Workshop } from "../../rules/space/Workshop";
import { type MakeSlotCom, SpaceWorkshopUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { GridBagPanel } from "../inventory/GridBagPanel";
import { itemDrag } from "../inventory/itemDrag";
import { PocketScreen } from "../inventory/PocketScreen";
import { RecyclingSlot } from "./RecyclingSlot";
import { isFlying, resourcePoints, showNotEnoughPoints } from "./shipState";
import { showCrew } from "./showCrew";

const tabs = [
  { title: "制作", icon: "hammer", mode: "make" },
  { title: "分解", icon: "screwdriver", mode: "recycle" },
] as const;

export class SpaceWorkshopUI extends PocketScreen<SpaceWorkshopUIComponent> {
  static override UIName = "SpaceWorkshopUI";
  override canBeTop = false;
  protected readonly Binding = SpaceWorkshopUIComponent;
  private workshop: Workshop | null = null;
  private recyclingSlots: RecyclingSlot[] = [];
  private eventDealIndex = -1;
  /** Index of the shown page in `tabs`. */
  private tab = 0;
  /** Index of the free slot for which the player chooses an item. */
  private chosenSlot = 0;

  protected override itemCard(view: SpaceWorkshopUIComponent) {
    return {
      m_Type: view.m_Type,
      m_Quality: view.m_QualityCtrl,
      m_ItemShowPoint: view.m_ItemShowPoint,
      m_EditInfo: view.m_nameTxt,
      m_ItemInfoText: view.m_ItemInfoTxt,
      m_ItemEffectList: view.m_ItemEffectList,
      m_RotBtn: view.m_RotBtn,
      m_DelBtn: view.m_BurnBtn,
      m_CancelEditBtn: view.m_CancelEditBtn,
    };
  }

  protected override wire(view: SpaceWorkshopUIComponent) {
    super.wire(view);
    this.tab = 0;
    this.workshop = new Workshop();
    view.m_VariantCtrl.page = isFlying() ? "flying" : "landed";
    view.m_fingerEnter.visible = false;
    view.m_CloseBtn.onClick(() => this.close());
    showCrew("LooksIn", view.m_crewLeft, view.m_crewRight);
    this.renderTabs(view);
    this.renderMaking(view);
  }

  /** Shows the run's store, and the slots that take items apart. */
  SetupWare(record: GridBagRecord) {
    const { view, workshop } = this;
    if (!view || !workshop) return;
    this.eventDealIndex = RunHelper.GetEventDealCom()?.nowIndex ?? -1;
    const ware = new GridBagPanel(view.m_WareGrid, view.m_PageBtnList.m_List, "0");
    ware.Show(gridOf(record, STORE_PAGE_ROWS));
    this.stores = [ware];
    const parts = [
      { slot: view.m_RecoSlot1, cover: view.m_SlotOther_1, lock: view.m_ResolveLock_1 },
      { slot: view.m_RecoSlot2, cover: view.m_SlotOther_2, lock: view.m_ResolveLock_2 },
      { slot: view.m_RecoSlot3, cover: view.m_SlotOther_3, lock: view.m_ResolveLock_3 },
    ];
    this.recyclingSlots = parts.map(
      (part, i) => new RecyclingSlot(part, workshop.recycling[i], ware, () => this.unpack(i)),
    );
    this.pockets = this.recyclingSlots.map(({ pocket }) => pocket);
    for (const [i, { cover }] of parts.entries()) this.wireUnlockButtons("recycling", i, cover);
    this.open(...this.pockets.map(({ panel }) => panel), ware);
  }
  SetShow(visible: boolean) {
    if (this.view) this.view.visible = visible;
    const hasItems = this.stores.some(({ container }) => container.GetItemIDList().length > 0);
    if (hasItems && Guides.getSpaceModeDecomposeGuide()) Guides.SpaceModeDecomposeGuideStep = 1;
  }
  override Hide() {
    this.saveItems();
    super.Hide();
    this.workshop = null;
    this.recyclingSlots = [];
  }

  protected override frame(view: SpaceWorkshopUIComponent) {
    super.frame(view);
    view.m_PointCounter.title = resourcePoints();
    for (const slot of this.recyclingSlots) slot.Update(this.isRecycling);
  }
  private get isRecycling() {
    return tabs[this.tab].mode === "recycle";
  }

  private renderTabs(view: SpaceWorkshopUIComponent) {
    view.m_ModeCtrl.page = tabs[this.tab].mode;
    view.m_ModeTabList.itemRenderer = (i, tab) => {
      tab.title = tabs[i].title;
      tab.icon = ResPath.GetToolkit_Icon(tabs[i].icon);
      tab.m_state.page = i === this.tab ? "selected" : "up";
      tab.onClick(() => this.turnTo(view, i));
    };
    view.m_ModeTabList.count = tabs.length;
  }
  private turnTo(view: SpaceWorkshopUIComponent, tab: number) {
    this.putBack();
    this.tab = tab;
    this.endHint(view);
    this.renderTabs(view);
    if (this.isRecycling && Guides.isLeading("SpaceModeDecomposeGuide")) this.showHint(view);
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetUISound("Click"));
  }

  // ---------- making ----------

  private renderMaking(view: SpaceWorkshopUIComponent) {
    const slots = this.workshop?.making ?? [];
    view.m_MakeSlotList.itemRenderer = (i, slot) => this.renderSlot(slot, i);
    view.m_MakeSlotList.count = slots.length;
  }
  private renderSlot(view: MakeSlotCom, slot: number) {
    const { workshop } = this;
    if (!workshop) return;
    const { id, day, maxDay, modeInd } = workshop.making[slot];
    const good = workshop.FindItemRow(id);
    view.m_Mode.index = modeInd;
    view.m_ItemNameTxt.text = good?.Name ?? "";
    view.m_ComItemBtn.m_ItemPng.url = good ? ResPath.GetIcon(good.Res) : "";
    view.m_progress.fill = day / maxDay || 0;
    view.m_dayTxt.text = `剩余${day}天`;
    view.m_ComItemBtn.onClick(() => this.choose(slot));
    this.wireUnlockButtons("making", slot, view);
  }
  private choose(slot: number) {
    if (this.workshop?.making[slot].modeInd !== 0) return;
    this.putBack();
    this.chosenSlot = slot;
    if (Guides.getSpaceModeSynthesisGuide()) Guides.SpaceModeSynthesisGuideStep = 2;
    this.ShowUI("SpaceSynthesisSelectUI");
    if (this.view) this.view.visible = false;
  }
  /** Called with the item that the player has chosen. */
  FillMakeSlot(good: ItemRow, slot = this.chosenSlot, isPaid = true) {
    this.workshop?.FillMakeSlot(good, slot, isPaid);
    if (this.view) this.renderMaking(this.view);
  }

  // ---------- closed slots ----------

  /** Wires the buttons that unlock a slot for points, or for a video ad. */
  private wireUnlockButtons(
    kind: "making" | "recycling",
    slot: number,
    { m_unlockBtn, m_videoUnlockBtn }: Pick<MakeSlotCom, "m_unlockBtn" | "m_videoUnlockBtn">,
  ) {
    const place =
      kind === "making"
        ? VideoAdPlace.InGame_SpaceUnlockMakeSlot
        : VideoAdPlace.InGame_SpaceUnlockResolveSlot;
    m_unlockBtn.title = `x${unlockSoltPriceList[slot]}`;
    m_unlockBtn.onClick(() => this.unlock(kind, slot, true));
    GameHelper.SetVideoBtnPage(m_videoUnlockBtn, place);
    m_videoUnlockBtn.onClick(() => {
      if (this.workshop?.isOpen(kind, slot)) return;
      GameHelper.WatchVideoOrShare(0, () => this.unlock(kind, slot, false), place, m_videoUnlockBtn);
    });
  }
  /** After a video the workshop may be closed already, or even the run may be over. */
  private unlock(kind: "making" | "recycling", slot: number, isPaid: boolean) {
    const workshop =
      this.workshop ?? (RunHelper.GetNowIsSpaceMode() && RunHelper.GetMainCom() && new Workshop());
    if (!workshop) return;
    if (!workshop.unlock(kind, slot, isPaid)) return showNotEnoughPoints();
    playSound("BoxLock");
    if (this.view) this.renderMaking(this.view);
  }

  // ---------- taking apart ----------

  protected override findTarget() {
    super.findTarget();
    if (this.view) this.endHint(this.view);
  }
  /** Shows how to drag an item into a slot, until the player drags one. */
  private showHint(view: SpaceWorkshopUIComponent) {
    Guides.finish("SpaceModeDecomposeGuide");
    view.m_DragHint.visible = view.m_fingerEnter.visible = true;
    view.m_DragHintAni.play(0);
  }
  private endHint(view: SpaceWorkshopUIComponent) {
    view.m_DragHintAni.stop();
    view.m_DragHint.visible = view.m_fingerEnter.visible = false;
  }

  private close() {
    EventQueue.FinishDeal(this.eventDealIndex);
    this.Hide();
  }
  /** Saves store and slots. It must happen however the screen is closed, as items in a slot are no longer in the store. */
  private saveItems() {
    const { workshop } = this;
    const [ware] = this.stores;
    const main = RunHelper.GetMainCom();
    if (!workshop || !ware || !main) return;
    itemDrag.UndoDrag();
    for (const [i, { savedItem }] of this.recyclingSlots.entries()) workshop.CommitRecycleSlot(savedItem, i);
    main.ware = ware.ExportJson();
    GameLog.Log("SpaceWorkshopUI", main.ware, workshop.recycling);
  }
}
