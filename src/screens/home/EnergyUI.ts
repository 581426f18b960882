/** Shows the energy that is left for runs and how fast it recovers, and offers more of it for a video. */
import { AwardItem, AwardType } from "../../core/vocabulary/awards";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { player, tables } from "../../rules/data";
import { EnergyUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

export class EnergyUI extends Screen<EnergyUIComponent> {
  static override UIName = "EnergyUI";
  override canBeTop = false;
  protected readonly Binding = EnergyUIComponent;

  protected override wire(view: EnergyUIComponent) {
    const { gameRule } = tables();
    view.m_Tip.text = `（每${Math.round(gameRule.GetEnergyRecoverSeconds() / 60)}分钟恢复1点体力）`;
    view.m_Label.text = `体力+${gameRule.GetEnergyGain()}`;
    const { External_VideoAddEnergy: place } = VideoAdPlace;
    GameHelper.SetVideoBtnPage(view.m_GetEneryBtn, place);
    view.m_GetEneryBtn.onClick(() =>
      GameHelper.WatchVideoOrShare(0, () => this.reward(), place, view.m_GetEneryBtn),
    );
    for (const button of [view.m_Bg, view.m_closeBtn]) button.onClick(() => this.Hide());
  }

  private reward() {
    this.Hide();
    const { Energy } = AwardType;
    const award = new AwardItem(Energy, Energy, tables().gameRule.GetEnergyGain());
    GameHelper.GetAwardShow([award], true, EnergyUI.UIName);
  }

  protected override frame({ m_energyText }: EnergyUIComponent) {
    m_energyText.text = `体力 ${player().energy}/${tables().gameRule.GetEnergyMax()}`;
  }
}
