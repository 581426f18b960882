/** What hosts put into the global scope. The game knows by it where it runs, and reaches them through it. */
import type { BridgeGlobals, ShellClasses } from "../../platform/bridge/types";

export interface HostGlobals extends Partial<BridgeGlobals> {
  /** WeChat. */
  wx?: MiniGameHost;
  /** Douyin and its sisters. */
  tt?: MiniGameHost;
  qq?: MiniGameHost;
  /** Kuaishou. */
  getAdapterInfo?: (wanted: object) => unknown;
  /** OPPO, Xiaomi and VIVO: what it can do tells which. */
  qg?: MiniGameHost & { setLoadingProgress?: unknown; getMenuButtonBoundingClientRect?: unknown };
  /** The shell of our own app. */
  nativeRuntime?: { os: "Android" | "iOS" };
  nativeClasses?: ShellClasses;
  /** What a web page has. */
  window?: unknown;
  document?: unknown;
  location?: { reload(): void };
  alert?(message: string): void;
}

/** What mini-game hosts offer; each lacks some of it. */
export interface MiniGameHost {
  vibrateShort?(): void;
  restartMiniProgram?(): void;
  createInnerAudioContext?(): InnerAudio;
  getSystemInfo?(answer: { success(info: HostSystemInfo): void }): void;
  getStorageSync?(key: string): unknown;
  setStorageSync?(key: string, value: string): void;
  removeStorageSync?(key: string): void;
  clearStorageSync?(): void;
  /** Downloads a part of the game's package. */
  loadSubpackage?(wanted: { name: string; success(): void; fail(error: unknown): void }): {
    onProgressUpdate(listen: (progress: { progress: number }) => void): void;
  };
}

export interface HostSystemInfo {
  brand: string;
  model: string;
  pixelRatio: number;
  screenWidth: number;
  screenHeight: number;
  windowWidth: number;
  windowHeight: number;
  language: string;
  system: string;
  platform: string;
}

/** How the game was opened. */
export interface LaunchOptions {
  scene?: number | string;
  query?: Record<string, string | undefined>;
  referrerInfo?: { appId?: string };
}

export interface InnerAudio {
  src: string;
  loop: boolean;
  autoplay: boolean;
  play(): void;
  destroy(): void;
}
