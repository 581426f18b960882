/** Screen that starts a run in space mode, whose spaceship stands in a museum. */
import { ResPath } from "../../core/res/ResPath";
import { SpaceModeEntryUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { showRunCost } from "../../ui/helper/runs";
import { Screen } from "../../ui/view/Screen";

export class SpaceModeEntryUI extends Screen<SpaceModeEntryUIComponent> {
  static override UIName = "SpaceModeEntryUI";
  protected readonly Binding = SpaceModeEntryUIComponent;

  protected override wire(view: SpaceModeEntryUIComponent) {
    view.m_Icon.url = ResPath.GetCommon("SpaceMode");
    showRunCost(view.m_btn_go);
    view.m_btn_go.onClick(() => GameHelper.StartSpaceRun());
    view.m_btn_close.onClick(() => this.Hide());
  }
}
