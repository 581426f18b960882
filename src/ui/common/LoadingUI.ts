/** The loading screen. Until somebody knows how far things are, its bar moves by itself. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { TimeMgr } from "../../core/time/TimeMgr";
import { engine } from "../../engine/Engine";
import { LoadingUIComponent } from "../bindings/BaseUI";
import { Screen } from "../view/Screen";
import { showProgress, wireNotice } from "./progress";

/** Percent a second. */
const SIMULATED = 6;

export class LoadingUI extends Screen<LoadingUIComponent> {
  static override UIName = "LoadingUI";
  protected readonly Binding = LoadingUIComponent;
  /** A real fraction has come: nothing is simulated any more, also when the screen is shown again. */
  isProgress = false;
  simulationValue = 0;
  private shown = 0;

  protected override wire(view: LoadingUIComponent) {
    engine.loader.lock("res/BaseUI_atlas0.png");
    const { v, v_release, v_releaseMark } = MyGameConfig;
    view.m_Version.text = `${v}(${v_release}${v_releaseMark})`;
    this.shown = 0;
    wireNotice(view);
  }

  override Show() {
    super.Show();
    this.simulationValue = 0;
  }

  override onUpdate() {
    if (!this.view || this.isProgress) return;
    this.simulationValue = Math.min(100, this.simulationValue + TimeMgr.TimeDelta * SIMULATED);
    this.SetProgress(this.simulationValue / 100);
  }

  SetProgress(fraction: number) {
    // The bar never goes back while it is shown, also where the first real value is less than the simulated one.
    this.shown = Math.max(this.shown, fraction);
    if (this.view) showProgress(this.view, this.shown);
  }

  ShowProgress(fraction: number) {
    if (fraction <= 0.1) return;
    this.isProgress = true;
    this.SetProgress(fraction);
  }
}
