/** Settings: music and sounds on or off, and in our own app the feedback button. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { PlatformType } from "../../core/config/PlatformType";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { SettingViewComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

/** Hosts whose settings window has a look of its own. */
const hostsWithOwnLook: string[] = [PlatformType.WECHAT, PlatformType.TT];

export class SettingView extends Screen<SettingViewComponent> {
  static override UIName = "SettingView";
  protected readonly Binding = SettingViewComponent;
  /** Answer of the iOS app whether the player's real name is verified. */
  isRealNameVerified: unknown;

  protected override wire(view: SettingViewComponent) {
    const { AudioModule, PlatformModule } = ModuleCenter;
    const { globals, IS_Android } = PlatformType;
    for (const button of [view.m_bg, view.m_closeBtn]) button.onClick(() => this.Hide());
    const toggleAndRefresh = (toggle: () => void) => () => {
      const wasSilent = !AudioModule.isSoundOn;
      toggle();
      if (wasSilent) AudioModule.PlayOnce(ResPath.GetUISound("Click")); // with sound on, the button itself has clicked
      this.UpdateMusicAndSoundStatus(view);
    };
    view.m_n209.onClick(toggleAndRefresh(() => AudioModule.SetMusic(!AudioModule.isMusicOn)));
    view.m_soundBtn.onClick(toggleAndRefresh(() => AudioModule.SetSound(!AudioModule.isSoundOn)));

    const defaultLook = globals.nativeRuntime ? "app" : "web";
    view.m_host.page = hostsWithOwnLook.includes(MyGameConfig.Platform) ? "wx" : defaultLook;
    // Both buttons open the same feedback page: on Android through the adapter, else through the app's shell.
    const hasAdapter = IS_Android && PlatformModule.platform !== null;
    view.m_feedbackBtn.visible = hasAdapter;
    view.m_Btn1.visible = !hasAdapter;
    view.m_feedbackBtn.onClick(() => PlatformModule.OpenFeedback());
    view.m_Btn1.onClick(() => globals.jsCallNative_OpenUserFeedbackCallback?.());
  }

  protected override fill(view: SettingViewComponent) {
    this.UpdateMusicAndSoundStatus(view);
  }
  override Show() {
    super.Show();
    if (!PlatformType.IS_Ios) return;
    this.isRealNameVerified = PlatformType.globals.jsCallNative_isRealNameVerified?.();
    GameLog.Log("实名状态", this.isRealNameVerified ? "已实名" : "未实名");
  }

  UpdateMusicAndSoundStatus(view: SettingViewComponent) {
    const { isMusicOn, isSoundOn } = ModuleCenter.AudioModule;
    view.m_MusicSet.page = isMusicOn ? "on" : "off";
    view.m_SoundSet.page = isSoundOn ? "on" : "off";
  }
}
