/** What is on and off on each host, and where its ads stand. */
import type { PlatformSettingRow } from "../../src/data/tables/rows";
import { none, table } from "./table";

/** No ads, no sharing: a page, or a host that offers neither. */
const usual = {
  ...none("LoadImageType", "ReviveType", "GetNewCarType", "TryNewCarType", "BiggerRoadType"),
  ...none("ADProb_InGame_StartFindItem", "ADProb_InGame_DayStart", "ADProb_InGame_GameOver"),
  ...none("ADProb_InGame_BackCover", "BuffMaxCount", "DebuffMaxCount"),
  UseShare: false,
  UseVideo: false,
  UseBanner: false,
  HouseAd: false,
  UseInterstitialAd: false,
  SpaceMode: true,
  DailyChallengeMode: true,
  EndlessMode: true,
  CDKMode: true,
  ShareList: [],
  Other: "",
  BannerSetting: "",
  FeedBack: "",
  ScreenRecording: false,
  Activity_SpringFestival: false,
  Activity_SpringFestivalDate: "2027/2/6~2027/2/20",
};

const videos = { UseVideo: true };
const shares = {
  UseShare: true,
  ShareList: [
    "3DRes/CDN/Share.jpg_尊敬的体验官，下周见",
    "3DRes/CDN/Share.jpg_今天也没船，有早餐吗",
    "3DRes/CDN/Share.jpg_羊主管在等你签字",
  ],
};
/** A full screen now and then, in so many of a hundred cases; never in the middle of a day. */
const pauses = {
  UseInterstitialAd: true,
  ADProb_InGame_StartFindItem: 10,
  ADProb_InGame_DayStart: 20,
  ADProb_InGame_GameOver: 30,
  ADProb_InGame_BackCover: 10,
};
/**
 * Screen, offset, kind; for icons of other games screen, place, and whether there are any. Nothing that is tapped may lie
 * under one: there is room below windows that keep to the middle.
 */
const screens = "SettingView_0_1|SpaceModeEntryUI_0_1";
const banners = { UseBanner: true, BannerSetting: screens, LongBannerSetting: screens };

export const PlatformSettingData = table<PlatformSettingRow>(usual, [
  { ID: "WEB" },
  { ID: "H5" },
  { ID: "WECHAT", ...videos, ...shares, ...banners, LongGridSetting: "RankEntryUI_4_1" },
  {
    ...{ ID: "TT", ...videos, ...shares, ...banners, ...pauses, ScreenRecording: true },
    BannerSetting: "SettingView_0_1", // its banners are higher
  },
  { ID: "QQ" },
  { ID: "KUAISHOU" },
  { ID: "OPPO" },
  { ID: "VIVO" },
  { ID: "MI", ...videos },
  { ID: "ANDROID", ...videos, ...banners, ...pauses },
  { ID: "IOS", ...videos, ...banners, ...pauses },
]);
