/**
 * Base of the host adapters: everything that the game can ask of the host. Each adapter overrides what its host supports;
 * the rest does nothing. Success callbacks run only on success, so a video that broke off never pays a reward.
 */
import type { LaunchOptions } from "../core/config/HostGlobals";
import { SystemInfo } from "./SystemInfo";

type Done = () => void;

export abstract class PlatformBase {
  readonly systemInfo = new SystemInfo();
  hostFlag = false;
  /** Public name of the player whose shared link opened this game. */
  sourceOpenId = "";
  shareId = "";

  /** Called once, when the game has chosen this adapter. */
  Init() {}
  GetChanleId() {
    return "";
  }
  /** Fetches the remote configuration. */
  LoadConfig() {}
  OnGameShow(_options?: LaunchOptions) {}
  OnGameHide() {}
  /** Called when the home screen becomes the topmost screen, and when it no longer is. */
  OnHome(_isOpen: boolean) {}

  // Device and user
  /** Fills `systemInfo`. */
  GetSystemInfo() {}
  GetSystem() {
    return "";
  }
  GetAuthorize() {}
  /** Restarts the game, or asks the player to do so where the host doesn't allow it. */
  RestartGame() {}
  /** Asks the host for the user's name and avatar. */
  GetUserData(_target: object | null = null, _onDone: Done | null = null) {}
  /** Redeems a gift code. Its items arrive later. */
  Redeem(_code: string) {}
  /** Determines the player's open id. `force`: the host may ask the user to log in. */
  Login(_force = false) {}
  /** Called when the save is loaded: reports the login. */
  ReportLaunchLogin() {}

  // Advertisements
  BannerAdShow(_style = 1) {}
  /** Second, wider banner, `offset` px below its usual place; renewed after `refresh` ms. */
  BannerUpShow(_offset = 0, _refresh = 0) {}
  BannerAdHide() {}
  /** Shows a grid of icons of other games at one of the fixed places; null hides it. */
  GridAdPlace(_place: number | null) {}
  /** `button` is greyed out when there is no video. */
  WatchVideo(_onWatched: Done, _place: string, _button: { greyed: boolean } | null = null) {}

  ShareBase(_onShared: Done | null, _onFail: Done | null = null) {}
  CustomerService() {}
  VibrateShort() {}
  VibrateLong() {}
  NavigateToMiniGame(_unused: unknown, _appId: string, _path: string, _onDone: Done) {}

  // More advertisements
  ShowInterstitialAd() {}
  ShowFullScreenVideoAd() {}
  ShowFlotIconAd(_heightRate: number, _widthRate: number) {}
  HideFlotIconAd() {}

  // No host supports these four.
  HostActionA() {}
  HostActionB() {}
  ShareVideo() {}
  QueryHostFlag() {
    return false;
  }

  // Screen recording
  recordScreenStart() {}
  recordScreenEnd() {}
  shareRecordVideo(_onShared: Done | null, _onFail: Done | null = null) {}

  CustomFeedback() {}
}
