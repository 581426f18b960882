/** Asks players of our iOS app to rate it in the app store, or to write feedback. */
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { RateUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class RateUI extends Screen<RateUIComponent> {
  static override UIName = "RateUI";
  protected readonly Binding = RateUIComponent;
  /** Stars that the player has tapped last, kept while the game runs. They aren't sent: the store has a dialog of its own. */
  nowStar = 0;

  protected override wire(view: RateUIComponent) {
    for (const [i, star] of [view.m_btn_1, view.m_btn_2, view.m_btn_3, view.m_btn_4, view.m_btn_5].entries())
      star.onClick(() => {
        this.nowStar = i + 1;
        this.SetStar(view);
      });
    view.m_btn_yes.onClick(() => {
      if (!PlatformType.IS_Ios) return;
      GameLog.Log("掉起IOS评分");
      PlatformType.globals.jsCallIos_requestReview?.();
    });
    view.m_btn_feedback.onClick(() => {
      this.ShowUI("FeedbackUI");
      this.Hide();
    });
    for (const button of [view.m_btn_esc, view.m_btn_close]) button.onClick(() => this.Hide());
    this.SetStar(view);
  }

  SetStar(view: RateUIComponent) {
    view.m_StarCtrl.select(this.nowStar);
  }
}
