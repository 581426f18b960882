/** The greeting at the start of a run, which disappears by itself. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { RunHelper } from "../../rules/RunHelper";
import { GameStartUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class GameStartUI extends Screen<GameStartUIComponent> {
  static override UIName = "GameStartUI";
  override canBeTop = false;
  protected readonly Binding = GameStartUIComponent;

  protected override wire(view: GameStartUIComponent) {
    view.visible = false;
  }

  Init(run: number) {
    if (!this.view) return;
    const isVisit = RunHelper.GetNowIsSpaceMode();
    this.view.m_info.text = isVisit ? `欢迎参观，第${run}批观众` : `欢迎入住，体验官批次：${run}`;
  }

  /** The greeting waits until the loading screen is gone. */
  protected override frame(view: GameStartUIComponent) {
    if (view.visible || ModuleCenter.UIModule.GetUI("LoadingUI").isShown) return;
    view.visible = true;
    view.m_t0.play(1, () => this.Hide());
  }
}
