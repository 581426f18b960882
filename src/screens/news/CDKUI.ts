/** Window for gift codes. The host's adapter redeems a code, and reports the result later. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { CDKUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class CDKUI extends Screen<CDKUIComponent> {
  static override UIName = "CDKUI";
  protected readonly Binding = CDKUIComponent;

  protected override wire(view: CDKUIComponent) {
    view.m_closeBtn.onClick(() => this.Hide());
    view.m_btn_confirm.onClick(() => {
      const code = view.m_inputCode.text;
      if (!code) return;
      view.m_sends.play();
      ModuleCenter.PlatformModule.Redeem(code);
    });
  }
}
