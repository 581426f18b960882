/** Analytics events, and the stages of the game's start that are reported to the publisher. */
export const ReportEvent = {
  GameLaunch: "GameLaunch",
  HomeStartGame: "HomeStartGame",
  PlayGame: "PlayGame",
  GameSuccess: "GameSuccess",
  GameFailed: "GameFail",
  VideoAdRequest: "VideoAdRequest",
  /** The video has started to play. */
  VideoAdSuccess: "VideoAdSuccess",
  /** No video was available, or it was interrupted by an error. */
  VideoAdFailed: "VideoAdFailed",
  /** The video was watched to the end. */
  VideoAdEnded: "VideoAdEnded",
  /** The player closed the video before its end. */
  VideoAdClosed: "VideoAdClosed",
  ShareRequest: "ShareRequest",
  ShareSuccess: "ShareSuccess",
  ShareFailed: "ShareFailed",
  OnlineTime: "onlinetime",
  RedirectClick: "RedirectClick",
} as const;
export type ReportEvent = (typeof ReportEvent)[keyof typeof ReportEvent];

export const InitStage = { Start: 0, LoadRes_1: 1, LoadRes_2: 2, LoadRes_Finish: 3, Cover: 4 } as const;
export type InitStage = (typeof InitStage)[keyof typeof InitStage];
