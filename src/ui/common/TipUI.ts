/** The wait tip: shows a short text for some seconds of real time, or until it is hidden. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { BaseWaitUI } from "../bindings/BaseUI";
import { Screen } from "../view/Screen";

export class TipUI extends Screen<BaseWaitUI> {
  static override UIName = "TipUI";
  override canBeTop = false;
  protected readonly Binding = BaseWaitUI;
  hideTime = 0;

  protected override fill({ m_arriving }: BaseWaitUI) {
    this.hideTime = 3.5;
    m_arriving.play();
  }

  /** Sets the text and its duration. With `isAlone`, the tip blocks all touches on the screens below it. */
  Init(text: string, seconds: number, isAlone = false) {
    this.hideTime = seconds;
    if (!this.view) return;
    this.view.m_info.text = text;
    this.view.solid = this.view.m_shade.visible = isAlone;
  }

  protected override frame() {
    this.hideTime -= TimeMgr.TimeDeltaNoScale;
    if (this.hideTime < 0) ModuleCenter.UIModule.HideUI("TipUI");
  }
}
