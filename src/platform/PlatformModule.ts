/** The game's way to its host: who plays, and what only the host can do. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { PlatformType } from "../core/config/PlatformType";
import { GameLog } from "../core/log/GameLog";
import { ModuleBase } from "../core/modules/ModuleBase";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { engine } from "../engine/Engine";
import { adapterFor } from "./adapters/adapters";
import { hostObject } from "./hostObject";
import type { PlatformBase } from "./PlatformBase";
import { DataHubModule } from "./report/DataHubModule";
import { placeBanners } from "./road/placeBanners";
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

  override Init() {
    ModuleCenter.PlatformModule = this;
    this.platform = adapterFor(MyGameConfig.Platform);
    // A host whose own things fail is no reason not to play.
    engine.clock.guard(() => this.platform?.Init());
    this.InitOver();
    const host = hostObject();
    host?.onShow?.(() => this.OnShow());
    host?.onHide?.(() => this.OnHide());
    engine.clock.everyFrame(this, this.OnFrame);
  }

  OnShow() {
    DataHubModule.Instance.OnShow();
    this.platform?.OnGameShow();
  }
  /** The game may never come back: what the player has goes to his copy on the server, too. */
  OnHide() {
    this.platform?.OnGameHide();
    DataHubModule.Instance.OnHide();
    const user = ModuleCenter.DataModule?.GetUser();
    if (this.openId && user?.GetData()) user.setUserData();
  }

  private isAtHome = false;
  private OnFrame() {
    placeBanners();
    const isAtHome = isHomeOpen();
    if (isAtHome !== this.isAtHome) this.platform?.OnHome(isAtHome);
    this.isAtHome = isAtHome;
    const seconds = (engine.device.now() - this.startRecordScreenTime) / 1000;
    if (!this.isRecordingScreen || seconds < LONGEST) return;
    GameLog.Log("提前结束录屏");
    this.recordScreenEnd();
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
  ShareBase(onShared: (() => void) | null, onFail: (() => void) | null = null) {
    GameLog.Warn("调用分享");
    if (MyGameConfig.IsInWebTest) onShared?.();
    else this.platform?.ShareBase(onShared, onFail);
  }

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
  /** A page of our own app, where players write to us. */
  OpenFeedback() {
    this.platform?.CustomFeedback();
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
