/** What becomes of a video on WeChat, for all who count it: the developer's server, the operators, and the statistics. */
import { settings } from "../../core/config/settings";
import { ServerApi } from "../../core/net/ServerApi";
import { ReportEvent } from "../../core/vocabulary/reports";
import { VideoAdPlace } from "../../core/vocabulary/VideoAdPlace";
import { OperationsModule } from "../OperationsModule";
import type { VideoNews } from "../shared/RewardVideo";
import { DataHubModule } from "./DataHubModule";

/** Numbers of the developer's server. One that was asked for is 300 and its place; ten times as much when it was watched. */
const LEFT = 1004;
const VIDEO = 300;
const places: Partial<Record<string, number>> = {
  [VideoAdPlace.External_VideoAddEnergy]: 1,
  [VideoAdPlace.External_BlackMarketRefresh]: 2,
  [VideoAdPlace.External_AchievementDoubleReward]: 3,
  [VideoAdPlace.InGame_ExpandWareSlot]: 4,
  [VideoAdPlace.InGame_DoubleReward]: 5,
  [VideoAdPlace.External_VideoAddDiamond]: 6,
  [VideoAdPlace.External_VideoAddCoin]: 7,
  [VideoAdPlace.External_ExerciseSpeedUp]: 8,
  [VideoAdPlace.External_ExerciseNoCost]: 9,
  [VideoAdPlace.External_ExerciseSpeedUpAndNoCost]: 10,
  [VideoAdPlace.External_VideoLottery]: 11,
};
const tellDeveloper = (id: number) => ServerApi.User_EventReport(id, {}, null);
const videoEventLog = (place: string, factor = 1) => tellDeveloper(VIDEO * factor + (places[place] ?? 0));
/** `type` 2: asked for; 1: watched. */
const reportUnit = (type: 1 | 2) => ServerApi.User_Video(settings.ads.WECHAT_video, type, {}, null);

const counted: Partial<Record<VideoNews, ReportEvent>> = {
  asked: ReportEvent.VideoAdRequest,
  shown: ReportEvent.VideoAdSuccess,
  missing: ReportEvent.VideoAdFailed,
  watched: ReportEvent.VideoAdEnded,
  left: ReportEvent.VideoAdClosed,
};

const told: Record<VideoNews, (place: string, error?: unknown) => void> = {
  loading: (place) => DataHubModule.Instance.Report("AD_Video_Load", place || "default"),
  missing: (place, error) =>
    DataHubModule.Instance.Report("AD_Video_LoadFail", place || "default", JSON.stringify(error) ?? ""),
  asked(place) {
    reportUnit(2);
    videoEventLog(place);
  },
  shown: (place) => DataHubModule.Instance.Report("AD_Video_Play", place),
  watched(place) {
    reportUnit(1);
    videoEventLog(place, 10);
    DataHubModule.Instance.Report("AD_Video_Reward", place);
  },
  left(place) {
    tellDeveloper(LEFT);
    DataHubModule.Instance.Report("AD_Video_Skip", place);
  },
};

export function tellOfVideo(news: VideoNews, place: string, error?: unknown) {
  told[news](place, error);
  const event = counted[news];
  if (event) OperationsModule.Instance.StatisticsEvent(event, place);
}
