/** Global variables by which the game and the native shell of our own app (Android, iOS) reach each other. */
import type { shellCallbacks } from "./callbacks";
import type { shellCalls } from "./calls";

export type Os = "Android" | "iOS";

export interface Shell {
  call(name: string, ...values: (string | number)[]): unknown;
}
export interface ShellClasses {
  createClass(name: string): Shell;
}

export interface BridgeGlobals
  extends BridgeState,
    ReturnType<typeof shellCalls>,
    ReturnType<typeof shellCallbacks> {}

export interface BridgeState {
  /** "" until the shell knows the player. */
  OpenId: string;
  /** The shell asks for a restart of the app. */
  RestartAPPTip: boolean;
  /** Code of the publisher whose edition this is; "" for our own. */
  ProjectSubCode: string;
  ProjectOverseas: boolean;
  /** The shell's answer to `jsLoadOk`, by which the game reported that it had loaded. */
  LoadOk: unknown;

  // Listeners for the shell's callbacks; each registers itself here.
  AndroidPlatform: AndroidListener;
  IosPlatform: IosListener;
  /** The `StartupModule`, while it waits for the stored data. */
  InitModuleIns: { initKvMap(dump: string): void };
}

interface AppListener {
  /** A video is available and starts. */
  LoadVideoSuccess(): void;
  LoadVideoError(): void;
  PlayVideoError(): void;
  /** A video was watched to its end: the reward is due. */
  OnCloseWatchVideo(): void;
  /** The video was closed. */
  LoadVideoStop(): void;
  /** The shell gives the player diamonds; the value has no meaning. */
  GrantDiamondReward(unused: unknown): void;
  OnShow(): void;
  OnHide(): void;
  /** 0: unknown, 1: the text is allowed, 2: it is forbidden. */
  VerifySensitiveWords(verdict: number): void;
  /** Age check: 0 adult, 1 minor, 2 unknown. */
  RealNameAuth?(code: number): void;
}
export interface AndroidListener extends AppListener {
  ConfirmRedemptionSuccess(code: string, message: string): void;
  ConfirmRedemptionError(code: string, message: string): void;
}
export interface IosListener extends AppListener {
  confirmRedemptionResult(answer: string): void;
  VideoPlaying_velmor(): void;
}
