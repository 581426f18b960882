/** The message box: something to confirm, or a question with yes and no. */
import { CallbackList } from "../../core/CallbackList";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import { DialogUIComponent } from "../bindings/BaseUI";
import { texts } from "../helper/texts";
import { Screen } from "../view/Screen";

type Action = (() => void) | null;
/** Letters. */
const LINE = 16;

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
        engine.clock.guard(() => actions.Call()); // whatever goes wrong there, nobody stays locked in here
        this.Hide();
      });
    }
  }

  override Show() {
    super.Show();
    GameLog.Log("弹窗打开");
  }

  ShowCheckDialog(text: string, target: object | null = null, fun: Action = null) {
    this.ask("0", text);
    this.onClickConfirm.AddCallBack(target ?? this, fun);
  }

  ShowSureDialog(text: string, target: object | null = null, yes: Action = null, no: Action = null) {
    this.ask("1", text);
    this.onClickSure.AddCallBack(target ?? this, yes);
    this.onClickNo.AddCallBack(target ?? this, no);
  }

  CleanAllCallBack() {
    for (const list of [this.onClickConfirm, this.onClickNo, this.onClickSure]) list.CleanAllCallBack();
  }

  private ask(page: "0" | "1", text: string) {
    if (this.view) {
      this.view.m_window.m_c1.page = page;
      this.view.m_window.m_info.text = texts.InTwoLines(text, LINE);
    }
    this.CleanAllCallBack();
  }
}
