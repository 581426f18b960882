/** Screen with the player's store and his safe box, whose items he takes along on the next run. */
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { gridOf, SafeBoxCreateContainerSaveData } from "../../rules/grid/bags";
import type { GridBag } from "../../rules/grid/GridBag";
import { SafeBoxWareUIComponent } from "../../ui/bindings/InGameUI";
import { GridBagPanel } from "../inventory/GridBagPanel";
import { StoreScreen } from "./StoreScreen";

export class SafeBoxWareUI extends StoreScreen<SafeBoxWareUIComponent> {
  static override UIName = "SafeBoxWareUI";
  static readonly ResearchType = "SafeBox";
  override canBeTop = false;
  protected readonly Binding = SafeBoxWareUIComponent;
  protected readonly facility = SafeBoxWareUI.ResearchType;
  private safeBox: GridBag | null = null;

  protected override wire(view: SafeBoxWareUIComponent) {
    super.wire(view);
    view.m_backBtn.onClick(() => this.leave());
    view.m_CloseBtn.m_finger.visible = false;
  }

  protected override fill(view: SafeBoxWareUIComponent) {
    super.fill(view);
    this.safeBox = gridOf(SafeBoxCreateContainerSaveData(false));
    const panel = new GridBagPanel(view.m_SafeBox);
    panel.slotBgType = "steel";
    panel.Show(this.safeBox);
    this.open(panel, ...this.panels);
  }
  override Hide() {
    super.Hide();
    this.safeBox = null;
  }

  protected override save() {
    super.save();
    if (this.safeBox) player().SetSafeBox(this.safeBox.ToJson().items);
  }
  protected override leave() {
    if (!Guides.Guidance_YiJianZhuangYi) Guides.YiJianZhuangYiStep = 2;
    super.leave();
  }
}
