/** Asks before items are lost. The screen that opens this dialog passes what the answers do, and hides it again. */
import { ConfirmDialogComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { itemDrag } from "./itemDrag";

type Answer = (() => void) | null;
/** What becomes of the items: they are left behind, burnt, or thrown out of the spaceship. */
export type LeftoverPicture = "Luggage" | "Normal" | "Space";

export class ConfirmDialog extends Screen<ConfirmDialogComponent> {
  static override UIName = "ConfirmDialog";
  override canBeTop = false;
  protected readonly Binding = ConfirmDialogComponent;
  comfirmCallback: Answer = null;
  cancelCallback: Answer = null;

  protected override wire({ m_CloseBtn, m_ConfirmBtn }: ConfirmDialogComponent) {
    m_CloseBtn.onClick(() => this.cancelCallback?.());
    m_ConfirmBtn.onClick(() => this.comfirmCallback?.());
  }

  override Show() {
    super.Show();
    itemDrag.UndoDrag();
  }

  Init(text: string, onConfirm: Answer, onCancel: Answer, picture: LeftoverPicture = "Luggage") {
    if (!this.view) return;
    this.view.m_Text.text = text;
    this.view.m_Mode.page = picture;
    this.comfirmCallback = onConfirm;
    this.cancelCallback = onCancel;
  }
}
