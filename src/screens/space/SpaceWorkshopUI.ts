/** The ship's workshop: makes things out of parts, and parts out of things. Days do the work. */
import { play } from "../../core/audio/play";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import type { ItemRow } from "../../data/tables/rows";
import { EventQueue } from "../../rules/events/EventQueue";
import { Guides } from "../../rules/Guides";
import { gridOf, STORE_PAGE } from "../../rules/grid/bags";
import { RunHelper } from "../../rules/RunHelper";
import { unlockSoltPriceList, Workshop } from "../../rules/space/Workshop";
import { type MakeSlotCom, SpaceWorkshopUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { GridBagPanel } from "../inventory/GridBagPanel";
import { hand } from "../inventory/hand";
import { PocketScreen } from "../inventory/PocketScreen";
import { seat } from "./crew";
import { Mouth } from "./Mouth";
import { isFlying, pointsNow, tellTooFew } from "./points";

const tabs = [
  { title: "制作", icon: "hammer", mode: "make" },
  { title: "分解", icon: "screwdriver", mode: "recycle" },
] as const;

export class SpaceWorkshopUI extends PocketScreen<SpaceWorkshopUIComponent> {
  static override UIName = "SpaceWorkshopUI";
  override canBeTop = false;
  protected readonly Binding = SpaceWorkshopUIComponent;
  private workshop: Workshop | null = null;
  private mouths: Mouth[] = [];
  private eventDealIndex = -1;
  private tab = 0;
  /** The free slot for which something is chosen. */
  private chosenSlot = 0;

  protected override desk(view: SpaceWorkshopUIComponent) {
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
    seat("LooksIn", view.m_crewLeft, view.m_crewRight);
    this.renderTabs(view);
    this.renderMaking(view);
  }

  /** The store of the run. */
  SetupWare(record: GridBagRecord) {
    const { view, workshop } = this;
    if (!view || !workshop) return;
    this.eventDealIndex = RunHelper.GetEventDealCom()?.nowIndex ?? -1;
    const ware = new GridBagPanel(view.m_WareGrid, view.m_PageBtnList.m_List, "0");
    ware.Show(gridOf(record, STORE_PAGE));
    this.stores = [ware];
    const parts = [
      { slot: view.m_RecoSlot1, cover: view.m_SlotOther_1, lock: view.m_ResolveLock_1 },
      { slot: view.m_RecoSlot2, cover: view.m_SlotOther_2, lock: view.m_ResolveLock_2 },
      { slot: view.m_RecoSlot3, cover: view.m_SlotOther_3, lock: view.m_ResolveLock_3 },
    ];
    this.mouths = parts.map((part, i) => new Mouth(part, workshop.recycling[i], ware, () => this.unpack(i)));
    this.pockets = this.mouths.map(({ pocket }) => pocket);
    for (const [i, { cover }] of parts.entries()) this.offer("recycling", i, cover);
    this.open(...this.pockets.map(({ panel }) => panel), ware);
  }
  SetShow(visible: boolean) {
    if (this.view) this.view.visible = visible;
    const hasThings = this.stores.some(({ container }) => container.GetItemIDList().length > 0);
    if (hasThings && Guides.getSpaceModeDecomposeGuide()) Guides.SpaceModeDecomposeGuideStep = 1;
  }
  override Hide() {
    this.store();
    super.Hide();
    this.workshop = null;
    this.mouths = [];
  }

  protected override frame(view: SpaceWorkshopUIComponent) {
    super.frame(view);
    view.m_PointCounter.title = pointsNow();
    for (const mouth of this.mouths) mouth.Update(this.isTaking);
  }
  private get isTaking() {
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
    if (this.isTaking && Guides.isLeading("SpaceModeDecomposeGuide")) this.showHint(view);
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
    this.offer("making", slot, view);
  }
  private choose(slot: number) {
    if (this.workshop?.making[slot].modeInd !== 0) return;
    this.putBack();
    this.chosenSlot = slot;
    if (Guides.getSpaceModeSynthesisGuide()) Guides.SpaceModeSynthesisGuideStep = 2;
    this.ShowUI("SpaceSynthesisSelectUI");
    if (this.view) this.view.visible = false;
  }
  /** What the shop gives back. */
  FillMakeSlot(good: ItemRow, slot = this.chosenSlot, isPaid = true) {
    this.workshop?.FillMakeSlot(good, slot, isPaid);
    if (this.view) this.renderMaking(this.view);
  }

  // ---------- closed slots ----------

  private offer(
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
  /** A video may end when the workshop is closed already, and even the run. */
  private unlock(kind: "making" | "recycling", slot: number, isPaid: boolean) {
    const workshop =
      this.workshop ?? (RunHelper.GetNowIsSpaceMode() && RunHelper.GetMainCom() && new Workshop());
    if (!workshop) return;
    if (!workshop.unlock(kind, slot, isPaid)) return tellTooFew();
    play("BoxLock");
    if (this.view) this.renderMaking(this.view);
  }

  // ---------- taking apart ----------

  protected override findTarget() {
    super.findTarget();
    if (this.view) this.endHint(this.view);
  }
  /** How a thing comes into a mouth, until the player takes one. */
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
  /** However the screen is left: what lies in a mouth is no longer in the store. */
  private store() {
    const { workshop } = this;
    const [ware] = this.stores;
    const main = RunHelper.GetMainCom();
    if (!workshop || !ware || !main) return;
    hand.UndoDrag();
    for (const [slot, mouth] of this.mouths.entries()) workshop.CommitRecycleSlot(mouth.thing, slot);
    main.ware = ware.ExportJson();
    GameLog.Log("SpaceWorkshopUI", main.ware, workshop.recycling);
  }
}
