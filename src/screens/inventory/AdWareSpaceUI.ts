/** In the evening not everything has found room: for a video the store gets more. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { AdWareSpaceUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

export class AdWareSpaceUI extends Screen<AdWareSpaceUIComponent> {
  static override UIName = "AdWareSpaceUI";
  override canBeTop = false;
  protected readonly Binding = AdWareSpaceUIComponent;

  protected override wire(view: AdWareSpaceUIComponent) {
    const { m_videoBtn, m_Bg, m_closeBtn } = view;
    const place = VideoAdPlace.InGame_TemporaryWareSlot;
    GameHelper.SetVideoBtnPage(m_videoBtn, place);
    m_videoBtn.onClick(() => GameHelper.WatchVideoOrShare(0, () => this.reward(), place, m_videoBtn));
    for (const way of [m_Bg, m_closeBtn]) way.onClick(() => this.Hide());
  }

  private reward() {
    this.Hide();
    ModuleCenter.UIModule.GetUI("HarvestAreaUI").UnlockWareSlot();
  }
}
