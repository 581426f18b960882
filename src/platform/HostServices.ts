/** What mini-game hosts offer beyond a device: who plays, advertisements, sharing. Each host lacks some of it. */
import type { LaunchOptions } from "../core/config/HostGlobals";
import type { HostSocket } from "./matches/openSocket";

export interface HostServices {
  getLaunchOptionsSync(): LaunchOptions;
  setKeepScreenOn(wanted: { keepScreenOn: boolean }): void;
  getAppBaseInfo(): { SDKVersion: string };

  // Who plays
  /** A code that the developer's server exchanges once for the open id; Xiaomi gives the id itself. */
  login(
    wanted: { force?: boolean } & Answer<{ code?: string; appAccountId?: string | number } | undefined>,
  ): void;

  /** Fails as long as the player hasn't allowed it. */
  getUserInfo(wanted: Answer<{ userInfo: HostUser }>): void;
  /** Without words it can't be seen; a tap on it asks the player. */
  createUserInfoButton(wanted: {
    type: "text";
    text: string;
    style: Required<Place> & Letters;
  }): HostUserButton;

  /** Where players of the game talk to each other, on WeChat. */
  createGameClubButton(wanted: { type: "image"; icon: "green"; style: Place }): HostButton;
  /** Leads to other games of the same developer, on Douyin. */
  createMoreGamesButton(wanted: {
    type: "image";
    image: string;
    style: Place & Record<string, string | number>;
    appLaunchOptions: { appId: string }[];
    onNavigateToMiniGame(answer: unknown): void;
  }): HostButton;

  // Advertisements
  createRewardedVideoAd(unit: { adUnitId: string }): HostVideo;
  createBannerAd(wanted: { adUnitId: string; style: Place }): HostBanner;
  createInterstitialAd(unit: { adUnitId: string }): HostInterstitial;
  createCustomAd(wanted: { adUnitId: string; adIntervals: number; style: GridPlace }): HostGrid;

  // Sharing
  updateShareMenu(wanted: { withShareTicket: boolean; menus?: string[] }): void;
  showShareMenu(wanted: { withShareTicket: boolean; menus?: string[] }): void;
  /** What is shared from the host's own menu. */
  onShareAppMessage(content: () => ShareContent): void;
  /** Some hosts say by a failure that the player has changed his mind. */
  shareAppMessage(
    wanted: (ShareContent | SharedVideo) & Partial<Answer<unknown>> & { cancel?(): void },
  ): void;
  /** Films the game; only some hosts do. */
  getGameRecorderManager(): HostRecorder;

  connectSocket(wanted: { url: string }): HostSocket;

  // What the player has allowed
  getSetting(wanted: Answer<Allowed>): void;
  /** The host's own page, where he changes it. */
  openSetting(wanted: Answer<Allowed>): void;

  // The way back to the game
  /** An icon of it on the phone's own desk. */
  addShortcut(wanted: Answer<unknown>): void;
  checkShortcut(wanted: Answer<{ status: { exist: boolean } }>): void;
  /** The page of whoever makes the game; says whether the player follows it now. */
  openAwemeUserProfile(wanted: Answer<{ hasFollowed?: boolean }>): void;

  // Small things
  /** The device has too little; the level says how bad it is. */
  onMemoryWarning(listen: (warning?: { level?: number }) => void): void;
  showModal(wanted: {
    title: string;
    content: string;
    cancelText?: string;
    confirmText?: string;
    success(answer: { confirm?: boolean }): void;
  }): void;
  showToast(wanted: { title: string; icon: string; duration: number }): void;
  vibrateLong(): void;
  openCustomerServiceConversation(wanted: object): void;
  navigateToMiniProgram(wanted: { appId: string; path: string; envVersion: string } & Answer<unknown>): void;
  onError(listen: (error: unknown) => void): void;
  /** A page of the host's own. */
  openSchema(wanted: { schema: string } & Answer<unknown>): void;
}

/** Of a button with words; the host wants all of it, also when there are none. */
interface Letters {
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
  /** Without a user when he said no. */
  onTap(listen: (answer: { userInfo?: HostUser }) => void): void;
  destroy(): void;
}
export interface Answer<What> {
  success(what: What): void;
  fail(error: unknown): void;
}
export interface Allowed {
  authSetting: Partial<Record<string, boolean>>;
}
export interface ShareContent {
  title: string;
  imageUrl: string;
  /** Comes back as the launch query of whoever opens the card. */
  query: string;
}

interface SharedVideo {
  channel: "video";
  extra: { videoPath: string; videoTopics: string[] };
}
export interface HostRecorder {
  /** Seconds after which it ends by itself. */
  start(wanted: { duration: number }): void;
  stop(): void;
  onStop(listen: (film: { videoPath: string }) => void): void;
  onError(listen: (error: unknown) => void): void;
  /** Somebody calls the player, and hangs up. */
  onInterruptionBegin(listen: () => void): void;
  onInterruptionEnd(listen: () => void): void;
}

export interface HostButton {
  show(): void;
  hide(): void;
}

interface HostAd {
  onLoad(listen: () => void): void;
  onError(listen: (error: unknown) => void): void;
}
export interface HostVideo extends HostAd {
  /** Some hosts give nothing here, and tell by their events alone. */
  load(): Promise<unknown> | undefined;
  /** Resolves when it is on the screen. */
  show(): Promise<unknown> | undefined;
  onClose(listen: (result?: { isEnded?: boolean }) => void): void;
}
export interface HostInterstitial extends HostAd {
  load(): Promise<unknown>;
  show(): Promise<unknown>;
  destroy?(): void;
}
/** In pixels of the window. */
export interface Place {
  left: number;
  top: number;
  width: number;
  height?: number;
}
export interface HostBanner extends HostAd {
  /** `realWidth` and `realHeight` are known when it is loaded; hosts without them say the size by an event. */
  style: Place & { realWidth?: number; realHeight?: number };
  onResize?(listen: (size: { width: number; height: number }) => void): void;
  show(): unknown;
  hide(): void;
  destroy(): void;
}
/** Its size is the host's. */
interface GridPlace {
  left: number;
  top: number;
  fixed: boolean;
}
export interface HostGrid extends HostAd {
  show(): unknown;
  hide(): void;
}
