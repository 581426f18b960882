/** What is told to statistics, and the steps of the start that the publisher hears of. */
export const ReportEvent = {
  GameLaunch: "GameLaunch",
  HomeStartGame: "HomeStartGame",
  PlayGame: "PlayGame",
  GameSuccess: "GameSuccess",
  GameFailed: "GameFail",
  VideoAdRequest: "VideoAdRequest",
  /** A video is on the screen. */
  VideoAdSuccess: "VideoAdSuccess",
  /** There was none to show, or it broke off. */
  VideoAdFailed: "VideoAdFailed",
  /** It was watched to the end. */
  VideoAdEnded: "VideoAdEnded",
  /** It was closed before its end. */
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
