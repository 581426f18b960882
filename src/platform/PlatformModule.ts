/** The game's way to its host: who plays, and what only the host can do. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { secondsSince } from "../core/toolbox/time";
import { engine } from "../engine/Engine";
import { adapterFor } from "./adapters/adapters";
import { hostObject } from "./hostObject";
import { OperationsModule } from "./OperationsModule";
import type { PlatformBase } from "./PlatformBase";
import { PlatformHooks } from "./PlatformHooks";
import { DataHubModule } from "./report/DataHubModule";
import { isFirstDay, placeBanners } from "./shared/placeBanners";
import { loadSubPack } from "./subPack";

/** They show players their recordings. */
const RECORDING: string[] = [PlatformType.TT, PlatformType.KUAISHOU];
/** Seconds of a recording; the hosts' own end is a little later. */
const LONGEST = 290;

/** They stand before the home all the time, and leave it free. */
const beside = ["TopBarUI", "GmEntryUI", "GuidanceUI", "TipUI"];
/** Some windows never count as being on top, and yet lie before it. */
function isHomeOpen() {
  const first = ModuleCenter.UIModule?.MasterUI().uis.find(
    ({ isShown, uiName }) => isShown && !beside.includes(uiName),
  );
  return first?.uiName === "CoverUI";
}

export class PlatformModule extends ModuleBase {
  override ModuleName = "平台模块";
  /** Who plays, as far as it is known: "" before the login is over. */
  openId = "";
  userId = "";
  token = "";
  /** Null on a web page, and on hosts that offer nothing. */
  platform: PlatformBase | null = null;
  /** What is on or off on this host is settled: remote settings come too late. */
  isConfigLoaded = false;
  isRecordingScreen = false;
  startRecordScreenTime = 0;
  /** While it is off, advertisements stay where they are. */
  bannerRefreshOn = true;
  /** Friends who have come by this player's cards, as far as it is known. */
  inviteCount = 0;
  /** What is tapped by mistake: whether that counts, how often of one, and after how many seconds. */
  mistakeClickOn = true;
  mistakeClickRate = 1;
  mistakeClickDelay = 2.5;
  private shownSince = 0;

  override Init() {
    ModuleCenter.PlatformModule = this;
    this.platform = adapterFor(MyGameConfig.Platform);
    // A host whose own things fail is no reason not to play.
    engine.clock.guard(() => this.platform?.Init());
    this.InitOver();
    const host = hostObject();
    host?.onShow?.(() => this.OnShow());
    host?.onHide?.(() => this.OnHide());
    host?.onMemoryWarning?.((warning) => DataHubModule.Instance.OnMemoryWarning(warning));
    this.shownSince = engine.device.now();
    engine.clock.everyFrame(this, this.OnFrame);
  }

  OnShow() {
    this.shownSince = engine.device.now();
    DataHubModule.Instance.OnShow();
    this.platform?.OnGameShow();
  }
  /** The game may never come back: what the player has goes to his copy on the server, too. */
  OnHide() {
    this.platform?.OnGameHide();
    PlatformHooks.AddOnlineTime(secondsSince(this.shownSince));
    this.shownSince = engine.device.now();
    DataHubModule.Instance.OnHide();
    const user = ModuleCenter.DataModule?.GetUser();
    if (this.openId && user?.GetData()) user.setUserData();
  }

  private isAtHome = false;
  private OnFrame() {
    if (this.bannerRefreshOn && !isFirstDay()) placeBanners();
    this.followHome();
    if (!this.isRecordingScreen || secondsSince(this.startRecordScreenTime) < LONGEST) return;
    GameLog.Log("提前结束录屏");
    this.recordScreenEnd();
  }

  private followHome() {
    const isAtHome = isHomeOpen();
    if (isAtHome === this.isAtHome) return;
    this.isAtHome = isAtHome;
    this.platform?.OnHome(isAtHome);
  }

  LoadConfig() {
    this.platform?.LoadConfig();
    if (!MyGameConfig.IsInWebTest) return;
    const row = this.PlatformSettingData();
    if (row) row.UseShare = true;
    this.isConfigLoaded = true;
  }
  PlatformSettingData() {
    return ModuleCenter.DataModule.GetPlatform().PlatformData;
  }

  LoadSubPack<Target>(
    name: string,
    caller: Target,
    onDone: (this: Target) => void,
    onFail: ((this: Target) => void) | null = null,
    onProgress: ((this: Target, percent: number) => void) | null = null,
  ) {
    loadSubPack(name, {
      onDone: () => onDone.call(caller),
      onFail: () => onFail?.call(caller),
      onProgress: (percent) => onProgress?.call(caller, percent),
    });
  }

  // ---------- advertisements and sharing ----------

  /** `onWatched` is only called when the video was seen to its end, or at once where there are none. */
  WatchVideo(onWatched: () => void, place: string, button: { greyed: boolean } | null = null) {
    GameLog.Log("调用看视频", place, "");
    if (this.platform) this.platform.WatchVideo(onWatched, place, button);
    else onWatched();
  }
  ShowInterstitialAd() {
    this.platform?.ShowInterstitialAd();
  }
  ShowFullScreenVideoAd() {
    this.platform?.ShowFullScreenVideoAd();
  }
  ShowFloatIcon(heightRate: number, widthRate: number) {
    this.platform?.ShowFlotIconAd(heightRate, widthRate);
  }
  HideFlotIconAd() {
    this.platform?.HideFlotIconAd();
  }
  /** Whether a tap beside an advertisement counts as one on it. */
  RandomMistakClick() {
    return this.mistakeClickOn && Math.random() < this.mistakeClickRate;
  }

  /** By the screen on top; else only when that changes. */
  BannerDel(isForced = false, scale = 1) {
    placeBanners(isForced, scale);
  }
  UseBanner() {
    this.bannerRefreshOn = true;
  }
  ShowBanner(scale = 1) {
    this.platform?.BannerAdShow(scale);
  }
  /** A wider one, so much further down; with `ms` it goes by itself. */
  ShowBannerAt(offset = 0, ms = 0) {
    this.platform?.BannerUpShow(offset, ms);
  }
  BannerAdHide() {
    this.platform?.BannerAdHide();
  }

  ShareBase(onShared: (() => void) | null, onFail: (() => void) | null = null) {
    GameLog.Warn("调用分享");
    if (MyGameConfig.IsInWebTest) onShared?.();
    else this.platform?.ShareBase(onShared, onFail);
  }

  /** Friends who have come by this player's cards. Nobody is called when there is no answer. */
  LoadInviteCount<Target>(caller: Target, onCount: (this: Target, count: number) => void) {
    if (MyGameConfig.IsInWebTest) return onCount.call(caller, this.inviteCount);
    const take = (count: number) => {
      GameLog.Log(`请来了${count}个好友`);
      this.inviteCount = count;
      onCount.call(caller, count);
    };
    OperationsModule.Instance.GetInviteCount("game", take, () => GameLog.Log("不知道请来了几个好友"));
  }

  // ---------- who plays, and where ----------

  GetSystemInfoRecord() {
    return this.platform?.systemInfo ?? null;
  }
  /** Asks the host anew. */
  RequestSystemInfo() {
    this.platform?.GetSystemInfo();
  }
  GetSystem() {
    return this.platform?.GetSystem() ?? "";
  }
  GetChannelId() {
    return this.platform?.GetChanleId() ?? "";
  }
  /** Of the friend whose card has brought the player, and of the card. */
  GetSourceOpenId() {
    return this.platform?.sourceOpenId ?? "";
  }
  GetShareId() {
    return this.platform?.shareId ?? "";
  }
  /** `force`: the host may ask the player to log in. */
  LoginForOpenId(force = false) {
    this.platform?.Login(force);
  }
  /** For what the host does only when the player lets it. */
  GetAuthorize() {
    this.platform?.GetAuthorize();
  }

  // ---------- pages of the host's ----------

  RestartGame() {
    if (this.platform) this.platform.RestartGame();
    else PlatformType.globals.location?.reload();
  }
  /** `onDone` when the host has said what the player is called. */
  GetUserData(onDone: () => void) {
    this.platform?.GetUserData(this, onDone);
  }
  Redeem(code: string) {
    this.platform?.Redeem(code);
  }
  /** Where players write to us: on some hosts somebody answers at once, our own app has a page for it. */
  OpenCustomerService() {
    this.platform?.CustomerService();
  }
  OpenFeedback() {
    this.platform?.CustomFeedback();
  }

  NavigateToMiniGame(unused: unknown, appId: string, path: string, onDone: () => void) {
    OperationsModule.Instance.ReportRedirectClick("game", appId, path);
    this.platform?.NavigateToMiniGame(unused, appId, path, onDone);
  }

  // ---------- recordings ----------

  recordScreenStart() {
    if (!this.platform || !RECORDING.includes(MyGameConfig.Platform)) return;
    this.isRecordingScreen = true;
    this.startRecordScreenTime = engine.device.now();
    this.platform.recordScreenStart();
  }
  recordScreenEnd() {
    if (!this.platform || !RECORDING.includes(MyGameConfig.Platform)) return;
    this.isRecordingScreen = false;
    this.platform.recordScreenEnd();
  }
  shareRecordVideo(onShared: (() => void) | null, onFail: (() => void) | null = null) {
    this.platform?.shareRecordVideo(onShared, onFail);
  }

  // ---------- the device ----------

  DoVibrateShort() {
    if (ModuleCenter.AudioModule.isVibratesOn) this.platform?.VibrateShort();
  }
  VibrateLong() {
    if (ModuleCenter.AudioModule.isVibratesOn) this.platform?.VibrateLong();
  }
}
