/** Base of the adapters for mini-game hosts: the behaviour that they share. API functions that a host lacks are skipped. */
import type { LaunchOptions, MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { engine } from "../../engine/Engine";
import { PlatformBase } from "../PlatformBase";
import type { Banner } from "../shared/Banner";
import type { RewardVideo } from "../shared/RewardVideo";
import { Share } from "../shared/Share";

export abstract class MiniGamePlatform extends PlatformBase {
  /** Version of another mini-game that is opened from here. */
  protected readonly envVersion: "release" | "latest" = "release";
  /** Launch options: the scene and query that the game was opened with. */
  launch: LaunchOptions = {};
  protected video: RewardVideo | null = null;
  protected banner: Banner | null = null;
  protected readonly share: Share = new Share(this.host, () => this.ShareSucceed());

  constructor(protected readonly host: MiniGameHost) {
    super();
  }

  override Init() {
    const { host } = this;
    this.launch = host.getLaunchOptionsSync?.() ?? {};
    const { sourceOpenid = "", ShareId = "" } = this.launch.query ?? {};
    this.sourceOpenId = sourceOpenid;
    this.shareId = ShareId;
    GameLog.Log("从哪里来", this.launch.scene, sourceOpenid && "朋友的分享");
    const menu = { withShareTicket: true, menus: ["shareAppMessage", "shareTimeline"] };
    // Each call is guarded, so that one that fails stops neither the others nor the subclass's own setup.
    for (const call of [
      () => this.GetSystemInfo(),
      () => host.setKeepScreenOn?.({ keepScreenOn: true }),
      () => host.updateShareMenu?.(menu),
      () => host.showShareMenu?.(menu),
      () => host.onShareAppMessage?.(() => this.share.createCard()),
    ])
      engine.clock.guard(call);
  }

  override GetSystemInfo() {
    this.host.getSystemInfo?.({
      success: (info) => {
        Object.assign(this.systemInfo, info, { screenRatio: info.windowHeight / info.windowWidth });
        GameLog.Log("系统信息", info.system, this.systemInfo.screenRatio);
      },
    });
  }
  override GetSystem() {
    return this.systemInfo.system;
  }

  override OnGameShow() {
    this.share.checkResult();
  }

  override WatchVideo(onWatched: () => void, place: string) {
    this.video?.show(onWatched, place);
  }
  override ShareBase(onShared: (() => void) | null, onFail: (() => void) | null = null) {
    this.share.share(onShared, onFail);
  }
  /** Called when a share has counted. */
  protected ShareSucceed() {}
  override BannerAdShow() {
    this.banner?.show();
  }
  override BannerAdHide() {
    this.banner?.hide();
  }

  override RestartGame() {
    const { host } = this;
    const content = "请关掉游戏，再打开一次。";
    if (this.canRestart) host.restartMiniProgram?.();
    else host.showModal?.({ title: "提示", content, success() {} });
  }
  protected get canRestart() {
    return this.host.restartMiniProgram !== undefined;
  }
  override CustomerService() {
    this.host.openCustomerServiceConversation?.({});
  }
  override VibrateShort() {
    this.host.vibrateShort?.({ type: "medium" });
  }
  override VibrateLong() {
    this.host.vibrateLong?.();
  }
  override NavigateToMiniGame(_unused: unknown, appId: string, path: string, onDone: () => void) {
    GameLog.Log("跳转到", appId, path);
    this.host.navigateToMiniProgram?.({
      appId,
      path,
      envVersion: this.envVersion,
      success: () => onDone(),
      fail: (error) => GameLog.Warn("跳转失败", error),
    });
  }
}
