/** The wait tip: a few words for some seconds of real time, or until somebody hides it. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { BaseWaitUI } from "../bindings/BaseUI";
import { Screen } from "../view/Screen";

export class TipUI extends Screen<BaseWaitUI> {
  static override UIName = "TipUI";
  override canBeTop = false;
  protected readonly Binding = BaseWaitUI;
  hideTime = 0;

  override Load() {
    super.Load();
    this.hideTime = 3.5;
    this.view?.m_arriving.play();
  }

  Init(text: string, seconds: number) {
    if (this.view) this.view.m_info.text = text;
    this.hideTime = seconds;
  }

  override onUpdate() {
    if (!this.isShown) return;
    this.hideTime -= TimeMgr.TimeDeltaNoScale;
    if (this.hideTime < 0) ModuleCenter.UIModule.HideUI("TipUI");
  }
}
