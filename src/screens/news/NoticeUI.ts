/** Shows queued notices about the game, one after the other. A notice counts as read once it was shown. */
import { GameLog } from "../../core/log/GameLog";
import { type Notice, NoticeKind } from "../../core/vocabulary/notices";
import { RunHelper } from "../../rules/RunHelper";
import { NoticeUIComponent } from "../../ui/bindings/InGameUI";
import { NOTICE_READ } from "../../ui/helper/notices";
import { Screen } from "../../ui/view/Screen";

export class NoticeUI extends Screen<NoticeUIComponent> {
  static override UIName = "NoticeUI";
  protected readonly Binding = NoticeUIComponent;
  isShowingNotice = false;
  noticeMsgQueue: Notice[] = [];

  protected override wire(view: NoticeUIComponent) {
    for (const button of [view.m_bg, view.m_Pic_ConfirmBtn, view.m_CloseBtn])
      button.onClick(() => this.Close());
  }
  override UnLoad() {
    super.UnLoad();
    this.isShowingNotice = false; // hiding the screen from outside also closes the notice
  }

  /** Queues a notice, which is shown when the one before it is closed. */
  ShowNoticeMsg(notice: Notice) {
    this.noticeMsgQueue.push(notice);
  }
  protected override frame(view: NoticeUIComponent) {
    if (this.isShowingNotice) return;
    const next = this.noticeMsgQueue.shift();
    if (next) this.ShowEntry(view, next);
  }

  ShowEntry(view: NoticeUIComponent, notice: Notice) {
    GameLog.Warn("公告", notice.uuid);
    if (notice.kind === NoticeKind.Image) {
      view.m_Type.page = "Pic";
      view.m_Pic.url = notice.imageUrl;
    } else {
      view.m_Type.page = notice.kind;
      view.m_NoticeItem.m_load_icon.url = notice.imageUrl;
      view.m_NoticeItem.m_title.text = notice.title;
      view.m_NoticeItem.m_content.text = notice.content;
    }
    RunHelper.StatGlobal(`${NOTICE_READ}${notice.uuid}=1`);
    this.isShowingNotice = true;
    view.m_opens.play();
  }

  Close() {
    this.isShowingNotice = false;
    if (this.noticeMsgQueue.length === 0) this.Hide();
  }
}
