/**
 * What the game can ask of the host that it runs on. Each host has an adapter, which overrides what the host can do; all
 * else does nothing. An outcome is told only when it is a good one: a reward is never paid for a video that broke off.
 */
import type { LaunchOptions } from "../core/config/HostGlobals";
import { SystemInfo } from "./SystemInfo";

type Done = () => void;

export abstract class PlatformBase {
  readonly systemInfo = new SystemInfo();
  hostFlag = false;
  /** Whose shared link began this game. */
  sourceOpenId = "";
  shareId = "";

  /** Called once, when the adapter is in place. */
  Init() {}
  GetChanleId() {
    return "";
  }
  /** Fetches the remote configuration. */
  LoadConfig() {}
  OnGameShow(_options?: LaunchOptions) {}
  OnGameHide() {}
  /** The home lies open, with nothing before it, or no longer does. */
  OnHome(_isOpen: boolean) {}

  // The device and its user
  /** Fills `systemInfo`. */
  GetSystemInfo() {}
  GetSystem() {
    return "";
  }
  GetAuthorize() {}
  /** Some hosts only let the player do that. */
  RestartGame() {}
  /** Asks for the user's name and picture. */
  GetUserData(_target: object | null = null, _onDone: Done | null = null) {}
  /** A gift code, for whoever knows such codes on this host. What it brings comes later. */
  Redeem(_code: string) {}
  /** Finds out the player's open id. `force`: the host may ask the user to log in. */
  Login(_force = false) {}
  /** The save is loaded: it can be told who has come. */
  ReportLaunchLogin() {}

  // Advertisements
  BannerAdShow(_style = 1) {}
  /** At the top, `offset` further down; made anew after so many ms. */
  BannerUpShow(_offset = 0, _refresh = 0) {}
  BannerAdHide() {}
  /** Icons of other games, at one of a few places; null for none. */
  GridAdPlace(_place: number | null) {}
  /** `button` is greyed when there is no video. */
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

  // No host has any of these four.
  HostActionA() {}
  HostActionB() {}
  ShareVideo() {}
  QueryHostFlag() {
    return false;
  }

  // Recordings of the game
  recordScreenStart() {}
  recordScreenEnd() {}
  shareRecordVideo(_onShared: Done | null, _onFail: Done | null = null) {}

  CustomFeedback() {}
}
