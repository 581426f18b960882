/** Asks before things are lost. Whoever opens it says what the answers do, and hides it. */
import { ConfirmDialogComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";
import { hand } from "./hand";

type Answer = (() => void) | null;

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
    hand.UndoDrag();
  }

  Init(text: string, onConfirm: Answer, onCancel: Answer) {
    if (!this.view) return;
    this.view.m_Text.text = text;
    this.comfirmCallback = onConfirm;
    this.cancelCallback = onCancel;
  }
}
