/** The evening: what was gained is put into the store and the safe box. What stays in the bag goes into the fire. */
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { GuideStep } from "../../data/save/GuideStep";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { Harvest } from "../../rules/choices/Harvest";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { HarvestAreaUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { tell } from "../../ui/helper/open";
import { isBuilt } from "../../ui/unbuilt";
import { BagRoom } from "./BagRoom";
import type { GridBagPanel } from "./GridBagPanel";
import { GridScreen } from "./GridScreen";
import { HarvestHints } from "./HarvestHints";
import { hasOverlay, learned } from "./learning";
import { safePanel, storePanel } from "./runPanels";

export class HarvestAreaUI extends GridScreen<HarvestAreaUIComponent> {
  static override UIName = "HarvestAreaUI";
  override canBeTop = false;
  protected readonly Binding = HarvestAreaUIComponent;
  private harvest: Harvest | null = null;
  private ware: GridBagPanel | null = null;
  private bag: BagRoom | null = null;
  private hints: HarvestHints | null = null;

  protected override wire(view: HarvestAreaUIComponent) {
    super.wire(view);
    view.m_QuickTransferBtn.onClick(() => this.transfer(view));
    view.m_TempAddWareSlotBtn.onClick(() => this.expand(view));
    view.m_SaveBtn.onClick(() => this.leave());
    view.m_GuideBtn.onClick(() => {
      tell("OperationGuideUI", "setShowInfo", HarvestAreaUI.UIName, true);
      this.ShowUI("OperationGuideUI");
    });
    PublisherTracker.TrackAdButton(VideoAdPlace.InGame_ExpandWareSlot);
  }

  Init(store: GridBagRecord, gained: readonly string[]) {
    const { view } = this;
    if (!view) return;
    view.m_Mode.page = RunHelper.GetNowIsSpaceMode() ? "Space" : "Normal";
    this.harvest = new Harvest(store, gained);
    this.bag = new BagRoom(view, this.harvest.bag);
    this.ware = storePanel(view, this.harvest.store);
    this.open(this.bag.panel, this.ware, safePanel(view, this.harvest.safeBox));
    this.hints = new HarvestHints(view, this.harvest);
    showOnlookers(view);
  }

  override Hide() {
    super.Hide();
    this.harvest = this.ware = this.bag = this.hints = null;
  }

  override onUpdate() {
    super.onUpdate();
    if (!this.view || !this.ware) return;
    this.view.m_TempAddWareSlotBtn.visible = this.ware.NeedUnlockSlot();
    this.bag?.Update();
    // They share a place.
    this.view.m_GuideBtn.visible = isBuilt("OperationGuideUI") && !this.view.m_MoreBtn.visible;
    this.hints?.Update();
  }

  private transfer(view: HarvestAreaUIComponent) {
    this.putBack();
    if (!Guides.Guidance_YiJianZhuangYi) Guides.YiJianZhuangYiStep = 1;
    this.hints?.pointAtTransfer(false);
    const isAllAway = this.harvest?.transferAll();
    GameLog.Log("全部收好", isAllAway);
    if (this.bag) this.flyOver(this.bag.panel);
    if (isAllAway !== false) return;
    const canGrow = view.m_TempAddWareSlotBtn.visible;
    if (canGrow && hasOverlay() && !Guides.isDue("YiJianZhuangYi") && Guides.isDue("KuoRong"))
      Guides.KuoRongStep = 0;
    else GameHelper.ShowTip(canGrow ? "仓库放不下了，还有几格没开。" : "仓库满了，挑重要的留下。");
    if (canGrow) this.hints?.pointAtRoom();
  }

  private expand({ m_TempAddWareSlotBtn }: HarvestAreaUIComponent) {
    const open = () => {
      this.UnlockWareSlot();
      this.hints?.pointAtTransfer();
    };
    if (Guides.isDue("KuoRong") && !Guides.isDue("YiJianZhuangYi")) {
      Guides.KuoRongStep = 1;
      learned(GuideStep.oneKuoRong);
      open();
    } else GameHelper.WatchVideoOrShare(0, open, VideoAdPlace.InGame_ExpandWareSlot, m_TempAddWareSlotBtn);
  }
  UnlockWareSlot() {
    if (!this.harvest || !this.ware) return; // the video was longer than the evening
    this.putBack();
    this.ware.SetPage(1);
    this.ware.playOpening(this.harvest.openCells());
    ModuleCenter.AudioModule.PlayOnce(ResPath.GetSound("BoxLock"));
  }

  private leave() {
    this.putBack();
    if (!Guides.Guidance_YiJianZhuangYi) Guides.YiJianZhuangYiStep = 2;
    const finish = () => {
      this.harvest?.leave();
      learned(GuideStep.oneYiJianZhuangYi);
      this.HideUI("ConfirmDialog");
      this.Hide();
    };
    if (this.harvest?.isBagEmpty !== false) {
      finish();
      return;
    }
    this.ShowUI("ConfirmDialog");
    ModuleCenter.UIModule.GetUI("ConfirmDialog").Init(
      "【收获区】还有物资没有放入仓库，离开将会把多余物资丢入火堆，确定离开？",
      finish,
      () => this.HideUI("ConfirmDialog"),
    );
  }
}

/** Whoever is at home looks in. */
function showOnlookers({ m_Heads }: HarvestAreaUIComponent) {
  const ids = RunHelper.GetUnits()
    .filter(({ isDead, isOutside }) => !isDead && !isOutside)
    .map(({ id }) => id);
  m_Heads.itemRenderer = (index, { m_face }) => {
    m_face.url = ResPath.GetIcon(`Peek_${ids[index]}`);
  };
  m_Heads.count = Math.min(4, ids.length);
}
