/** API of the mini-game hosts beyond the device itself: login, advertisements, sharing. Each host lacks some of it. */
import type { LaunchOptions } from "../core/config/HostGlobals";
import type { HostSocket } from "./matches/openSocket";

export interface HostServices {
  getLaunchOptionsSync(): LaunchOptions;
  setKeepScreenOn(options: { keepScreenOn: boolean }): void;
  getAppBaseInfo(): { SDKVersion: string };

  // Login and user
  /** Gives a code that the developer's server exchanges once for the open id; Xiaomi gives the account's id itself. */
  login(
    options: { force?: boolean } & Callbacks<{ code?: string; appAccountId?: string | number } | undefined>,
  ): void;

  /** Fails until the player has allowed the game to read his profile. */
  getUserInfo(options: Callbacks<{ userInfo: HostUser }>): void;
  /** Button without text, hence invisible; a tap on it makes the host ask the player for his profile. */
  createUserInfoButton(options: {
    type: "text";
    text: string;
    style: Required<Place> & TextStyle;
  }): HostUserButton;

  /** Button that opens the game's community page, on WeChat. */
  createGameClubButton(options: {
    type: "image";
    icon: "green";
    style: Required<Place> & { backgroundColor: string };
  }): HostButton;
  /** Button that opens a list of the developer's other games, on Douyin. */
  createMoreGamesButton(options: {
    type: "image";
    image: string;
    style: Place & Record<string, string | number>;
    appLaunchOptions: { appId: string }[];
    onNavigateToMiniGame(answer: unknown): void;
  }): HostButton;

  // Advertisements
  createRewardedVideoAd(unit: { adUnitId: string }): HostVideo;
  createBannerAd(options: { adUnitId: string; style: Place }): HostBanner;
  createInterstitialAd(unit: { adUnitId: string }): HostInterstitial;
  createCustomAd(options: { adUnitId: string; adIntervals: number; style: GridPlace }): HostGrid;

  // Sharing
  updateShareMenu(options: { withShareTicket: boolean; menus?: string[] }): void;
  showShareMenu(options: { withShareTicket: boolean; menus?: string[] }): void;
  /** Registers what is shared when the player shares from the host's own menu. */
  onShareAppMessage(content: () => ShareContent): void;
  /** When the player cancels, some hosts call `cancel`, and others `fail`. */
  shareAppMessage(
    options: (ShareContent | SharedVideo) & Partial<Callbacks<unknown>> & { cancel?(): void },
  ): void;
  /** Screen recorder; only some hosts have one. */
  getGameRecorderManager(): HostRecorder;

  connectSocket(options: { url: string }): HostSocket;

  // Permissions
  getSetting(options: Callbacks<Permissions>): void;
  /** Opens the host's settings page, where the player changes his permissions. */
  openSetting(options: Callbacks<Permissions>): void;

  // Shortcuts and following
  /** Adds the game's icon to the phone's home screen. */
  addShortcut(options: Callbacks<unknown>): void;
  checkShortcut(options: Callbacks<{ status: { exist: boolean } }>): void;
  /** Opens the developer's profile page; the result says whether the player follows it now. */
  openAwemeUserProfile(options: Callbacks<{ hasFollowed?: boolean }>): void;

  // Others
  /** Called when the device runs low on memory; a higher level is worse. */
  onMemoryWarning(listener: (warning?: { level?: number }) => void): void;
  showModal(options: {
    title: string;
    content: string;
    showCancel?: boolean;
    cancelText?: string;
    confirmText?: string;
    success(answer: { confirm?: boolean }): void;
  }): void;
  showToast(options: { title: string; icon: string; duration: number }): void;
  vibrateLong(): void;
  openCustomerServiceConversation(options: object): void;
  navigateToMiniProgram(
    options: { appId: string; path: string; envVersion: string } & Callbacks<unknown>,
  ): void;
  onError(listener: (error: unknown) => void): void;
  /** Opens a page of the host's app by its address. */
  openSchema(options: { schema: string } & Callbacks<unknown>): void;
}

/** Text style of a button. The host demands every field, even when the text is empty. */
interface TextStyle {
  lineHeight: number;
  backgroundColor: string;
  color: string;
  textAlign: "left" | "center" | "right";
  fontSize: number;
  borderRadius: number;
}
export interface HostUser {
  nickName?: string;
  avatarUrl?: string;
}
interface HostUserButton {
  /** `userInfo` is missing when the player refused. */
  onTap(listener: (answer: { userInfo?: HostUser }) => void): void;
  destroy(): void;
}
export interface Callbacks<Result> {
  success(result: Result): void;
  fail(error: unknown): void;
}
export interface Permissions {
  authSetting: Partial<Record<string, boolean>>;
}
export interface ShareContent {
  title: string;
  imageUrl: string;
  /** Launch query of the game that the recipient opens from the card. */
  query: string;
}

interface SharedVideo {
  channel: "video";
  extra: { videoPath: string; videoTopics: string[]; hashtag_list: string[] };
}
export interface HostRecorder {
  /** `duration`: seconds after which the recording stops by itself. */
  start(options: { duration: number }): void;
  stop(): void;
  onStop(listener: (recording: { videoPath: string }) => void): void;
  onError(listener: (error: unknown) => void): void;
  /** A phone call interrupts the recording. */
  onInterruptionBegin(listener: () => void): void;
  onInterruptionEnd(listener: () => void): void;
}

export interface HostButton {
  show(): void;
  hide(): void;
}

interface HostAd {
  onLoad(listener: () => void): void;
  onError(listener: (error: unknown) => void): void;
}
export interface HostVideo extends HostAd {
  /** Some hosts return nothing, and only fire `onLoad` or `onError`. */
  load(): Promise<unknown> | undefined;
  /** Resolves when the video is on the screen. */
  show(): Promise<unknown> | undefined;
  onClose(listener: (result?: { isEnded?: boolean; count?: number }) => void): void;
}
export interface HostInterstitial extends HostAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy?(): void;
}
/** Position and size in pixels of the window. */
export interface Place {
  left: number;
  top: number;
  width: number;
  height?: number;
}
export interface HostBanner extends HostAd {
  /** `realWidth` and `realHeight` are set once the banner is loaded; hosts without them call `onResize`. */
  style: Place & { realWidth?: number; realHeight?: number };
  onResize?(listener: (size: { width: number; height: number }) => void): void;
  show(): unknown;
  hide(): void;
  destroy(): void;
}
/** Position of a grid of icons, whose height the host decides. */
interface GridPlace {
  left: number;
  top: number;
  width: number;
  fixed: boolean;
}
export interface HostGrid extends HostAd {
  show(): unknown;
  hide(): void;
}
