/** Screen that starts an endless run, whose days and points count in the ranking, and opens the ranking. */
import { RankEntryUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { showRunCost } from "../../ui/helper/runs";
import { Screen } from "../../ui/view/Screen";
import { hasRanking } from "../home/hostFeatures";

export class RankEntryUI extends Screen<RankEntryUIComponent> {
  static override UIName = "RankEntryUI";
  protected readonly Binding = RankEntryUIComponent;

  protected override wire(view: RankEntryUIComponent) {
    view.m_alone.page = hasRanking() ? "no" : "yes";
    showRunCost(view.m_btn_go);
    view.m_btn_go.onClick(() => GameHelper.StartEndlessRun());
    view.m_btn_rank.onClick(() => this.ShowUI("RankUI"));
    for (const closer of [view.m_bg, view.m_btn_close]) closer.onClick(() => this.Hide());
  }
}
