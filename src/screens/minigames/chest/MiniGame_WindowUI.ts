/** A word from inside the chest, after a key that didn't fit. All of it stands in the package; it goes when it was read. */
import { engine } from "../../../engine/Engine";
import { MiniGameWindowCom } from "../../../ui/bindings/InGameUI";
import { Screen } from "../../../ui/view/Screen";

/** ms: it has fifteen letters. */
const READ = 1800;

export class MiniGame_WindowUI extends Screen<MiniGameWindowCom> {
  static override UIName = "MiniGame_WindowUI";
  protected readonly Binding = MiniGameWindowCom;

  protected override wire(view: MiniGameWindowCom) {
    for (const way of [view.m_closeBtn, view.m_dim]) way.onClick(() => this.onEscBtn());
    engine.clock.once(READ, view, () => this.Hide());
  }
  onEscBtn() {
    this.Hide();
  }
}
