/** What the game and the shell of our own app (Android, iOS) find of each other in the global scope. */
import type { shellCalls } from "./calls";
import type { shellNotices } from "./notices";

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
    ReturnType<typeof shellNotices> {}

export interface BridgeState {
  /** "" until the shell knows the player. */
  OpenId: string;
  /** The app wants to be started anew. */
  RestartAPPTip: boolean;
  /** The publisher's edition, if it is one. */
  ProjectSubCode: string;
  ProjectOverseas: boolean;
  /** What the shell said when it heard that the game is there. */
  LoadOk: unknown;

  // Who listens to the shell; they put themselves there.
  AndroidPlatform: AndroidListener;
  IosPlatform: IosListener;
  /** The start-up. */
  InitModuleIns: { initKvMap(dump: string): void };
}

interface AppListener {
  /** There is a video, and it begins. */
  LoadVideoSuccess(): void;
  LoadVideoError(): void;
  PlayVideoError(): void;
  /** It was watched to its end: the reward is due. */
  OnCloseWatchVideo(): void;
  /** It is closed. */
  LoadVideoStop(): void;
  /** The shell has a present for the player; the value says nothing. */
  GrantDiamondReward(unused: unknown): void;
  OnShow(): void;
  OnHide(): void;
  /** 0: nobody knows, 1: the text may be used, 2: it may not. */
  VerifySensitiveWords(verdict: number): void;
  /** 0: grown up, 1: under age, 2: not found out. */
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
