/**
 * Layer above all screens, from the first home on: the notice that the game has to restart, and the button of the testers'
 * tools, which three quick taps on its place bring back.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { TimeMgr } from "../../core/time/TimeMgr";
import { player } from "../../rules/data";
import { GmEntryUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

/** ms within which three taps count. */
const TAP_WINDOW_MS = 1000;

export class GmEntryUI extends Screen<GmEntryUIComponent> {
  static override UIName = "GmEntryUI";
  override canBeTop = false;
  protected readonly Binding = GmEntryUIComponent;
  /** The player's save was replaced by the one from the server, so the open screens show outdated data. */
  getServerData = false;
  cooncealGMBtnClickTimes = 0;
  /** Time in ms of the first tap that counts; 0 for none. */
  cooncealGMBtnClickTs = 0;
  isShowTips = false;

  protected override wire(view: GmEntryUIComponent) {
    this.isShowTips = false;
    view.m_concealGMBtn.visible = MyGameConfig.IsGM;
    view.m_concealGMBtn.onClick(() => this.countTap(view));
    view.m_GmBtn.onClick(() => this.ShowUI("GmPanelUI"));
    view.m_Notice.m_SureBtn.onClick(() => {
      player().Update(); // saves first: no host tells the game that it is about to end
      ModuleCenter.PlatformModule.RestartGame();
      view.m_Notice.visible = false;
    });
  }
  protected override fill({ m_GmBtn }: GmEntryUIComponent) {
    m_GmBtn.visible = MyGameConfig.IsGM;
  }
  // This layer stays when all screens are hidden.
  override Hide() {}
  override UnLoad() {}

  hideButton() {
    if (this.view) this.view.m_GmBtn.visible = false;
  }
  private countTap({ m_GmBtn }: GmEntryUIComponent) {
    this.cooncealGMBtnClickTimes++;
    this.cooncealGMBtnClickTs ||= TimeMgr.SystemTime;
    if (this.cooncealGMBtnClickTimes < 3) return;
    m_GmBtn.visible = true;
    this.cooncealGMBtnClickTimes = this.cooncealGMBtnClickTs = 0;
  }

  protected override frame(view: GmEntryUIComponent) {
    this.showNotice(view);
    if (this.cooncealGMBtnClickTs && TimeMgr.SystemTime - this.cooncealGMBtnClickTs > TAP_WINDOW_MS)
      this.cooncealGMBtnClickTimes = this.cooncealGMBtnClickTs = 0;
  }

  private showNotice({ m_Notice, m_present }: GmEntryUIComponent) {
    const { globals, IS_Ios } = PlatformType;
    const [isFetched, isWanted] = [this.getServerData, globals.RestartAPPTip];
    if (!isFetched && !isWanted) return;
    this.getServerData = globals.RestartAPPTip = false;
    const fetched = IS_Ios ? "已获取服务器数据，请关掉游戏再打开。" : "已获取服务器数据，即将重启游戏！";
    m_Notice.m_tittleText.text = isWanted ? "网络异常" : "找到了您的行李";
    m_Notice.m_infoText.text = isWanted ? "网络走开了一会儿，游戏要重新开始。" : fetched;
    m_Notice.visible = true;
    m_present.play();
    this.isShowTips = true;
  }
}
