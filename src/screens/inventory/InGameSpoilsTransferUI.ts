/** A run is over: what it brings home is put into the store for the next ones. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { GridBagRecord } from "../../core/vocabulary/records";
import { GuideStep } from "../../data/save/GuideStep";
import { player } from "../../rules/data";
import { SpoilsTransfer } from "../../rules/end/SpoilsTransfer";
import { Guides } from "../../rules/Guides";
import { InGameSpoilsTransferUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { BagRoom } from "./BagRoom";
import { GridScreen } from "./GridScreen";
import { hand } from "./hand";
import { hasOverlay, learned } from "./learning";
import { storePanel } from "./runPanels";

export class InGameSpoilsTransferUI extends GridScreen<InGameSpoilsTransferUIComponent> {
  static override UIName = "InGameSpoilsTransferUI";
  protected readonly Binding = InGameSpoilsTransferUIComponent;
  private transfer: SpoilsTransfer | null = null;
  private bag: BagRoom | null = null;
  successFunc: (() => void) | null = null;
  private pointsAt: "store" | "exit" | null = null;

  protected override wire(view: InGameSpoilsTransferUIComponent) {
    super.wire(view);
    view.m_QuickTransferBtn.onClick(() => this.putAllAway());
    view.m_SaveBtn.onClick(() => this.save());
    if (Guides.isDue("YiJianZhuangYiSpoils")) Guides.YiJianZhuangYiSpoilsStep = 0;
    else player().AddSaveKey(GuideStep.SafeBoxTransferOut, "true"); // for the reports alone
  }

  Init(
    spoils: GridBagRecord,
    things: readonly string[],
    days: number,
    success: boolean,
    successFunc: (() => void) | null = null,
  ) {
    const { view } = this;
    if (!view) return;
    view.m_DaysText.text = `${days}`;
    view.m_exceedText.text = `${GameHelper.GetExceedPercent(days).toFixed(1)}%`;
    view.m_Result.index = success ? 1 : 0;
    this.successFunc = successFunc;
    this.transfer = new SpoilsTransfer(spoils, things);
    this.bag = new BagRoom(view, this.transfer.bag);
    this.open(this.bag.panel, storePanel(view, this.transfer.store));
    view.m_QuickTransferBtn.m_finger.visible = false;
    const isLed = hasOverlay() && Guides.isDue("YiJianZhuangYiSpoils");
    this.pointsAt = this.isStoreEmpty && !isLed ? "store" : null;
  }
  override Hide() {
    super.Hide();
    this.transfer = this.bag = null;
  }

  override onUpdate() {
    super.onUpdate();
    if (!this.view) return;
    this.bag?.Update();
    const isDone = !this.isStoreEmpty || this.transfer?.isBagEmpty;
    if (this.pointsAt === "store" && isDone) this.pointsAt = "exit";
    const { pointsAt, view } = this;
    view.m_HintMark.visible = pointsAt === "store" && !hand.selectItemUI;
    view.m_SaveBtn.m_finger.visible = pointsAt === "exit" && !hand.selectItemUI;
  }
  private get isStoreEmpty() {
    return this.transfer?.store.GetItemIDList().length === 0;
  }

  private putAllAway() {
    this.putBack();
    if (!Guides.Guidance_YiJianZhuangYi) Guides.YiJianZhuangYiStep = 1;
    if (!Guides.Guidance_YiJianZhuangYiSpoils) Guides.YiJianZhuangYiSpoilsStep = 1;
    const isAllAway = this.transfer?.transferAll();
    if (this.bag) this.flyOver(this.bag.panel);
    if (isAllAway === false) GameHelper.ShowTip("战利品箱放不下了，挑重要的留下。");
  }

  private save() {
    this.putBack();
    if (!Guides.Guidance_YiJianZhuangYiSpoils) Guides.YiJianZhuangYiSpoilsStep = 2;
    const finish = () => {
      const { transfer, successFunc } = this;
      if (!transfer) return;
      transfer.save();
      learned(GuideStep.oneYiJianZhuangYiSpoils);
      this.HideUI("ConfirmDialog");
      this.Hide();
      successFunc?.call(this);
    };
    if (this.transfer?.isBagEmpty !== false) {
      finish();
      return;
    }
    this.ShowUI("ConfirmDialog");
    ModuleCenter.UIModule.GetUI("ConfirmDialog").Init(
      "包里还有东西没有放进战利品箱。现在走，它们就留给这座岛了。",
      finish,
      () => this.HideUI("ConfirmDialog"),
    );
  }

  /** Nobody is there any more to warm himself at it. */
  protected override throwAway() {}
}
