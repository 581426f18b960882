/** A notice board with a fixed text: there is no notice today. */
import { YsJCXXUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class YsJCXXUI extends Screen<YsJCXXUIComponent> {
  static override UIName = "YsJCXXUI";
  protected readonly Binding = YsJCXXUIComponent;

  protected override wire(view: YsJCXXUIComponent) {
    view.m_n195.text = "今天没有通知";
    view.m_n196.text = "有的话，会贴在这里。\n感谢您特地来看。";
    view.m_closeBtn.onClick(() => this.Hide());
  }
}
