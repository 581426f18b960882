/** Asks in our iOS app for stars in its store, or for what is wrong. */
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { RateUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class RateUI extends Screen<RateUIComponent> {
  static override UIName = "RateUI";
  protected readonly Binding = RateUIComponent;
  /** Kept from one time to the next. The store asks for its own. */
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
    for (const way of [view.m_btn_esc, view.m_btn_close]) way.onClick(() => this.Hide());
    this.SetStar(view);
  }

  SetStar(view: RateUIComponent) {
    view.m_StarCtrl.select(this.nowStar);
  }
}
