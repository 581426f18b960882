/** A word from inside the chest, after a key that didn't fit. All of it stands in the package, and it stays until it is closed. */
import { MiniGameWindowCom } from "../../../ui/bindings/InGameUI";
import { Screen } from "../../../ui/view/Screen";

export class MiniGame_WindowUI extends Screen<MiniGameWindowCom> {
  static override UIName = "MiniGame_WindowUI";
  protected readonly Binding = MiniGameWindowCom;

  protected override wire(view: MiniGameWindowCom) {
    for (const way of [view.m_closeBtn, view.m_dim]) way.onClick(() => this.onEscBtn());
  }
  onEscBtn() {
    this.Hide();
  }
}
