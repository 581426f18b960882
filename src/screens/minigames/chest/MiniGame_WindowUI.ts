/** Dialog with a complaint from inside the chest, after a failed try. Its texts and pictures are in the UI package. */
import { MiniGameWindowCom } from "../../../ui/bindings/InGameUI";
import { Screen } from "../../../ui/view/Screen";

export class MiniGame_WindowUI extends Screen<MiniGameWindowCom> {
  static override UIName = "MiniGame_WindowUI";
  protected readonly Binding = MiniGameWindowCom;

  protected override wire(view: MiniGameWindowCom) {
    for (const closer of [view.m_closeBtn, view.m_dim]) closer.onClick(() => this.onEscBtn());
  }
  onEscBtn() {
    this.Hide();
  }
}
