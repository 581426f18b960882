/** Lets the player write feedback as a message in a bottle. The text isn't sent anywhere, and the window says so. */
import { FeedbackUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

const MIN_FEEDBACK_LENGTH = 3;

export class FeedbackUI extends Screen<FeedbackUIComponent> {
  static override UIName = "FeedbackUI";
  protected readonly Binding = FeedbackUIComponent;

  protected override wire(view: FeedbackUIComponent) {
    view.m_btn_yes.onClick(() => this.submit(view.m_text_info.text.trim()));
    view.m_btn_close.onClick(() => this.Hide());
  }

  private submit(text: string) {
    if (!text) return GameHelper.ShowTip("瓶子还是空的，写几个字吧。");
    if (text.length < MIN_FEEDBACK_LENGTH) return GameHelper.ShowTip("太短了，海看不清。");
    GameHelper.ShowTip("谢谢。瓶子漂走了，只有海收到。");
    this.Hide();
  }
}
