/** To stay for good: a run without an end, whose days count in the queue for the boat. */
import { RankEntryUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { hasRanking } from "../home/hosts";

export class RankEntryUI extends Screen<RankEntryUIComponent> {
  static override UIName = "RankEntryUI";
  protected readonly Binding = RankEntryUIComponent;

  protected override wire(view: RankEntryUIComponent) {
    view.m_alone.page = hasRanking() ? "no" : "yes";
    view.m_btn_go.onClick(() => GameHelper.StartEndlessRun());
    view.m_btn_rank.onClick(() => this.ShowUI("RankUI"));
    for (const way of [view.m_bg, view.m_btn_close]) way.onClick(() => this.Hide());
  }
}
