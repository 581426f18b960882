/** The message box: shows a message to confirm, or a question to answer with yes or no. */
import { CallbackList } from "../../core/CallbackList";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import { DialogUIComponent } from "../bindings/BaseUI";
import { texts } from "../helper/texts";
import { Screen } from "../view/Screen";

type Action = (() => void) | null;
/** Maximum number of characters in a line of the message. */
const MAX_LINE_LENGTH = 16;

export class DialogUI extends Screen<DialogUIComponent> {
  static override UIName = "DialogUI";
  protected readonly Binding = DialogUIComponent;

  readonly onClickConfirm = new CallbackList();
  readonly onClickNo = new CallbackList();
  readonly onClickSure = new CallbackList();

  protected override wire({ m_window }: DialogUIComponent) {
    for (const [button, actions] of [
      [m_window.m_OKBtn, this.onClickConfirm],
      [m_window.m_YesBtn, this.onClickSure],
      [m_window.m_NoBtn, this.onClickNo],
    ] as const) {
      button.onClick(() => {
        engine.clock.guard(() => actions.Call()); // an error in a callback must not keep the dialog open
        this.Hide();
      });
    }
  }

  override Show() {
    super.Show();
    GameLog.Log("弹窗打开");
  }

  /** Shows a message with one button. `fun` is called when it is pressed. */
  ShowCheckDialog(text: string, target: object | null = null, fun: Action = null) {
    this.setContent("0", text);
    this.onClickConfirm.AddCallBack(target ?? this, fun);
  }

  /** Shows a question with the buttons yes and no. */
  ShowSureDialog(text: string, target: object | null = null, yes: Action = null, no: Action = null) {
    this.setContent("1", text);
    this.onClickSure.AddCallBack(target ?? this, yes);
    this.onClickNo.AddCallBack(target ?? this, no);
  }

  CleanAllCallBack() {
    for (const list of [this.onClickConfirm, this.onClickNo, this.onClickSure]) list.CleanAllCallBack();
  }

  private setContent(page: "0" | "1", text: string) {
    if (this.view) {
      this.view.m_window.m_c1.page = page;
      this.view.m_window.m_info.text = texts.InTwoLines(text, MAX_LINE_LENGTH);
    }
    this.CleanAllCallBack();
  }
}
